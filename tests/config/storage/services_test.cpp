/*
 * Parses one reply about the services of a storage server and checks that the state of each lands
 * in its own field.
 */
#include "support.h"

#include <devcodec/config/disks.h>

using namespace devcodec::test;
using testing::ElementsAre;

TEST(StorageServers, TellHowTheirServicesAre) {
    // Six states lie in Svr and the others beside it. The numbers run from 1 to 17 without a
    // repeat, so two fields that were mixed up would show. The table stands under its own name
    // here, without params around it.
    const std::string reply = R"({"IpsServer": {"SupportServer": ["a", "b"],
        "Svr": {"CMS": {"Status": 1}, "DMS": {"Status": 2}, "MTS": {"Status": 3}, "SS": {"Status": 4},
                "RMS": {"Status": 5}, "DBR": {"Status": 6}},
        "Svrd": {"Status": 7}, "DataBase": {"Status": 8}, "DataBased": {"Status": 9}, "NtpServer": {"Status": 10},
        "NtpServerd": {"Status": 11}, "VireoII": {"Status": 12}, "VireoIId": {"Status": 13},
        "Samba": {"Status": 14}, "Nfs": {"Status": 15}, "Ftp": {"Status": 16}, "iScsi": {"Status": 17}}})";
    const auto r = record<IpsServerConfigInfo>();
    EXPECT_EQ(CLIENT_ParseData("IpsServer", reply.c_str(), r.get(), sizeof *r, nullptr), 1);
    EXPECT_STREQ(r->SupportServer[1], "b");
    // Lists the fields in the order of the reply, so the expected numbers simply count up.
    EXPECT_THAT((std::array{r->CMSStatus, r->DMSStatus, r->MTSStatus, r->SSStatus, r->RMSStatus, r->DBRStatus,
                            r->SvrdStatus, r->DataBaseStatus, r->DataBasedStatus, r->NtpServerStatus,
                            r->NtpServerdStatus, r->VireoIIStatus, r->VireoIIdStatus, r->SambaStatus,
                            r->NfsStatus, r->FtpStatus, r->iScsiStatus}),
                ElementsAre(1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17));
}

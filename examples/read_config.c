#include <devcodec/devcodec.h>
int main(void) { return 0; }

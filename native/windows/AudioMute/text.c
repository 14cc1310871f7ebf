#include "text.h"
#include <stdio.h>
#include <wchar.h>

void printText(const wchar_t *text) {
  putchar('"');
  for (const wchar_t *at = text; *at; at++) {
    if (*at == '"' || *at == '\\') printf("\\%c", (char)*at);
    /* Halves of a pair, which a title may have lost the other of, and whatever else isn't plain. */
    else if (*at < ' ' || *at > '~') printf("\\u%04x", (unsigned)*at);
    else putchar((char)*at);
  }
  putchar('"');
}

BOOL isSame(const wchar_t *a, const wchar_t *b) {
  return CompareStringOrdinal(a, -1, b, -1, TRUE) == CSTR_EQUAL;
}

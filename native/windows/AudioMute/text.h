#pragma once
#include <windows.h>

/* Prints a text as JSON does, with its quotation marks, in UTF-8. */
void printText(const wchar_t *text);

/* Whether two names are the same for Windows, which doesn't tell capital letters from small ones. */
BOOL isSame(const wchar_t *a, const wchar_t *b);

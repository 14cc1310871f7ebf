/* Plays any application that runs beside ours: it has a window with the title that it is given, or none, starts the
   program that follows, and ends with its input. */
#include <process.h>
#include <stdio.h>
#include <windows.h>

int wmain(int count, wchar_t **arguments) {
  if (count > 1 && *arguments[1]) {
    CreateWindowW(L"STATIC", arguments[1], WS_VISIBLE | WS_OVERLAPPEDWINDOW, 0, 0, 100, 100, NULL, NULL, NULL, NULL);
  }
  printf("%lu\n", GetCurrentProcessId());
  fflush(stdout);
  if (count > 2) _wspawnl(_P_NOWAIT, arguments[2], arguments[2], NULL);
  while (getchar() != EOF) {}
  return 0;
}

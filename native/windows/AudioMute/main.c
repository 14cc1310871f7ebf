#include "microphone.h"
#include "mute.h"
#include "titles.h"
#include <stdbool.h>
#include <stdio.h>
#include <wchar.h>
#include <windows.h>

/* While a program starts, the mouse pointer looks busy, until it has taken its first message. This one starts every ten
   seconds. */
static void calmPointer(void) {
  MSG message;
  /* Nothing can be posted before there has been a look. */
  PeekMessageW(&message, NULL, 0, 0, PM_NOREMOVE);
  if (PostThreadMessageW(GetCurrentThreadId(), WM_NULL, 0, 0)) GetMessageW(&message, NULL, 0, 0);
}

/* What the application asks of Windows: one question, or to mute something for as long as this runs. */
int wmain(int count, wchar_t **arguments) {
  if (count < 2) {
    fputs("usage: AudioMute --resolve | --titles | --system PID | NAME...\n", stderr);
    return 64;
  }
  calmPointer();
  const wchar_t *verb = arguments[1];
  bool asksUsers = wcscmp(verb, L"--resolve") == 0;
  if (!asksUsers && wcscmp(verb, L"--titles") != 0) return muteUntilAsked(count - 1, arguments + 1);
  BOOL anyMuted = restoreAbandoned();
  if (asksUsers) printMicrophoneUsers(anyMuted);
  else printTitles();
  return 0;
}

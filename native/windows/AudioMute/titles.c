#include "titles.h"
#include "processes.h"
#include "text.h"
#include <stdio.h>

typedef struct {
  Processes processes;
  int printed;
} Titles;

static BOOL CALLBACK printTitle(HWND window, LPARAM context) {
  Titles *titles = (Titles *)context;
  wchar_t title[1024];
  DWORD pid;
  if (!IsWindowVisible(window) || !GetWindowTextW(window, title, 1024)) return TRUE;
  GetWindowThreadProcessId(window, &pid);
  const Process *process = findProcess(&titles->processes, pid);
  if (!process) return TRUE;
  if (titles->printed++) putchar(',');
  printf("{\"process\":");
  printText(process->name);
  printf(",\"title\":");
  printText(title);
  putchar('}');
  return TRUE;
}

void printTitles(void) {
  Titles titles = {readProcesses(), 0};
  printf("{\"windows\":[");
  EnumWindows(printTitle, (LPARAM)&titles);
  printf("]}\n");
  freeProcesses(&titles.processes);
}

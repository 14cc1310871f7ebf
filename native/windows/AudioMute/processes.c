#include "processes.h"
#include "text.h"
#include <stdlib.h>
#include <tlhelp32.h>
#include <wchar.h>

static void takeName(wchar_t *name, const wchar_t *file) {
  wcsncpy(name, file, MAX_PATH - 1);
  name[MAX_PATH - 1] = 0;
  wchar_t *ending = wcsrchr(name, '.');
  if (ending && isSame(ending, L".exe")) *ending = 0;
}

Processes readProcesses(void) {
  Processes found = {NULL, 0};
  HANDLE snapshot = CreateToolhelp32Snapshot(TH32CS_SNAPPROCESS, 0);
  if (snapshot == INVALID_HANDLE_VALUE) return found;
  PROCESSENTRY32W entry = {.dwSize = sizeof entry};
  size_t room = 0;
  for (BOOL more = Process32FirstW(snapshot, &entry); more; more = Process32NextW(snapshot, &entry)) {
    if (found.count == room) found.list = realloc(found.list, (room += 256) * sizeof *found.list);
    Process *process = &found.list[found.count++];
    process->pid = entry.th32ProcessID;
    process->parent = entry.th32ParentProcessID;
    takeName(process->name, entry.szExeFile);
  }
  CloseHandle(snapshot);
  return found;
}

void freeProcesses(Processes *processes) {
  free(processes->list);
  *processes = (Processes){NULL, 0};
}

const Process *findProcess(const Processes *processes, DWORD pid) {
  for (size_t i = 0; i < processes->count; i++) {
    if (processes->list[i].pid == pid) return &processes->list[i];
  }
  return NULL;
}

/* 0 for a process that the system keeps to itself. */
static ULONGLONG startedAt(DWORD pid) {
  FILETIME start = {0}, end, kernel, user;
  HANDLE process = OpenProcess(PROCESS_QUERY_LIMITED_INFORMATION, FALSE, pid);
  if (!process) return 0;
  GetProcessTimes(process, &start, &end, &kernel, &user);
  CloseHandle(process);
  return (ULONGLONG)start.dwHighDateTime << 32 | start.dwLowDateTime;
}

const Process *parentOf(const Processes *processes, const Process *process) {
  const Process *parent = findProcess(processes, process->parent);
  if (!parent || parent->pid == process->pid) return NULL;
  /* Windows gives the number of a process that has ended to a later one. */
  return startedAt(parent->pid) <= startedAt(process->pid) ? parent : NULL;
}

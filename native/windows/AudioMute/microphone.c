#include "microphone.h"
#include "processes.h"
#include "text.h"
#include <stdio.h>
#include <wchar.h>

/* Where Windows notes what its own microphone sign shows: a key for each packaged application, and for each other
   program one below "NonPackaged", named after the program's path with # for \. */
#define CONSENT L"Software\\Microsoft\\Windows\\CurrentVersion\\CapabilityAccessManager\\ConsentStore\\microphone"
#define NON_PACKAGED L"NonPackaged"

/* The compiler's headers don't have it. */
LONG WINAPI GetPackageFamilyName(HANDLE process, UINT32 *length, PWSTR family);
#define MAX_FAMILY_LENGTH 65

typedef BOOL (*Belongs)(HANDLE process, const wchar_t *key);

static BOOL runsFromPath(HANDLE process, const wchar_t *key) {
  wchar_t path[1024];
  DWORD length = 1024;
  if (!QueryFullProcessImageNameW(process, 0, path, &length)) return FALSE;
  for (wchar_t *at = path; *at; at++) {
    if (*at == '\\') *at = '#';
  }
  return isSame(path, key);
}

static BOOL isOfPackage(HANDLE process, const wchar_t *key) {
  wchar_t family[MAX_FAMILY_LENGTH];
  UINT32 length = MAX_FAMILY_LENGTH;
  return GetPackageFamilyName(process, &length, family) == ERROR_SUCCESS && isSame(family, key);
}

static BOOL isInUse(HKEY parent, const wchar_t *key) {
  ULONGLONG stoppedAt = 1;
  DWORD size = sizeof stoppedAt;
  LSTATUS read = RegGetValueW(parent, key, L"LastUsedTimeStop", RRF_RT_REG_QWORD, NULL, &stoppedAt, &size);
  return read == ERROR_SUCCESS && stoppedAt == 0;
}

/* A program that has crashed is noted as using the microphone for good, so it has to run as well. */
static int printRunning(const Processes *processes, const wchar_t *key, Belongs belongs, int printed) {
  for (size_t i = 0; i < processes->count; i++) {
    HANDLE process = OpenProcess(PROCESS_QUERY_LIMITED_INFORMATION, FALSE, processes->list[i].pid);
    if (!process) continue;
    if (belongs(process, key)) {
      if (printed++) putchar(',');
      printText(processes->list[i].name);
    }
    CloseHandle(process);
  }
  return printed;
}

static int printUsersBelow(const wchar_t *path, const Processes *processes, Belongs belongs, int printed) {
  HKEY parent;
  if (RegOpenKeyExW(HKEY_CURRENT_USER, path, 0, KEY_READ, &parent) != ERROR_SUCCESS) return printed;
  wchar_t key[256];
  for (DWORD i = 0, length = 256; RegEnumKeyExW(parent, i, key, &length, NULL, NULL, NULL, NULL) == ERROR_SUCCESS; i++) {
    if (!isSame(key, NON_PACKAGED) && isInUse(parent, key)) printed = printRunning(processes, key, belongs, printed);
    length = 256;
  }
  RegCloseKey(parent);
  return printed;
}

void printMicrophoneUsers(BOOL anyMuted) {
  Processes processes = readProcesses();
  printf("{\"micProcesses\":[");
  int printed = printUsersBelow(CONSENT, &processes, isOfPackage, 0);
  printUsersBelow(CONSENT L"\\" NON_PACKAGED, &processes, runsFromPath, printed);
  printf("],\"anyMuted\":%s}\n", anyMuted ? "true" : "false");
  freeProcesses(&processes);
}

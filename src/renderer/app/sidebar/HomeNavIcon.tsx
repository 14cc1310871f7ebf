/** A screen on its stand, with somebody speaking in it. */
export function HomeNavIcon() {
  return (
    <svg
      width="18"
      height="18"
      viewBox="0 0 24 24"
      fill="none"
      stroke="currentColor"
      strokeWidth="1.75"
      strokeLinecap="round"
      strokeLinejoin="round"
      aria-hidden
    >
      <rect x="2" y="3" width="20" height="14" rx="2" />
      <path d="M8 21h8M12 17v4" />
      <circle cx="9" cy="8" r="1.75" />
      <path d="M6 13.5a3 3 0 0 1 6 0M14.75 7.75a3 3 0 0 1 0 3.5M17 6a6 6 0 0 1 0 7" />
    </svg>
  );
}

/** Stands for the meeting bot. */
export function RobotHeadIcon() {
  return (
    <svg
      width="20"
      height="20"
      viewBox="0 0 20 20"
      fill="none"
      stroke="currentColor"
      strokeWidth="1.25"
      strokeLinecap="round"
      strokeLinejoin="round"
      aria-hidden
    >
      <path d="M10 6V3.5M8.75 3.5h2.5M2 10.5v2.5M18 10.5v2.5" />
      <rect x="4" y="6" width="12" height="10.5" rx="2.5" />
      <path d="M7.75 10v1M12.25 10v1M8 13.75h4" />
    </svg>
  );
}

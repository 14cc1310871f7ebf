interface LogoProps {
  /** Sets the logo's size. */
  className?: string;
}

/** Several copies on one page share their gradient: the copies are alike. */
export function ZoomLogo({ className }: LogoProps) {
  return (
    <svg className={className} viewBox="0 0 14 14" aria-hidden focusable="false">
      <defs>
        <linearGradient id="diduv-chip-zoom-gradient" x1="0" y1="0" x2="0" y2="1">
          <stop offset="0" stopColor="#4a9bff" />
          <stop offset="1" stopColor="#0b5cff" />
        </linearGradient>
      </defs>
      <rect width="14" height="14" rx="3.5" fill="url(#diduv-chip-zoom-gradient)" />
      <path
        d="M2.6 4.9c0-.3.2-.5.5-.5h4c.9 0 1.6.7 1.6 1.6v3.1c0 .3-.2.5-.5.5h-4c-.9 0-1.6-.7-1.6-1.6V4.9zM9.2 6.2l1.7-1.2c.3-.2.6 0 .6.3v3.4c0 .3-.3.5-.6.3L9.2 7.8V6.2z"
        fill="#fff"
      />
    </svg>
  );
}

export function TeamsLogo({ className }: LogoProps) {
  return (
    <svg className={className} viewBox="0 0 14 14" aria-hidden focusable="false">
      <defs>
        <linearGradient id="diduv-chip-teams-gradient" x1="0" y1="0" x2="1" y2="1">
          <stop offset="0" stopColor="#5a62c3" />
          <stop offset="1" stopColor="#3940ab" />
        </linearGradient>
      </defs>
      <circle cx="11.3" cy="3.9" r="1.35" fill="#5059c9" />
      <path d="M9.6 5.8h3.3c.4 0 .7.3.7.7v2.7c0 1.1-.9 2-2 2s-2-.9-2-2V5.8z" fill="#5059c9" />
      <circle cx="7.9" cy="3" r="1.85" fill="#7b83eb" />
      <path
        d="M4.9 5.5h5.3c.4 0 .7.3.7.7v3.5c0 1.9-1.5 3.4-3.4 3.4S4.1 11.6 4.1 9.7V6.3c0-.4.4-.8.8-.8z"
        fill="#7b83eb"
      />
      <rect x=".4" y="3.6" width="6.8" height="6.8" rx=".8" fill="url(#diduv-chip-teams-gradient)" />
      <path d="M5.6 6.2H4.3v3H3.4v-3H2.1v-.8h3.5v.8z" fill="#fff" />
    </svg>
  );
}

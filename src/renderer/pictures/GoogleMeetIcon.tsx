import { useId } from "react";

/** The logo of Google Meet. */
export function GoogleMeetIcon({ className = "" }: { className?: string }) {
  const id = useId();
  const part = (name: string) => `${name}-${id}`;
  const url = (name: string) => `url(#${part(name)})`;
  return (
    <svg className={className} viewBox="0 0 176 138" aria-hidden focusable="false">
      <title>Meet</title>
      <defs>
        <mask id={part("camera")}>
          <rect y="4" width="118" height="130" rx="22" fill="#fff" />
          <path d="M118 52 160 17c6-5 16-1 16 8v88c0 9-10 13-16 8l-42-35z" fill="#fff" />
        </mask>
        <linearGradient id={part("lens")} x1="0" y1="0" x2="1" y2="1">
          <stop offset="0" stopColor="#00a94b" />
          <stop offset="1" stopColor="#00832d" />
        </linearGradient>
        <filter id={part("soft")} x="-20%" y="-20%" width="140%" height="140%">
          <feGaussianBlur stdDeviation="3" />
        </filter>
      </defs>
      <g mask={url("camera")}>
        <path d="M0 4h118v130H0z" fill="#00ac47" />
        <path d="M0 42h36v54H0z" fill="#2684fc" />
        <path d="M0 96h36v38H0z" fill="#0066da" />
        <path d="M0 42 36 4v38z" fill="#e94235" />
        <path d="M36 4h82v38H36z" fill="#ffba00" />
        <path d="M36 42h48v54H36z" fill="#fff" />
        <path d="M118 44v52l-6 4V38z" fill="#000" opacity=".18" filter={url("soft")} />
        <path d="M84 69 176 0v138z" fill={url("lens")} />
      </g>
    </svg>
  );
}

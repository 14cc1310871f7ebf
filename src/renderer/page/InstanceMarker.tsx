import { getInstanceTextColor } from "./instanceTextColor";

interface InstanceMarkerProps {
  label?: string;
  color?: string;
}

/** Tells development instances apart that run side by side; users' builds have no label. Each page gives it its size. */
export function InstanceMarker({ label, color }: InstanceMarkerProps) {
  if (!label) return null;
  return (
    <span
      className="instance-marker"
      style={color ? { background: color, color: getInstanceTextColor(color) } : undefined}
    >
      {label}
    </span>
  );
}

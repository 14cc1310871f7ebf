/** Black or white, whichever is easier to read on a development instance's colour. */
export function getInstanceTextColor(background: string | null | undefined): "#ffffff" | "#000000" {
  if (!background || !/^#[0-9a-f]{6}$/i.test(background)) return "#000000";
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((start) => {
    const channel = Number.parseInt(background.slice(start, start + 2), 16) / 255;
    return channel <= 0.04045 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4;
  });
  const luminance = 0.2126 * red + 0.7152 * green + 0.0722 * blue;
  return 1.05 / (luminance + 0.05) > (luminance + 0.05) / 0.05 ? "#ffffff" : "#000000";
}

interface ThemedImageProps {
  light: string;
  dark: string;
  alt: string;
}

/** A picture that exists once for each colour scheme. */
export function ThemedImage({ light, dark, alt }: ThemedImageProps) {
  return (
    <>
      <img src={light} alt={alt} draggable={false} className="dark:hidden" />
      <img src={dark} alt={alt} draggable={false} className="hidden dark:block" />
    </>
  );
}

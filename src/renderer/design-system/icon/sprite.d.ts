/** The icon sprite, made at build time from the drawings that `artwork.ts` names. */
declare module "virtual:icon-sprite" {
  const sprite: string;
  export default sprite;
}

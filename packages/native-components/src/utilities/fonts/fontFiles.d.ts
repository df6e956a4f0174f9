declare module "*.ttf" {
  const file: number;
  export default file;
}

declare module "*.woff2" {
  const url: string;
  export default url;
}

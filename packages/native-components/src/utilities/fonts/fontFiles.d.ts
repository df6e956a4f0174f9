declare module "*.ttf" {
  const file: number;
  export default file;
}

declare module "*.woff2" {
  const address: string;
  export default address;
}

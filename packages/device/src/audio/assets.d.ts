declare module "*.mp3" {
  const asset: number;
  export default asset;
}

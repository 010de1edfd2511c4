/** In a page, an imported file is its address. */
declare module '*.bin' {
  const address: string;
  export default address;
}
declare module '*.wasm' {
  const address: string;
  export default address;
}

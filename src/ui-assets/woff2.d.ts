declare module '*.woff2' {
  const font: number;
  export default font;
}

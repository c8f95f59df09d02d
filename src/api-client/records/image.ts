/** One picture in all the sizes at hand. */
export type ResponsiveImage = {
  imageSources: ImageSource[];
};

export type ImageSource = {
  /** A full URL, or a path relative to the web site's origin (placeholders). */
  url: string;
  /** In pixels. */
  size: { width: number; height: number };
  mimeType?: string;
};

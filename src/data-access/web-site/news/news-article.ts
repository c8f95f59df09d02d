export type NewsArticle = {
  title: string;
  date: Date;
  image: string;
  tags: string[];
  link: string;
  excerpt: string;
};

/** As the web site's editors publish it. */
export type PublishedArticle = {
  title: string;
  /** Milliseconds, possibly as text. */
  timestamp: number | string;
  images: { large: string };
  terms?: { name: string }[];
  link: string;
  excerpt: string;
};

export function toArticle({ title, timestamp, images, terms, link, excerpt }: PublishedArticle): NewsArticle {
  const tags = (terms ?? []).map(({ name }) => name);
  return { title, date: new Date(Number(timestamp)), image: images.large, tags, link, excerpt };
}

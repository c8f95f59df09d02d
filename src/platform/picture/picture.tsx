import { Image, type ImageStyle } from 'expo-image';
import type { StyleProp } from 'react-native';

export type PictureSize = { width: number; height: number };

type PictureProps = {
  /** An address, or a picture that comes with the app. */
  source: string | number;
  /** What a screen reader says; empty for mere decoration. */
  alt: string;
  /** Gives the picture its place before it is there: sides as numbers or shares, or one side and `aspectRatio`. */
  style: StyleProp<ImageStyle>;
  /** "cover" fills the place and cuts the rest away. */
  fit?: 'cover' | 'contain';
  /** Phones keep no more of a picture than its place can show, unless somebody may look closer. */
  canBeEnlarged?: boolean;
  /** Makes it unsharp. */
  blurRadius?: number;
  /** The id of what it shows. Where a list uses a row again, the old picture goes at once. */
  recyclingKey?: string;
  /** Gives the picture's own size. */
  onLoad?: (size: PictureSize) => void;
  onError?: () => void;
};

export function Picture({
  source,
  alt,
  fit = 'cover',
  canBeEnlarged = false,
  onLoad,
  onError,
  ...props
}: PictureProps) {
  return (
    <Image
      source={source}
      alt={alt}
      // Browsers are given this one alone. Without it, screen readers read out the file's name.
      accessibilityLabel={alt}
      accessible={alt !== ''}
      contentFit={fit}
      allowDownscaling={!canBeEnlarged}
      transition={FADE_MS}
      onLoad={({ source: { width, height } }) => onLoad?.({ width, height })}
      onError={() => onError?.()}
      {...props}
    />
  );
}

const FADE_MS = 150;

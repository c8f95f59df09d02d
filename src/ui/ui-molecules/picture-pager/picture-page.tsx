import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture, type PictureSize } from '@/platform/picture/picture';
import { Loader } from '@/ui/ui-atoms/loader/loader';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { RING_INSIDE } from '@/ui/ui-atoms/press-area/ring-inside';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';

export type PicturePageProps = {
  url: string;
  /** What a screen reader says. */
  label: string;
  size: { width: number; height: number };
  /** Keys pass by the pictures on both sides of the shown one. */
  isShown?: boolean;
  /** "contain" shows all of the picture, on whatever lies behind it. */
  fit?: 'cover' | 'contain';
  canBeEnlarged?: boolean;
  onPress?: () => void;
  /** Gives the picture's own size. */
  onLoad?: (url: string, size: PictureSize) => void;
  onError?: (url: string) => void;
};

/** One picture among others, whose place is kept until it is there. */
export function PicturePage({
  url,
  label,
  size,
  isShown = true,
  fit = 'cover',
  canBeEnlarged,
  onPress,
  onLoad,
  onError,
}: PicturePageProps) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const style = fit === 'cover' && styles.filled;
  const content = (
    <>
      <Picture
        source={url}
        alt=""
        fit={fit}
        canBeEnlarged={canBeEnlarged}
        style={size}
        onLoad={(ownSize) => {
          setState('shown');
          onLoad?.(url, ownSize);
        }}
        onError={() => {
          setState('failed');
          onError?.(url);
        }}
      />
      {state !== 'shown' && (
        <View style={styles.middle}>
          {state === 'loading' ? <Loader /> : <Icon name="Images" style={styles.placeholder} />}
        </View>
      )}
    </>
  );
  // A picture that leads nowhere is no button, not even a disabled one.
  return onPress ? (
    <PressArea
      {...RING_INSIDE}
      aria-label={label}
      tabIndex={isShown ? 0 : -1}
      style={style}
      onPress={onPress}
    >
      {content}
    </PressArea>
  ) : (
    <View accessible role="img" aria-label={label} style={style}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  filled: { backgroundColor: COLORS.content.greys11 },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  placeholder: { color: COLORS.border.greys10 },
});

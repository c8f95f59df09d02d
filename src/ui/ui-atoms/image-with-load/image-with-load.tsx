/*
 * Shows a loader over an image from the first render until loading ends, with or without success,
 * and again whenever a new load starts. Its own two load handlers come after `rest`, so they take
 * the place of any that the caller gives.
 */
import { useState } from 'react';
import { Image, type ImageProps, StyleSheet, View, type ViewStyle } from 'react-native';
import { Loader } from '../loader/loader';

export function ImageWithLoad({ style, ...rest }: ImageProps) {
  const [isLoading, setIsLoading] = useState(true);
  // Style keys that only an image knows go to the `Image`, the others to the frame: `{ height:
  // 200, resizeMode: 'contain' }` makes the frame 200 high and fits the picture inside it.
  const { resizeMode, objectFit, tintColor, overlayColor, ...box } = StyleSheet.flatten(style) ?? {};
  return (
    <View style={[box as ViewStyle, styles.frame]}>
      <Image
        {...rest}
        style={[styles.image, { resizeMode, objectFit, tintColor, overlayColor }]}
        onLoadStart={() => setIsLoading(true)}
        onLoadEnd={() => setIsLoading(false)}
      />
      {isLoading && (
        <View style={styles.overlay}>
          <Loader />
        </View>
      )}
    </View>
  );
}

export default ImageWithLoad;

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  image: { width: '100%', height: '100%' },
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});

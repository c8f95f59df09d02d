import { type ComponentProps, type ReactNode, useRef, useState } from 'react';
import { FlatList, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDimensions } from '@/platform/device/use-dimensions';
import { UnseenHeading } from '@/ui/ui-atoms/heading/unseen-heading';
import { PicturePage, type PicturePageProps } from '@/ui/ui-molecules/picture-pager/picture-page';
import { usePlaceholders } from '@/ui/ui-molecules/picture-pager/use-placeholders';
import { FullscreenImages } from '@/ui/ui-organisms/fullscreen-images/fullscreen-images';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { SolidHeader } from '../home-page/solid-header';

export type GalleryPicture = Pick<PicturePageProps, 'url' | 'fit'>;

type GalleryPageProps = ComponentProps<typeof SolidHeader> & {
  pictures: readonly GalleryPicture[];
  pictureHeight: number;
  /** The one at which the page begins. */
  firstPicture?: number;
  /** Stays below the pictures while they are scrolled. */
  footer?: ReactNode;
};

/** All pictures of a home, one below the other. Each opens over the whole screen. */
export function GalleryPage({
  pictures,
  pictureHeight,
  firstPicture = 0,
  footer,
  ...header
}: GalleryPageProps) {
  const list = useRef<FlatList<string>>(null);
  const [openIndex, setOpenIndex] = useState<number>();
  const { width, height } = useDimensions('window');
  const { shownUrls, reportFailure } = usePlaceholders(pictures.map(({ url }) => url));
  const rowHeight = pictureHeight + SPACING.xxs;
  return (
    <View style={styles.page}>
      <SolidHeader {...header} />
      <UnseenHeading title="Billeder" />
      <FlatList
        ref={list}
        style={styles.list}
        data={shownUrls}
        keyExtractor={(url, index) => `${index} ${url}`}
        getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
        initialScrollIndex={Math.min(firstPicture, shownUrls.length - 1)}
        initialNumToRender={3}
        windowSize={5}
        renderItem={({ item, index }) => (
          <View style={styles.row}>
            <PicturePage
              url={item}
              label={`Billede ${index + 1} af ${shownUrls.length}`}
              size={{ width, height: pictureHeight }}
              fit={pictures[index]?.fit}
              onPress={() => setOpenIndex(index)}
              onError={reportFailure}
            />
          </View>
        )}
      />
      {footer}
      {openIndex !== undefined && (
        <FullscreenImages
          images={shownUrls}
          // Never smaller than in the list, however low its rows are.
          imagesHeight={height}
          startIndex={openIndex}
          onShow={(index) => list.current?.scrollToIndex({ index, animated: false })}
          onClose={() => setOpenIndex(undefined)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  // In a browser, two fingers would enlarge the app in place of a picture.
  list: { flex: 1, touchAction: 'pan-y' } as ViewStyle,
  row: { paddingBottom: SPACING.xxs },
});

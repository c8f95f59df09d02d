import { createContext, type ReactNode, use, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDimensions } from '@/platform/device/use-dimensions';
import { Loader } from '@/ui/ui-atoms/loader/loader';
import { useWindowBox } from './use-window-box';

type NearViewPortProps = {
  /**
   * How high the children will be, about: what stands below them keeps its place while they load. Without it they
   * are drawn at once, wherever they stand.
   */
  room?: number;
  children: ReactNode;
};

const SetIsLoading = createContext<(isLoading: boolean) => void>(() => {});

/** Draws its children once they are less than a window away. */
export function NearViewPort({ room, children }: NearViewPortProps) {
  const [isNear, setIsNear] = useState(room === undefined);
  const [isLoading, setIsLoading] = useState(false);
  const { height } = useDimensions('window');
  const view = useWindowBox(({ top, bottom }) => {
    if (top < 2 * height && bottom > -height) setIsNear(true);
  }, !isNear);

  return (
    <View ref={view} collapsable={false} style={(!isNear || isLoading) && { minHeight: room }}>
      {isNear && <SetIsLoading value={setIsLoading}>{children}</SetIsLoading>}
      {isLoading && (
        <View style={styles.loader}>
          <Loader shadow={false} />
        </View>
      )}
    </View>
  );
}

/** Says that what is drawn near the window still waits for something, and so keeps its room. */
export function useKeepRoom(isLoading: boolean) {
  const setIsLoading = use(SetIsLoading);
  useLayoutEffect(() => {
    setIsLoading(isLoading);
    return () => setIsLoading(false);
  }, [isLoading, setIsLoading]);
}

const styles = StyleSheet.create({
  loader: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});

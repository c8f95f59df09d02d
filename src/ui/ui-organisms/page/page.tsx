import type { ComponentRef, ReactNode, Ref } from 'react';
import {
  type ColorValue,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { useStatusBarHeight } from '@/platform/status-bar/use-status-bar-height';
import { PageLoader } from '@/ui/ui-atoms/page-loader/page-loader';
import { Spinner } from '@/ui/ui-atoms/spinner/spinner';
import { COLORS } from '@/ui-assets/colors';

type ContainerProps = {
  backgroundColor?: ColorValue;
  /** Puts the header beside the content, for wide tablets. */
  splitView?: boolean;
  loading?: boolean;
  children?: ReactNode;
};

type HeaderProps = ViewProps & {
  backgroundColor?: ColorValue;
  safeAreaStyle?: StyleProp<ViewStyle>;
};

type ContentProps = (ViewProps & ScrollViewProps) & {
  /** There is no header above the content, so it keeps clear of the status bar itself. */
  splitView?: boolean;
  scroll?: boolean;
  scroller?: Ref<ComponentRef<typeof ScrollView>>;
  loading?: boolean;
};

function Container({
  backgroundColor = COLORS.white,
  splitView = false,
  loading = false,
  children,
}: ContainerProps) {
  return (
    <View style={[styles.container, splitView && styles.row, { backgroundColor }]}>
      {loading && <PageLoader />}
      {children}
    </View>
  );
}

function Header({ backgroundColor = COLORS.white, style, safeAreaStyle, ...rest }: HeaderProps) {
  return (
    <View style={[styles.header, { backgroundColor, paddingTop: useStatusBarHeight() }, safeAreaStyle]}>
      <View {...rest} style={[{ backgroundColor }, style]} />
    </View>
  );
}

function Content({
  splitView = false,
  scroll = false,
  scroller,
  loading = false,
  style,
  children,
  ...rest
}: ContentProps) {
  const statusBarHeight = useStatusBarHeight();
  const top = splitView ? statusBarHeight : 0;
  const body = loading ? (
    <Spinner size="large" color={COLORS.red.primary} aria-label="Indlæser" style={styles.loader} />
  ) : (
    children
  );
  if (scroll) {
    return (
      <ScrollView
        {...rest}
        ref={scroller}
        style={[styles.content, { marginTop: top }]}
        contentContainerStyle={[styles.filling, style]}
      >
        {body}
      </ScrollView>
    );
  }
  return (
    <View {...rest} style={[styles.content, style, { paddingTop: top }]}>
      {body}
    </View>
  );
}

/** The frame of a screen: a container that holds a header, if there is one, and the content. */
export const Page = { Container, Header, Content };

const styles = StyleSheet.create({
  container: { flex: 1 },
  row: { flexDirection: 'row' },
  header: { zIndex: 100 },
  content: { flex: 1, zIndex: 99, backgroundColor: COLORS.bg.page },
  filling: { flexGrow: 1 },
  loader: { flex: 1, alignSelf: 'center' },
});

import { type ReactNode, use } from 'react';
import {
  initialWindowMetrics,
  SafeAreaFrameContext,
  SafeAreaProvider,
  type SafeAreaProviderProps,
} from 'react-native-safe-area-context';

const UNKNOWN_WINDOW = {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** Tells what it holds how much of the edges the phone needs for itself. Draws at once, also before that is known. */
export function SafeArea(props: SafeAreaProviderProps & { children: ReactNode }) {
  // One inside another begins with what that one knows. The window may have been turned since the app has started.
  const isInside = use(SafeAreaFrameContext) !== null;
  const metrics = isInside ? undefined : (initialWindowMetrics ?? UNKNOWN_WINDOW);
  return <SafeAreaProvider initialMetrics={metrics} {...props} />;
}

import { type ReactNode, use } from 'react';
import {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
} from 'react-native-safe-area-context';

const UNKNOWN_WINDOW = {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** Tells what it holds how much of the edges the phone needs for itself. Draws at once, also before that is known. */
export function SafeArea({ children }: { children: ReactNode }) {
  const isKnown = use(SafeAreaInsetsContext) !== null;
  if (isKnown) return children;
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics ?? UNKNOWN_WINDOW}>{children}</SafeAreaProvider>
  );
}

import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { reset } from '@/state/entity-store';
import { useObservable } from '@/state/use-observable';
import { FailAlone } from '@/ui/ui-atoms/fail-alone/fail-alone';
import { Covered } from './covered';
import { type OpenSheet, openSheets } from './open-sheets';
import { dropSheet } from './overlay';
import { SheetLayer } from './sheet-layer';

const NONE: readonly OpenSheet[] = [];
const UNKNOWN_WINDOW = {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** Draws every open sheet and dialog over its children, which nobody can reach meanwhile. */
export function SheetHost({ children }: { children?: ReactNode }) {
  const [sheets] = useObservable(openSheets.entities$, NONE);
  // Nobody is left to take away what was about to leave.
  useEffect(() => () => openSheets.update(reset()), []);

  const uppermost = sheets.findLastIndex(({ isLeaving }) => !isLeaving);
  return (
    <>
      <Covered isCovered={uppermost >= 0} style={styles.below}>
        {children}
      </Covered>
      {sheets.length > 0 && (
        <SafeAreaProvider
          initialMetrics={initialWindowMetrics ?? UNKNOWN_WINDOW}
          pointerEvents="box-none"
          style={StyleSheet.absoluteFill}
        >
          {sheets.map((sheet, index) => (
            <Covered key={sheet.id} isCovered={index < uppermost} style={StyleSheet.absoluteFill}>
              <FailAlone onFail={() => dropSheet(sheet)}>
                <SheetLayer sheet={sheet} />
              </FailAlone>
            </Covered>
          ))}
        </SafeAreaProvider>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  below: { flex: 1 },
});

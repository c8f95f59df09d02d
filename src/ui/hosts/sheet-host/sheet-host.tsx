import { type ReactNode, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { reset } from '@/state/entity-store';
import { useObservable } from '@/state/use-observable';
import { FailAlone } from '@/ui/ui-atoms/fail-alone/fail-alone';
import { SafeArea } from '../safe-area';
import { Covered } from './covered';
import { type OpenSheet, openSheets } from './open-sheets';
import { dropSheet } from './overlay';
import { SheetLayer } from './sheet-layer';

const NONE: readonly OpenSheet[] = [];

/** Draws every open sheet and dialog over its children, which nobody can reach meanwhile. */
export function SheetHost({ children }: { children?: ReactNode }) {
  // Those of a host whose place it takes are about to go, and must not be drawn here.
  const [sheets] = useObservable(openSheets.entities$, NONE);
  // Nobody is left to take away what was about to leave. Later would be too late: the sheets of another host that
  // takes this one's place open at once.
  useLayoutEffect(() => () => openSheets.update(reset()), []);

  const uppermost = sheets.findLastIndex(({ isLeaving }) => !isLeaving);
  return (
    <SafeArea>
      <Covered isCovered={uppermost >= 0} style={styles.below}>
        {children}
      </Covered>
      {sheets.map((sheet, index) => (
        <Covered
          key={sheet.id}
          isCovered={index < uppermost || sheet.isWaiting === true}
          style={StyleSheet.absoluteFill}
        >
          <FailAlone onFail={() => dropSheet(sheet)}>
            <SheetLayer sheet={sheet} />
          </FailAlone>
        </Covered>
      ))}
    </SafeArea>
  );
}

const styles = StyleSheet.create({
  below: { flex: 1 },
});

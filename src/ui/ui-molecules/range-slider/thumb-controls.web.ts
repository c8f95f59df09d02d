import type { KeyboardEvent } from 'react';
import type { ThumbControls } from './thumb-controls';

const STEPS: Partial<Record<string, number>> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  PageUp: 10,
  PageDown: -10,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
};

export function thumbControls({ values, after, onStep, onEnd }: ThumbControls): object {
  return {
    onKeyDown: (event: KeyboardEvent) => {
      const steps = STEPS[event.key];
      if (!steps) return;
      event.preventDefault();
      onStep(after(steps));
    },
    // A key that is held down moves on. Where it is let go counts.
    onKeyUp: (event: KeyboardEvent) => {
      if (STEPS[event.key]) onEnd(values);
    },
  };
}

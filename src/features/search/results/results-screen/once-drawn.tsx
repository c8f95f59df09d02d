import { type ReactNode, useEffect, useState } from 'react';

/** Follows once people see what stands around it, so that long content need not keep the rest waiting. */
export function OnceDrawn({ children }: { children: ReactNode }) {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const frame = requestAnimationFrame(() => {
      // These callbacks run just before the frame is drawn.
      timer = setTimeout(() => setIsDrawn(true));
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, []);
  return isDrawn && children;
}

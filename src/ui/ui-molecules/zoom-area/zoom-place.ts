export type Size = { width: number; height: number };
type Point = { x: number; y: number };
/** How large something is shown, and how far its middle has moved. */
export type Place = Point & { scale: number };

/** Small print of a floor plan can be read then, and its picture is not yet a blur. */
export const LARGEST = 5;

/** The size at which all of it can be seen. */
export function fitInto(room: Size, { width, height }: Size): Size {
  const scale = Math.min(room.width / width, room.height / height);
  return { width: width * scale, height: height * scale };
}

/** What lies under the finger stays there. Points count from the middle of the area. */
export function enlargeAt({ scale, x, y }: Place, finger: Point, wanted: number): Place {
  'worklet';
  const growth = wanted / scale;
  return { scale: wanted, x: finger.x - (finger.x - x) * growth, y: finger.y - (finger.y - y) * growth };
}

/** No edge comes further in than that of the area, and what is smaller than it stays in the middle. */
export function keepInView({ scale, x, y }: Place, content: Size, area: Size): Place {
  'worklet';
  const spareX = Math.max(0, (content.width * scale - area.width) / 2);
  const spareY = Math.max(0, (content.height * scale - area.height) / 2);
  return {
    scale,
    x: Math.min(spareX, Math.max(-spareX, x)),
    y: Math.min(spareY, Math.max(-spareY, y)),
  };
}

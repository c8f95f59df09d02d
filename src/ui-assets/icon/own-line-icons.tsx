import type { LucideProps } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { Circle, Path, Svg } from 'react-native-svg';
import { lineIcon } from './line-icon';

/** What the icon package lacks, drawn the way it draws. */
function LineDrawing({ color, children, ...svg }: LucideProps & { children: ReactNode }) {
  return (
    <Svg {...svg} stroke={color} strokeLinecap="round" strokeLinejoin="round">
      {children}
    </Svg>
  );
}

export const TravelWalk = lineIcon((props) => (
  <LineDrawing {...props}>
    <Circle cx={13} cy={4} r={1.75} />
    <Path d="m8 21 3-6 .5-6.5L8 11v3.5M11.5 8.5h1.5l2 3.5 3 1M11 15l3.5 2 1 4" />
  </LineDrawing>
));

export const Balcony = lineIcon((props) => (
  <LineDrawing {...props}>
    <Path d="M7 14V5a2 2 0 0 1 2-2h6a2 2 0 0 1 2 2v9M3 14h18M4 21h16M5 14v7M12 14v7M19 14v7" />
  </LineDrawing>
));

export const Elevator = lineIcon((props) => (
  <LineDrawing {...props}>
    <Path d="M6 3h12a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2ZM9 10l3-3 3 3M9 14l3 3 3-3" />
  </LineDrawing>
));

export const Floorplan = lineIcon((props) => (
  <LineDrawing {...props}>
    <Path d="M9 21H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2h-5M3 12h7M14 12h7M14 3v5M14 12v3" />
  </LineDrawing>
));

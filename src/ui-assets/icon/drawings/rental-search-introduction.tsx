import { Circle, Ellipse } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';
import { Cloud, Key, TownHouse, Tree } from './scenery';

export function RentalSearchIntroduction(props: IconDrawingProps) {
  return (
    <Artwork width={222} height={113} {...props}>
      <Ellipse cx={111} cy={62} rx={96} ry={50} fill={PAINT.sky} />
      <Cloud x={24} y={28} scale={1.1} />
      <Cloud x={164} y={18} />
      <Ellipse cx={111} cy={105} rx={94} ry={7} fill={PAINT.meadow} />
      <Tree x={22} y={72} scale={1.1} leaf={PAINT.pine} />
      <TownHouse x={42} y={45} scale={1.12} wall={PAINT.sun} roof={PAINT.darkRed} />
      <TownHouse x={69} y={34} scale={1.32} wall={PAINT.cream} roof={PAINT.red} />
      <TownHouse x={101} y={45} scale={1.12} wall={PAINT.coral} />
      <TownHouse x={128} y={38} scale={1.25} wall={PAINT.mist} />
      <Tree x={162} y={76} scale={0.98} />
      <Circle cx={181} cy={66} r={23} fill={PAINT.white} />
      <Key x={174} y={49} />
    </Artwork>
  );
}

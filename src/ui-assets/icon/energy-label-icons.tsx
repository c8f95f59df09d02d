/*
 * Draws the energy labels as coloured arrows with white text. Each exported icon only fixes a
 * paint, a letter and sometimes a small second line, and leaves the drawing to one shared
 * component.
 */
import { Path, Text } from 'react-native-svg';
import { COLORS } from '../colors';
import { fontFamilyFor } from '../font-family';
import { Artwork } from './artwork';
import type { IconDrawing, IconDrawingProps } from './icon.types';

const { gray, green, lightgreen, red, yellow } = COLORS.theme;
/**
 * Anchored in the middle, so that x is the centre of the text whatever its length.
 */
const BOLD = { fontFamily: fontFamilyFor('bold'), textAnchor: 'middle' } as const;

type EnergyTagProps = IconDrawingProps & { paint: string; letter: string; detail?: string };

/** The arrow that everyone knows from the scale of the official energy label. */
function EnergyTag({ paint, letter, detail, style }: EnergyTagProps) {
  // Of the icon props only the style is passed on. The text is centred on x 13, left of the
  // arrow's middle, which keeps it clear of the point. A detail moves the letter up from 22 to
  // 16.5 and shrinks it from 17 to 12, to make room for the line at 24.5.
  return (
    <Artwork width={32} height={32} style={style}>
      <Path
        d="M3.5 5.5h18l8 10.5-8 10.5h-18Z"
        fill={paint}
        stroke={paint}
        strokeWidth={3}
        strokeLinejoin="round"
      />
      <Text {...BOLD} x={13} y={detail ? 16.5 : 22} fontSize={detail ? 12 : 17} fill={COLORS.white}>
        {letter}
      </Text>
      {detail && (
        <Text {...BOLD} x={13} y={24.5} fontSize={7.5} fill={COLORS.white}>
          {detail}
        </Text>
      )}
    </Artwork>
  );
}

/**
 * The spread comes first, so the paint and texts set here win over props of the same name.
 */
export const A2020: IconDrawing = (props) => (
  <EnergyTag {...props} paint={green[700]} letter="A" detail="2020" />
);
export const A2015: IconDrawing = (props) => (
  <EnergyTag {...props} paint={green[700]} letter="A" detail="2015" />
);
export const A2010: IconDrawing = (props) => (
  <EnergyTag {...props} paint={green[700]} letter="A" detail="2010" />
);
/**
 * Here the digit is part of the letter, so it gets the large size instead of a line of its own.
 */
export const A1: IconDrawing = (props) => <EnergyTag {...props} paint={green[700]} letter="A1" />;
export const A2: IconDrawing = (props) => <EnergyTag {...props} paint={green[700]} letter="A2" />;
export const A: IconDrawing = (props) => <EnergyTag {...props} paint={green[700]} letter="A" />;
export const B: IconDrawing = (props) => <EnergyTag {...props} paint={lightgreen.DEFAULT} letter="B" />;
export const C: IconDrawing = (props) => <EnergyTag {...props} paint="#dac124" letter="C" />;
export const D: IconDrawing = (props) => <EnergyTag {...props} paint={yellow.DEFAULT} letter="D" />;
export const E: IconDrawing = (props) => <EnergyTag {...props} paint="#f0582a" letter="E" />;
export const F: IconDrawing = (props) => <EnergyTag {...props} paint={red.DEFAULT} letter="F" />;
export const G: IconDrawing = (props) => <EnergyTag {...props} paint={red[700]} letter="G" />;
export const None: IconDrawing = (props) => <EnergyTag {...props} paint={gray[300]} letter="–" />;

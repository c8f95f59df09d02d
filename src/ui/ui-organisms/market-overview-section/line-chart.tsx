import { useState } from 'react';
import { View } from 'react-native';
import Svg, { G, Line, Path, Text as SvgText } from 'react-native-svg';
import { formatDate } from '@/domain/shared-formatters/format-date';
import { formatKroner } from '@/domain/shared-formatters/format-kroner';
import { formatNumber } from '@/domain/shared-formatters/format-number';
import { COLORS } from '@/ui-assets/colors';
import { fontFamilyFor } from '@/ui-assets/font-family';
import { chartTicks, yearLabels } from './chart-scale';
import type { MarketChartPoint } from './market-chart-point';
import { smoothPath } from './smooth-path';

const HEIGHT = 164;
const LABEL_SIZE = 12;
/** What the labels beside and below the lines need. */
const MARGIN = { top: 8, right: 8, bottom: 24, left: 52 };

/** As wide as its place. */
export function LineChart({ chartData }: { chartData: readonly MarketChartPoint[] }) {
  const [width, setWidth] = useState(0);
  return (
    <View
      accessible
      role="img"
      aria-label={inWords(chartData)}
      style={{ height: HEIGHT }}
      onLayout={({ nativeEvent }) => setWidth(Math.floor(nativeEvent.layout.width))}
    >
      {width > 0 && <Drawing chartData={chartData} width={width} />}
    </View>
  );
}

function Drawing({ chartData, width }: { chartData: readonly MarketChartPoint[]; width: number }) {
  const ticks = chartTicks(chartData.map(({ value }) => value));
  const [lowest = 0, highest = 1] = [ticks[0], ticks.at(-1)];
  const room = { width: width - MARGIN.left - MARGIN.right, height: HEIGHT - MARGIN.top - MARGIN.bottom };
  const x = (index: number) => MARGIN.left + (index / Math.max(1, chartData.length - 1)) * room.width;
  const y = (value: number) => MARGIN.top + (1 - (value - lowest) / (highest - lowest)) * room.height;
  return (
    <Svg width={width} height={HEIGHT}>
      {ticks.map((tick) => (
        <G key={tick}>
          <Line
            x1={MARGIN.left}
            x2={width - MARGIN.right}
            y1={y(tick)}
            y2={y(tick)}
            stroke={COLORS.white}
            strokeOpacity={0.15}
          />
          <SvgText {...LABEL} x={MARGIN.left - 8} y={y(tick) + LABEL_SIZE / 3} textAnchor="end">
            {formatNumber(tick, undefined, { maximumFractionDigits: 0 })}
          </SvgText>
        </G>
      ))}
      {yearLabels(chartData).map(
        (year, index) =>
          year && (
            <SvgText key={year} {...LABEL} x={x(index)} y={HEIGHT - 4} textAnchor="middle">
              {year}
            </SvgText>
          ),
      )}
      <Path
        d={smoothPath(chartData.map(({ value }, index) => ({ x: x(index), y: y(value) })))}
        fill="none"
        stroke={COLORS.white}
        strokeWidth={2}
        strokeLinecap="round"
      />
    </Svg>
  );
}

const LABEL = {
  fill: COLORS.white,
  fillOpacity: 0.8,
  fontSize: LABEL_SIZE,
  fontFamily: fontFamilyFor('normal'),
} as const;

/** What the line tells, for those who can't see it. */
function inWords(points: readonly MarketChartPoint[]) {
  const [first, last] = [points[0], points.at(-1)];
  if (!first || !last) return '';
  const values = points.map(({ value }) => value);
  const [lowest, highest] = [Math.min(...values), Math.max(...values)];
  return [
    `Fra ${kronerIn(first)} til ${kronerIn(last)}`,
    `Lavest ${formatKroner(lowest)} og højest ${formatKroner(highest)}`,
  ].join('. ');
}

function kronerIn({ value, period }: MarketChartPoint) {
  return `${formatKroner(value)} i ${formatDate(period, 'MMMM yyyy')}`;
}

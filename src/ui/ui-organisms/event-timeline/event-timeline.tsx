import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AddressTimelineEvent } from '@/domain/domain-address-timeline/create-address-timeline';
import { DashedLine } from '@/ui/ui-atoms/dashed-line/dashed-line';
import { ExpandToggle } from '@/ui/ui-molecules/expand-toggle/expand-toggle';
import { SectionHeading } from '@/ui/ui-molecules/section-heading/section-heading';
import { SPACING } from '@/ui-assets/spacing';
import { DOT_SIZE, EventRow, ROW_HEIGHT } from './event-row';

type EventTimelineProps = {
  /** In the order in which to show them. */
  addressTimelineEvents: readonly AddressTimelineEvent[];
};

const SHOWN_WHILE_FOLDED = 3;

/** What has happened to a home: sales, prices, building works. */
export function EventTimeline({ addressTimelineEvents }: EventTimelineProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const shown = isExpanded ? addressTimelineEvents : addressTimelineEvents.slice(0, SHOWN_WHILE_FOLDED);
  return (
    <View style={styles.section}>
      <SectionHeading title="Pris og udvikling" subtitle="Se tidligere aktivitet for boligen" />
      <View style={styles.rows}>
        <View style={styles.line}>
          <DashedLine direction="down" />
        </View>
        {shown.map((event, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two sales of one day have nothing else to tell them apart
          <EventRow key={position} event={event} />
        ))}
      </View>
      {addressTimelineEvents.length > SHOWN_WHILE_FOLDED && (
        <ExpandToggle
          isExpanded={isExpanded}
          more="Se flere informationer"
          fewer="Se færre informationer"
          onToggle={() => setIsExpanded(!isExpanded)}
        />
      )}
    </View>
  );
}

export default EventTimeline;

const styles = StyleSheet.create({
  section: { gap: SPACING.lg },
  rows: { gap: SPACING.lg },
  // From the first dot to the last one.
  line: { position: 'absolute', top: ROW_HEIGHT / 2, bottom: ROW_HEIGHT / 2, left: DOT_SIZE / 2 - 0.5 },
});

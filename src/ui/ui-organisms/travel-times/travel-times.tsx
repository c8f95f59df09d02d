import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserPointOfInterest } from '@/api-client/records/point-of-interest';
import type { TravelTypeEnum } from '@/domain/shared-constants/travel-types';
import { areTravelTimesMissing, type TravelTimesByPlace } from '@/domain/shared-utils/travel-times-by-place';
import { ArrowButton } from '@/ui/ui-atoms/arrow-button/arrow-button';
import { Button } from '@/ui/ui-atoms/button/button';
import { DashedLine } from '@/ui/ui-atoms/dashed-line/dashed-line';
import { Loader } from '@/ui/ui-atoms/loader/loader';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { useIsMeant } from '@/ui/ui-atoms/press-area/use-is-meant';
import { Text } from '@/ui/ui-atoms/text/text';
import { SectionHeading } from '@/ui/ui-molecules/section-heading/section-heading';
import { TravelMethodTabs } from '@/ui/ui-molecules/travel-method-tabs/travel-method-tabs';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { PlaceRow } from './place-row';
import { travelMethodLabelMap, travelMethodPrepositionLabelMap } from './travel-method-labels';

type TravelTimesProps = {
  pointsOfInterest: readonly UserPointOfInterest[];
  timeResults: TravelTimesByPlace;
  travelType: TravelTypeEnum;
  /** A new place is about to join the others. */
  adding?: boolean;
  loading?: boolean;
  /** No times are calculated until the user asks for them. */
  hasReachedCalculationsLimit?: boolean;
  onAdd: () => void;
  onDelete: (userPointOfInterestID: string) => void;
  onSelectTravelType: (travelType: TravelTypeEnum) => void;
  onCalculateTravelTime: () => void;
};

const MOVED_UP_MS = 700;

/** How long it takes from a home to the places that matter to the user. */
export function TravelTimes(props: TravelTimesProps) {
  const { pointsOfInterest, adding, onAdd } = props;
  const hasPlaces = pointsOfInterest.length > 0;
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <SectionHeading title="Rejsetid" />
        {!hasPlaces &&
          (adding ? (
            <Loader shadow={false} />
          ) : (
            <ArrowButton onPress={onAdd}>Se rejsetid fra boligen</ArrowButton>
          ))}
      </View>
      {hasPlaces && <Panel {...props} />}
    </View>
  );
}

export default TravelTimes;

function Panel({
  pointsOfInterest,
  timeResults,
  travelType,
  adding = false,
  loading = false,
  hasReachedCalculationsLimit = false,
  onAdd,
  onDelete,
  onSelectTravelType,
  onCalculateTravelTime,
}: TravelTimesProps) {
  // The next place moves up below the finger, and nobody is asked whether it is to go as well.
  const isMeant = useIsMeant(pointsOfInterest.length, MOVED_UP_MS);
  const isMissingTimes = areTravelTimesMissing(pointsOfInterest, timeResults);
  const hasButton = hasReachedCalculationsLimit && isMissingTimes;
  const isAddMeant = useIsMeant(hasButton);
  return (
    <View style={styles.panel}>
      <TravelMethodTabs selected={travelType} onPress={onSelectTravelType} />
      <Text style={styles.mode}>
        Rejsetid {travelMethodPrepositionLabelMap[travelType]}
        <Text style={styles.bold}>{travelMethodLabelMap[travelType]}</Text> fra boligen
      </Text>
      <View>
        {pointsOfInterest.map((place, index) => (
          <Fragment key={place.userPointOfInterestID}>
            {index > 0 && <DashedLine />}
            <PlaceRow
              place={place}
              travelTime={timeResults[place.userPointOfInterestID]}
              onDelete={(placeID) => isMeant() && onDelete(placeID)}
            />
          </Fragment>
        ))}
        {loading && isMissingTimes && (
          <View style={styles.loader}>
            <Loader />
          </View>
        )}
      </View>
      {hasButton && (
        <Button variant="secondary" fullWidth disabled={loading} onPress={onCalculateTravelTime}>
          {pointsOfInterest.length > 1 ? 'Vis rejsetider' : 'Vis rejsetid'}
        </Button>
      )}
      <PressArea style={styles.add} onPress={() => isAddMeant() && onAdd()}>
        <Text style={styles.addText}>Tilføj ny adresse</Text>
        {adding ? <Loader shadow={false} /> : <Icon name="Plus" size="sm" style={styles.addIcon} />}
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: SPACING.md },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACING.xs,
  },
  panel: {
    gap: SPACING.md,
    padding: SPACING.md,
    paddingBottom: SPACING.xxs,
    borderWidth: 1,
    borderColor: COLORS.border.greys10,
    borderRadius: CORNERS.medium,
  },
  mode: { ...TYPE.body, color: COLORS.content.primary },
  bold: { fontWeight: 'bold' },
  loader: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: TOUCH_TARGET,
    marginHorizontal: -SPACING.md,
    paddingHorizontal: SPACING.md,
    borderTopWidth: 1,
    borderColor: COLORS.border.greys10,
  },
  addText: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
  addIcon: { color: COLORS.content.primary },
});

import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import type { MobileSearchScope } from '@/domain/search/search-filters';
import { formatAddress } from '@/domain/shared-formatters/format-address';
import { useDimensions } from '@/platform/device/use-dimensions';
import { Text } from '@/ui/ui-atoms/text/text';
import { SPACING } from '@/ui-assets/spacing';
import { CardArea } from '../card-area/card-area';
import { favoriteLabel } from '../card-area/favorite-label';
import { AttributesList } from './attributes-list';
import { CalcMortgageButton } from './calc-mortgage-button';
import { cardStyles } from './card-styles';
import { type CustomAttribute, caseFacts, casePrice, caseTypeName } from './case-facts';
import { CaseImage, type CaseImageVariant, pictureLabels } from './case-image';
import { RealtorLogo } from './realtor-logo';

type CaseListCardProps = {
  caseEntity?: CaseModel;
  scope?: MobileSearchScope;
  imageVariant?: CaseImageVariant;
  imageHeight?: number;
  width?: number;
  /** Its `paddingHorizontal` narrows the pictures too. */
  style?: StyleProp<ViewStyle>;
  /** Shows the description, and the price and the address in larger letters. */
  withDescription?: boolean;
  /** Takes the place of the usual facts. */
  customAttributes?: readonly CustomAttribute[];
  isFavorite?: boolean;
  onPress?: (caseID: string) => void;
  onToggleFavorite?: (caseID: string) => void;
  onCalcMortgage?: () => void;
};

const ROOMY_FROM_WIDTH = 350;

/** One home for sale or for rent, wherever the app lists them. */
export function CaseListCard({
  caseEntity,
  scope,
  imageVariant = 'default',
  imageHeight = 185,
  width,
  style,
  withDescription = false,
  customAttributes,
  isFavorite = false,
  onPress,
  onToggleFavorite,
  onCalcMortgage,
}: CaseListCardProps) {
  const windowWidth = useDimensions('window').width;
  const isRoomy = windowWidth >= ROOMY_FROM_WIDTH;
  if (!caseEntity) return null;

  const { caseID, descriptionBody, realtor } = caseEntity;
  const address = caseEntity.address ? formatAddress(caseEntity.address) : '';
  const price = casePrice(caseEntity, scope === 'rent');
  const facts = [
    caseTypeName(caseEntity, scope === 'rent'),
    ...caseFacts(caseEntity, customAttributes),
  ].filter(Boolean);
  const favorite = onToggleFavorite && {
    label: favoriteLabel(address, isFavorite),
    isFavorite,
    toggle: () => onToggleFavorite(caseID),
  };
  const calcMortgage = scope === 'on_market' ? onCalcMortgage : undefined;
  const open = onPress && (() => onPress(caseID));

  return (
    <CardArea
      aria-label={[address, price, ...facts, ...pictureLabels(caseEntity)].filter(Boolean).join(', ')}
      actions={{ ...(favorite && { [favorite.label]: favorite.toggle }), 'Beregn boliglån': calcMortgage }}
      style={[style, !!width && { width }]}
      onPress={open}
    >
      <CaseImage
        caseEntity={caseEntity}
        variant={imageVariant}
        width={(width || windowWidth) - 2 * horizontalPadding(style)}
        height={imageHeight}
        favorite={favorite}
        onPress={open}
      />
      <View style={[styles.body, isRoomy && styles.roomy]}>
        <View style={[styles.row, styles.wrapping]}>
          <Text numberOfLines={1} style={[cardStyles.price, withDescription && cardStyles.largePrice]}>
            {price}
          </Text>
          {calcMortgage && <CalcMortgageButton onPress={calcMortgage} />}
        </View>
        <View style={styles.row}>
          <View style={[styles.texts, isRoomy && styles.roomy]}>
            {!!address && (
              <Text
                numberOfLines={2}
                style={[cardStyles.address, withDescription && cardStyles.largeAddress]}
              >
                {address}
              </Text>
            )}
            {withDescription && !!descriptionBody && (
              <Text numberOfLines={2} style={cardStyles.detail}>
                {descriptionBody}
              </Text>
            )}
            <AttributesList facts={facts} />
          </View>
          <RealtorLogo realtor={realtor} />
        </View>
      </View>
    </CardArea>
  );
}

export default CaseListCard;

function horizontalPadding(style: StyleProp<ViewStyle>) {
  const { paddingHorizontal } = StyleSheet.flatten(style) ?? {};
  return typeof paddingHorizontal === 'number' ? paddingHorizontal : 0;
}

const styles = StyleSheet.create({
  body: { paddingTop: SPACING.xs },
  texts: { flex: 1 },
  roomy: { gap: SPACING.xxs },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: SPACING.sm },
  // Beside the largest texts the button has no room.
  wrapping: { flexWrap: 'wrap', rowGap: SPACING.xxs },
});

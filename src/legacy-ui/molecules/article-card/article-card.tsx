import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/domain/shared-formatters/format-date';
import { Picture } from '@/platform/picture/picture';
import { CardArea } from '@/ui/ui-molecules/card-area/card-area';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { colors } from '../../tokens/colors';
import { shadows } from '../../tokens/shadows';
import { rounded, spacings } from '../../tokens/sizes';

export type ArticleCardProps = {
  article: { image: string; date?: Date | string; title: string; excerpt: string };
  height?: number;
  isPad?: boolean;
  onPress?: () => void;
};

export function ArticleCard({
  article,
  isPad = false,
  height = isPad ? 390 : 280,
  onPress,
}: ArticleCardProps) {
  const { image, date, title, excerpt } = article;
  return (
    <CardArea aria-label={title} style={[styles.card, { height }]} onPress={onPress}>
      <Picture source={image} alt="" style={[styles.picture, { height: height / 2 }]} />
      <View style={styles.texts}>
        <MobileUiText type={isPad ? 'tiny' : 'small'}>{date && formatDate(date, 'dd MMM yyyy')}</MobileUiText>
        <MobileUiText type={isPad ? 'large' : 'huge'} bold numberOfLines={2}>
          {title}
        </MobileUiText>
        <MobileUiText type={isPad ? 'small' : 'large'} numberOfLines={isPad ? 4 : 2}>
          {excerpt}
        </MobileUiText>
      </View>
    </CardArea>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: rounded.base, backgroundColor: colors.white, ...shadows.base },
  picture: {
    width: '100%',
    borderTopLeftRadius: rounded.base,
    borderTopRightRadius: rounded.base,
    backgroundColor: colors.grays[50],
  },
  texts: { flex: 1, justifyContent: 'space-between', overflow: 'hidden', padding: spacings.mini },
});

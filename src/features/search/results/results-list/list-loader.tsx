import { StyleSheet } from 'react-native';
import { useObservable } from '@/state/use-observable';
import { Loader } from '@/ui/ui-atoms/loader/loader';
import { SPACING } from '@/ui-assets/spacing';
import { mobileSearchQuery } from '../../mobile-search/mobile-search-query';

export function ListLoader() {
  const [isLoading] = useObservable(mobileSearchQuery.loading.results$, false);
  return isLoading && <Loader shadow={false} width={96} height={56} style={styles.loader} />;
}

const styles = StyleSheet.create({
  loader: { alignSelf: 'center', paddingVertical: SPACING.lg },
});

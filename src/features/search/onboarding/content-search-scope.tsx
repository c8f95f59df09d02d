import { StyleSheet, View } from 'react-native';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { IconTileButton } from '@/ui/ui-atoms/icon-tile-button/icon-tile-button';
import { SPACING } from '@/ui-assets/spacing';
import { useFilter } from '../filters/use-filter';
import { Question } from './question';

const SCOPES = [
  { scope: 'on_market', label: 'Boliger til salg', icon: 'HomeForSale' },
  { scope: 'rent', label: 'Boliger til leje', icon: 'HomeForRent' },
] as const;

export function ContentSearchScope() {
  const chosen = useFilter('scope');
  return (
    <Question title="Hvad leder du efter?">
      <View role="radiogroup" style={styles.tiles}>
        {SCOPES.map(({ scope, label, icon }) => (
          <IconTileButton
            key={scope}
            iconName={icon}
            label={label}
            selected={scope === chosen}
            onPress={() => {
              // Whoever comes back to look at this question keeps the answers to the later ones.
              if (scope !== chosen) mobileSearchService.resetFilters(scope);
            }}
          />
        ))}
      </View>
    </Question>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', justifyContent: 'center', gap: SPACING.md },
});

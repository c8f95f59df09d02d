import { InfoPopoverContent } from '../popover/info-popover-content';

export function SoldNearbyPopoverContent() {
  return (
    <InfoPopoverContent
      title="Kr./m²"
      body="Kalvora mangler oplysninger på denne bolig for at kunne beregne kvadratmeterprisen på salgstidspunktet."
    />
  );
}

import { InfoPopoverContent } from '../popover/info-popover-content';

export function PublicValuationPopoverContent() {
  return (
    <InfoPopoverContent
      title="Foreløbig vurdering 2022"
      body="Boligskatten i 2024 betales ud fra den offentlige ejendomsvurderingen for 2022. Da den ikke er klar endnu, er der udregnet en foreløbig 2022 vurdering, som indtil videre bliver benyttet til beregning af den foreløbige boligskat i 2024"
    />
  );
}

import { useState } from 'react';
import type { Bank } from '@/api-client/records/bank';
import { settings } from '@/settings';
import { LastingPicture } from '@/ui/ui-atoms/lasting-picture/lasting-picture';

const HEIGHT = 20;
const WIDEST = 150;

/** As wide as its own shape asks for. */
export function BankLogo({ bank: { name, logo } }: { bank: Bank }) {
  const [width, setWidth] = useState(WIDEST);
  return (
    <LastingPicture
      source={`${settings.webOrigin}/images/logos/${logo}`}
      alt={name}
      fit="contain"
      style={{ width, height: HEIGHT }}
      onLoad={(size) => setWidth(Math.min(WIDEST, (size.width / size.height) * HEIGHT))}
    />
  );
}

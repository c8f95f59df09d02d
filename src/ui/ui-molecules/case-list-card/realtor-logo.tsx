import { StyleSheet, View } from 'react-native';
import type { RealtorModel } from '@/domain/domain-realtors/create-realtor';
import { absoluteUrl } from '@/foundation/mobile-utils/absolute-url';
import { LastingPicture } from '@/ui/ui-atoms/lasting-picture/lasting-picture';

export function RealtorLogo({ realtor }: { realtor?: RealtorModel }) {
  const url = realtor?.realtorBranch?.logo?.imageSources[0]?.url;
  // Without a logo its place stays, so that every card of a list is as high as the others.
  if (!url) return <View style={styles.logo} />;
  return (
    <LastingPicture source={absoluteUrl(url)} alt="" fit="contain" recyclingKey={url} style={styles.logo} />
  );
}

const styles = StyleSheet.create({
  logo: { width: 45, height: 45 },
});

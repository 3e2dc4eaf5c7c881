import { StyleSheet } from 'react-native';
import { BoxCenteredIcon } from '@/design-system/icons/BoxCenteredIcon';
import { Icons } from '@/design-system/icons/Icons';
import { styleConsts } from '@/design-system/style/styleConsts';
import type { MapPoi } from '../public/pois/MapPoi';
import { servicePointColors } from './servicePointLook';

export function ServicePointIcon({ servicePoint, testID }: { servicePoint: MapPoi; testID?: string }) {
  const { ground, ink } = servicePointColors(servicePoint);
  return (
    <BoxCenteredIcon
      icon={Icons.ovChipSymbol}
      fill={ink}
      iconScale={0.7}
      style={[styles.box, { backgroundColor: ground }]}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({
  box: { width: 40, height: 40, borderRadius: styleConsts.borderRadius4 },
});

/*
 * Shows the facts that matter before taking a vehicle. A free-floating vehicle gets its charge and
 * top speed, while other facilities get a count for each kind of vehicle on offer. A summary of
 * the opening hours follows where there is one. Every fact ends up in the same item of an icon
 * beside a short text.
 */
import { StyleSheet, View } from 'react-native';
import { notEmpty } from '@/app/lists/lists';
import { Colors } from '@/design-system/colors/Colors';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { Icons } from '@/design-system/icons/Icons';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { maasTransportModes } from '@/features/planner/public/transport/modes';
import { i18n } from '@/localisation/v2/i18n';
import { deviceDimensions } from '@/platform/device/deviceDimensions';
import type { AvailableAssets, MaasAsset, MaasLocation } from '../facilities/MaasLocation';
import { getBatteryIcon } from '../icons/BatteryIcons';
import { getMaasModalityIcon, MaasIcons } from '../icons/MaasIcons';
import { DetailsCard } from './DetailsCard';

export function MaasDetailsInformation({ maasLocation }: { maasLocation: MaasLocation }) {
  // The counts are those of the whole facility, so for a free-floating vehicle the asset is read
  // instead. Both are optional, and nothing takes their place when they are missing.
  const { facility, asset, numberOfAvailableAssets } = maasLocation;
  return (
    <DetailsCard testID="maas-information">
      {facility.type === 'Freefloating'
        ? asset && <ChargeAndSpeed asset={asset} />
        : numberOfAvailableAssets && <MaasAvailableAssets numberOfAvailableAssets={numberOfAvailableAssets} />}
      {!!facility.openingHourSummary && <MaasDetailItem Icon={Icons.clock} text={facility.openingHourSummary} />}
    </DetailsCard>
  );
}

/**
 * Each figure is left out on its own when it is missing. The charge is joined directly to its unit
 * and the speed gets a space in between, so the translation of accu has to bring any space it
 * wants.
 */
function ChargeAndSpeed({ asset: { stateOfCharge, maxSpeed } }: { asset: MaasAsset }) {
  const { accu, speedUnit } = i18n.map.maasDetails;
  return (
    <View style={styles.items}>
      {notEmpty(stateOfCharge) && (
        <MaasDetailItem Icon={getBatteryIcon(stateOfCharge)} text={`${stateOfCharge}${accu}`} />
      )}
      {notEmpty(maxSpeed) && <MaasDetailItem Icon={MaasIcons.speed} text={`${maxSpeed} ${speedUnit}`} />}
    </View>
  );
}

function MaasAvailableAssets({ numberOfAvailableAssets: counts }: { numberOfAvailableAssets: AvailableAssets }) {
  const { isNarrowDevice } = deviceDimensions();
  // Filtering the fixed list of modes, and not the keys of counts, keeps the kinds in the same
  // order at every station. Counts of 3, 0 and 2 leave the first and third kind.
  const modalities = maasTransportModes.filter((modality) => counts[modality] > 0);
  // Three items with the word behind each number need more width than a narrow device has, so
  // there only the numbers remain: 3, 1 and 2 beside their icons. With two kinds the word stays.
  // It carries its own leading space, so dropping it leaves no gap.
  const word = isNarrowDevice && modalities.length === 3 ? '' : ` ${i18n.map.maasDetails.available}`;
  return (
    <View style={[styles.items, !isNarrowDevice && styles.spread]}>
      {modalities.map((modality) => (
        <MaasDetailItem key={modality} Icon={getMaasModalityIcon(modality)} text={`${counts[modality]}${word}`} />
      ))}
    </View>
  );
}

/**
 * The text may shrink, so a long summary of opening hours wraps beside its icon instead of running
 * out of the card.
 */
function MaasDetailItem({ Icon, text }: { Icon: IconComponent; text: string }) {
  return (
    <View style={styles.item}>
      <Icon fill={Colors.black} style={iconSizeStyles.normal} />
      <Text variant="label" style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  items: { flexDirection: 'row', flexWrap: 'wrap', columnGap: styleConsts.spacing16, rowGap: styleConsts.spacing8 },
  spread: { justifyContent: 'space-between' },
  item: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing8 },
  text: { flexShrink: 1 },
});

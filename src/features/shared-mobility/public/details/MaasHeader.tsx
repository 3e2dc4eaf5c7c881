/*
 * Heads a sheet about one location with the provider's logo, its brand and the address, beside the
 * walking distance to the marker. The back button and the logo are optional, and the texts move up
 * to the left where they are missing.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icons } from '@/design-system/icons/Icons';
import { BesideWalkingDistance } from '@/design-system/map/nearby/BesideWalkingDistance';
import { Pressable } from '@/design-system/pressable/Pressable';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import type { MaasAddress, MaasLocation } from '../facilities/MaasLocation';
import { getMaasLogoColorIcon } from '../icons/MaasIcons';

interface MaasHeaderProps {
  maasLocation: MaasLocation;
  /**
   * Without it there is no back button, for sheets that have nothing to go back to.
   */
  onBackPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function MaasHeader({ maasLocation: { facility, markerCoordinates }, onBackPress, style }: MaasHeaderProps) {
  // The brand can be one that has no logo, and then only its name is shown. The capital letter is
  // needed, as JSX takes a lower-case name for a built-in element.
  const Logo = getMaasLogoColorIcon(facility.brand);
  return (
    <View style={[styles.header, style]} testID="maas-header">
      {onBackPress && (
        <Pressable onPress={onBackPress} accessibilityLabel={i18n.general.back} hitSlop={8} style={styles.back}>
          <Icons.chevronLeft />
        </Pressable>
      )}
      {Logo && <Logo style={styles.logo} testID="maas-logo" />}
      <BesideWalkingDistance coordinate={markerCoordinates}>
        <Text variant="heading5" accessibilityRole="header">
          {facility.brand}
        </Text>
        {addressLines(facility.address).map((line) => (
          <Text key={line} variant="label">
            {line}
          </Text>
        ))}
      </BesideWalkingDistance>
    </View>
  );
}

/**
 * Gives at most two lines and leaves out empty ones, so an unknown address adds no blank rows.
 * With only a place known the result is that place alone, without a comma. A house number without
 * a street is dropped, as it says nothing by itself.
 */
function addressLines({ street, houseNumber, zipCode, place }: MaasAddress): string[] {
  const first = street ? [street, houseNumber].filter(Boolean).join(' ') : '';
  return [first, [zipCode, place].filter(Boolean).join(', ')].filter(Boolean);
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'flex-start', alignSelf: 'stretch', gap: styleConsts.spacing12 },
  back: { height: 40, justifyContent: 'center' },
  logo: { width: 40, height: 40 },
});

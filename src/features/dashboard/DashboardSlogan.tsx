import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { VelunoLogo } from '@/design-system/pictures/VelunoLogo';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { type MovingNumber, MovingView, useMovingStyle } from '@/platform/motion/motion';
import { type HeaderPlace, headerSizes, logo } from './headerSizes';

interface Props {
  onLayout: (event: LayoutChangeEvent) => void;
  place: HeaderPlace;
  /** Is told how high the slogan is. */
  sloganHeight: MovingNumber;
}

/** The logo above the slogan; while the traveller scrolls on, the logo shrinks and the slogan slides away. */
export function DashboardSlogan({ onLayout, place, sloganHeight }: Props) {
  const headerStyle = useMovingStyle(() => {
    'worklet';
    return { paddingTop: headerSizes(place).paddingTop };
  });
  const logoStyle = useMovingStyle(() => {
    'worklet';
    const { logoScale } = headerSizes(place);
    return { width: logo.width * logoScale, height: logo.height * logoScale };
  });
  const sloganStyle = useMovingStyle(() => {
    'worklet';
    return { marginTop: headerSizes(place).sloganMargin };
  });

  return (
    <MovingView onLayout={onLayout} style={[styles.header, headerStyle]} testID="dashboard-slogan">
      <MovingView style={logoStyle}>
        <VelunoLogo fill={Colors.white} style={styles.logo} />
      </MovingView>
      <View style={styles.sloganBox}>
        <MovingView style={sloganStyle} onLayout={({ nativeEvent }) => sloganHeight.set(nativeEvent.layout.height)}>
          <Text variant="paragraphBold" color={Colors.white} align="center">
            {i18n.branding.slogan}
          </Text>
        </MovingView>
      </View>
    </MovingView>
  );
}

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    gap: styleConsts.spacing8,
    paddingHorizontal: styleConsts.spacing16,
    backgroundColor: Colors.brandBlue,
  },
  logo: { width: '100%', height: '100%' },
  sloganBox: { overflow: 'hidden' },
});

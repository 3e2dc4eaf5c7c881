import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Colors } from '@/design-system/colors/Colors';
import { VelunoLogo } from '@/design-system/pictures/VelunoLogo';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';

const transitionDistance = 75;

interface Props {
  onLayout: (event: LayoutChangeEvent) => void;
  /** How far the traveller has scrolled beyond the header's place. */
  headerInput: SharedValue<number>;
}

/** The logo above the slogan; while the traveller scrolls on, the logo shrinks and the slogan slides away. */
export function DashboardSlogan({ onLayout, headerInput }: Props) {
  const headerStyle = useAnimatedStyle(() => ({ paddingTop: between(16, 8, headerInput.value) }));
  const logoStyle = useAnimatedStyle(() => {
    const scale = between(1.9, 1, headerInput.value);
    return { width: 65 * scale, height: 22 * scale };
  });
  const sloganStyle = useAnimatedStyle(() => ({ marginTop: between(0, -transitionDistance, headerInput.value) }));

  return (
    <Animated.View onLayout={onLayout} style={[styles.header, headerStyle]} testID="dashboard-slogan">
      <Animated.View style={logoStyle}>
        <VelunoLogo fill={Colors.white} style={styles.logo} />
      </Animated.View>
      <View style={styles.sloganBox}>
        <Animated.View style={sloganStyle}>
          <Text variant="paragraphBold" color={Colors.white} align="center">
            {i18n.branding.slogan}
          </Text>
        </Animated.View>
      </View>
    </Animated.View>
  );
}

function between(atRest: number, scrolled: number, input: number): number {
  'worklet';
  const progress = Math.min(Math.max(input / transitionDistance, 0), 1);
  return atRest + (scrolled - atRest) * progress;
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

import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Colors } from '@/design-system/colors/Colors';
import { VelunoLogo } from '@/design-system/pictures/VelunoLogo';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { headerSizes, logo } from './headerSizes';

interface Props {
  /** From 0, at rest, to 1, at its smallest. */
  progress: SharedValue<number>;
  /** Is told how high the slogan is. */
  sloganHeight: SharedValue<number>;
}

/** The logo above the slogan; while the traveller scrolls on, the logo shrinks and the slogan slides away. */
export function DashboardSlogan({ progress, sloganHeight }: Props) {
  const headerStyle = useAnimatedStyle(() => ({ paddingTop: headerSizes(progress.value).paddingTop }));
  const logoStyle = useAnimatedStyle(() => {
    const { logoScale } = headerSizes(progress.value);
    return { width: logo.width * logoScale, height: logo.height * logoScale };
  });
  const sloganStyle = useAnimatedStyle(() => ({ marginTop: headerSizes(progress.value).sloganMargin }));

  return (
    <Animated.View style={[styles.header, headerStyle]} testID="dashboard-slogan">
      <Animated.View style={logoStyle}>
        <VelunoLogo fill={Colors.white} style={styles.logo} />
      </Animated.View>
      <View style={styles.sloganBox}>
        <Animated.View style={sloganStyle} onLayout={({ nativeEvent }) => sloganHeight.set(nativeEvent.layout.height)}>
          <Text variant="paragraphBold" color={Colors.white} align="center" accessibilityRole="header">
            {i18n.branding.slogan}
          </Text>
        </Animated.View>
      </View>
    </Animated.View>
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

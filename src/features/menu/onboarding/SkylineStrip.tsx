import { type DimensionValue, StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { OnboardingSkyline } from '@/design-system/pictures/onboarding/OnboardingSkyline';
import type { Language } from '@/localisation/textPair';
import { i18n } from '@/localisation/v2/i18n';
import { deviceDimensions } from '@/platform/device/deviceDimensions';

export interface Mascot {
  drawings: Record<Language, IconComponent>;
  anchor: { left: DimensionValue } | { right: DimensionValue };
}

interface SkylineStripProps {
  /** From 0 at the left end of the street to 1 at its right end. */
  progress: number;
  mascot: Mascot;
}

const skylineWidthInWindows = 5.1802631578947365;

/** Each page shows the next stretch of one street, so that together they read as a panorama. */
export function SkylineStrip({ progress, mascot }: SkylineStripProps) {
  const language = i18n.getLanguage();
  const { windowWidth } = deviceDimensions();
  const width = windowWidth * skylineWidthInWindows;
  const Drawing = mascot.drawings[language];
  return (
    <View aria-hidden style={styles.strip}>
      <OnboardingSkyline
        language={language}
        style={{ width, height: '100%', marginLeft: -progress * (width - windowWidth) }}
      />
      <Drawing testID={`kubbel-${language}`} style={[styles.mascot, mascot.anchor]} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flex: 2, overflow: 'hidden', backgroundColor: Colors.squidInk },
  mascot: { position: 'absolute', bottom: '5%', width: '80%', height: '80%' },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { TextField } from '@/design-system/form/TextField';
import type { IconProps } from '@/design-system/icons/IconComponent';
import { Icons } from '@/design-system/icons/Icons';
import { PreRedesignMarkdown } from '@/design-system/markdown/PreRedesignMarkdown';
import { styleConsts } from '@/design-system/style/styleConsts';
import { getStyle } from '@/design-system/typography/preRedesignTextStyles';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v1/i18n';
import type { AccessibilityProfile } from '../../public/stopwise/profile/AccessibilityProfile';

interface Props {
  profile: AccessibilityProfile;
  /** Told a valid width when the traveller leaves the field. */
  onChange(width: number): void;
}

const largestWidth = 150;

export function NeededWidthField({ profile, onChange }: Props) {
  // What was typed holds until the profile changes in any way.
  const [typed, setTyped] = useState<{ over: AccessibilityProfile; width?: number }>();
  const width = typed?.over === profile ? typed.width : profile.neededWidth;
  const texts = i18n.screens.stopwiseSettings;
  const error = findError(width);

  return (
    <>
      <View style={styles.row}>
        <TextField
          value={String(width ?? '')}
          onChangeText={(text) => setTyped({ over: profile, width: readWidth(text) })}
          onBlur={() => width !== undefined && !error && onChange(width)}
          keyboardType="number-pad"
          maxLength={3}
          placeholder={texts.neededWidthPlaceholder}
          accessibilityLabel={`${texts.neededWithTitle} (${texts.neededWithCentimeter})`}
          icon={error ? WarningIcon : undefined}
          style={[styles.field, error !== undefined && styles.invalid]}
          testID="width-input"
        />
        <Text variant="paragraphBold">{texts.neededWithCentimeter}</Text>
      </View>
      {error !== undefined && (
        <Text
          variant="label"
          color={Colors.warningRed}
          accessibilityRole="alert"
          accessibilityLiveRegion="polite"
          testID="width-error-message"
        >
          {error}
        </Text>
      )}
      <PreRedesignMarkdown value={texts.neededWidthMoreInformation} style={smallPrint} />
    </>
  );
}

function readWidth(text: string): number | undefined {
  const digits = text.replace(/\D/g, '');
  return digits === '' ? undefined : Number(digits);
}

function findError(width: number | undefined): string | undefined {
  const { neededWidthNoValueError, neededWidthTooBigError } = i18n.screens.stopwiseSettings;
  if (width === undefined) return neededWidthNoValueError;
  return width > largestWidth ? neededWidthTooBigError : undefined;
}

function WarningIcon({ style }: IconProps) {
  return <Icons.warningCircle fill={Colors.warningRed} style={style} />;
}

const smallPrint = {
  body: getStyle({ size: 'small' }),
  link: getStyle({ size: 'smallBold', color: 'brand' }),
  paragraph: { marginTop: 10 },
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: styleConsts.spacing12 },
  field: { width: 180 },
  invalid: { borderWidth: 1, borderColor: Colors.warningRed },
});

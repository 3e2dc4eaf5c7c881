/*
 * Draws the input for the width with its unit, an error message if there is one, and the small
 * print. It keeps no state: typing goes out through setText and comes back as text, and losing the
 * focus calls store.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { FormError } from '@/design-system/form/FormError';
import { TextField } from '@/design-system/form/TextField';
import type { IconProps } from '@/design-system/icons/IconComponent';
import { Icons } from '@/design-system/icons/Icons';
import { PreRedesignMarkdown } from '@/design-system/markdown/PreRedesignMarkdown';
import { styleConsts } from '@/design-system/style/styleConsts';
import { getStyle } from '@/design-system/typography/preRedesignTextStyles';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v1/i18n';
import type { NeededWidth } from './useNeededWidth';

/**
 * What appears is the text as the caller has read it: with useNeededWidth, "9a5" comes back as
 * "95". Three characters still allow 151 to 999, so a width that is too large can be typed and has
 * to be reported.
 */
export function NeededWidthField({ text, error, setText, store }: NeededWidth) {
  const texts = i18n.screens.stopwiseSettings;

  // A fragment, so that the row, the error and the small print become separate children of the
  // surrounding layout and get its gap.
  return (
    <>
      <View style={styles.row}>
        <TextField
          value={text}
          onChangeText={setText}
          onBlur={store}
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
      {error !== undefined && <FormError testID="width-error-message">{error}</FormError>}
      <PreRedesignMarkdown value={texts.neededWidthMoreInformation} style={smallPrint} />
    </>
  );
}

/**
 * Defined outside the field to remain the same component from one render to the next; otherwise
 * React would mount the icon anew each time.
 */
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

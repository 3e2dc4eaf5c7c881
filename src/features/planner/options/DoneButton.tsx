import { StyleSheet } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { Pressable } from '@/design-system/pressable/Pressable';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';

export function DoneButton({ onPress, testID = 'done-button' }: { onPress: () => void; testID?: string }) {
  return (
    <Pressable testID={testID} hitSlop={styleConsts.spacing12} onPress={onPress} style={styles.button}>
      <Text variant="callToAction" color={Colors.white} maxFontSizeMultiplier={1.3}>
        {i18n.general.done}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { marginHorizontal: styleConsts.spacing12 },
});

import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { Screen } from '@/design-system/screens/Screen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { showAlert } from '@/platform/alert/showAlert';
import { copyText } from '@/platform/clipboard/copyText';
import { useDebugFacts } from './useDebugFacts';

export function DebugScreen() {
  const facts = useDebugFacts();
  const text = facts.map(([key, value]) => `${key}: ${value}\r\n`).join('');

  return (
    <Screen>
      <ScrollView tabIndex={0} contentContainerStyle={styles.facts}>
        {facts.map(([key, value]) => (
          <View key={key}>
            <Text variant="paragraphBold" color={Colors.squidInk}>
              {`${key}:`}
            </Text>
            <Text selectable style={styles.value}>
              {value}
            </Text>
          </View>
        ))}
        {/* For automated tests, which read all facts at once. */}
        <TextInput
          value={text}
          multiline
          numberOfLines={8}
          readOnly
          tabIndex={-1}
          aria-hidden
          style={styles.unseen}
          testID="debugInput"
        />
      </ScrollView>
      <TextButton variant="secondary" text="Copy to clipboard" onPress={() => copy(text)} style={styles.copy} />
    </Screen>
  );
}

async function copy(text: string): Promise<void> {
  const isCopied = await copyText(text).catch(() => false);
  if (!isCopied) showAlert('Could not copy to the clipboard');
}

const { spacing4, spacing8, spacing12, lineHeight20 } = styleConsts;

const styles = StyleSheet.create({
  facts: { gap: spacing8, padding: spacing12 },
  value: { minHeight: lineHeight20 + 2 * spacing4, padding: spacing4, backgroundColor: Colors.white },
  unseen: { height: 0, padding: 0 },
  copy: { margin: spacing12 },
});

import { StyleSheet } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { NativeModal } from '@/design-system/modals/NativeModal';
import { Screen } from '@/design-system/screens/Screen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { SampleList } from './sampleList';
import { halfHeight } from './sheetSnapPoints';
import { TrialSheet } from './TrialSheet';

export function ModalWithSheet({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  return (
    <NativeModal visible={isVisible} onRequestClose={onClose} animationType="slide" accessibilityLabel="Modal">
      <Screen useSafeInset>
        <Text variant="heading3" align="center" style={styles.title}>
          Modal
        </Text>
        <TextButton variant="secondary" text="close" onPress={onClose} style={styles.close} />
        <TrialSheet index={halfHeight} backgroundStyle={styles.green}>
          <SampleList />
        </TrialSheet>
      </Screen>
    </NativeModal>
  );
}

const styles = StyleSheet.create({
  title: { margin: styleConsts.spacing16 },
  close: { alignSelf: 'center' },
  green: { backgroundColor: Colors.successGreen },
});

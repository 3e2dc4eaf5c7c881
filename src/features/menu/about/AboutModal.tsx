/*
 * Puts its children on a scrolling white sheet below a close button. It keeps no open state:
 * visible is fixed, so the parent opens and closes it by mounting and unmounting it. The close
 * button and the modal's own close request both end in onCancel.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { NativeModal } from '@/design-system/modals/NativeModal';
import { Pressable } from '@/design-system/pressable/Pressable';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';

/**
 * The title is not drawn; it only names the modal for screen readers.
 */
export function AboutModal({ title, onCancel, children }: PropsWithChildren<{ title: string; onCancel: () => void }>) {
  return (
    <NativeModal
      visible
      presentationStyle="pageSheet"
      animationType="slide"
      onRequestClose={onCancel}
      accessibilityLabel={title}
    >
      <ScrollView style={styles.sheet} contentContainerStyle={styles.page}>
        <Pressable testID="close-button" hitSlop={styleConsts.spacing12} onPress={onCancel} style={styles.close}>
          <Text variant="paragraphBold">{i18n.general.close}</Text>
        </Pressable>
        {children}
      </ScrollView>
    </NativeModal>
  );
}

/**
 * flexGrow on the page stretches short content to the height of the sheet, which gives growing
 * children spare room to share; longer content still scrolls.
 */
const styles = StyleSheet.create({
  sheet: { backgroundColor: Colors.white },
  page: { flexGrow: 1, padding: styleConsts.spacing24, paddingBottom: styleConsts.spacing48 },
  close: { alignSelf: 'flex-start' },
});

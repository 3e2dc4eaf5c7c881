import { ScrollView, StyleSheet, View } from 'react-native';
import { configuration } from '@/app/configuration/configuration';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Markdown } from '@/design-system/markdown/Markdown';
import { Modal } from '@/design-system/modals/Modal';
import { Pressable } from '@/design-system/pressable/Pressable';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { openOrTell } from '@/features/menu/public/openOrTell';
import { i18n } from '@/localisation/v2/i18n';
import { operatingSystem } from '@/platform/operating-system/operatingSystem';
import type { DashboardNotice } from './useNotice';

export function ServiceNotificationModal({ notice, onClose }: { notice: DashboardNotice; onClose: () => void }) {
  return (
    <Modal
      isVisible
      backdropColor={Colors.brandBlue}
      onBackdropPress={onClose}
      accessibilityLabel={notice.title}
      contentContainerStyle={styles.box}
      testID="service-notification-modal"
    >
      <View style={styles.header}>
        <Icons.warningTriangle fill={Colors.white} style={iconSizeStyles.large} />
        <Text variant="heading4" color={Colors.white} accessibilityRole="header" style={flexStyles.flex1}>
          {notice.title}
        </Text>
        <Pressable onPress={onClose} hitSlop={12} accessibilityLabel={i18n.general.close}>
          <Icons.cross fill={Colors.white} style={iconSizeStyles.normal} />
        </Pressable>
      </View>
      <ScrollView contentContainerStyle={styles.body}>
        <Markdown>{notice.content}</Markdown>
        {'maximumVersionNumber' in notice && <OpenStoreButton />}
      </ScrollView>
    </Modal>
  );
}

function OpenStoreButton() {
  const { appStore, playStore } = i18n.planner.modals.serviceNotification;
  const store =
    operatingSystem() === 'ios'
      ? { text: appStore, url: configuration.APP_STORE_URL }
      : { text: playStore, url: configuration.PLAY_STORE_URL };
  return (
    <TextButton variant="primary" text={store.text} onPress={() => openOrTell(store.url)} testID="open-app-store" />
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', borderRadius: styleConsts.borderRadius12, backgroundColor: Colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing16,
    padding: styleConsts.spacing16,
    backgroundColor: Colors.warningRed,
  },
  body: { gap: styleConsts.spacing16, padding: styleConsts.spacing16 },
});

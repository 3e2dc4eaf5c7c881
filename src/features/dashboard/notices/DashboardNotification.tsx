import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Pressable } from '@/design-system/pressable/Pressable';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { ServiceNotificationModal } from './ServiceNotificationModal';
import type { DashboardNotice } from './useNotice';
import { useNotice } from './useNotice';

/** The bar moves all that stands below it, so it neither comes nor goes while a finger is on the screen. */
export function DashboardNotification({ isTouched }: { isTouched: boolean }) {
  const latest = useNotice();
  const [notice, setNotice] = useState(latest);
  const [openedNotice, setOpenedNotice] = useState<DashboardNotice>();
  if (notice !== latest && !isTouched) setNotice(latest);

  return (
    <>
      {notice && (
        <Pressable onPress={() => setOpenedNotice(notice)} style={styles.bar} testID={`notification-${notice.title}`}>
          <Icons.warningTriangle fill={Colors.white} style={iconSizeStyles.large} />
          <Text variant="paragraphBold" color={Colors.white} style={flexStyles.flex1}>
            {notice.title}
          </Text>
          <Icons.chevronRight fill={Colors.white} style={iconSizeStyles.small} />
        </Pressable>
      )}
      {openedNotice && <ServiceNotificationModal notice={openedNotice} onClose={() => setOpenedNotice(undefined)} />}
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing12,
    paddingHorizontal: styleConsts.spacing16,
    paddingVertical: styleConsts.spacing12,
    backgroundColor: Colors.warningRed,
  },
});

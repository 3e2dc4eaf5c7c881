import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Pressable } from '@/design-system/pressable/Pressable';
import { Text } from '@/design-system/typography/Text';
import { OvChipBalanceModal } from '@/features/dashboard/public/balance/OvChipBalanceModal';
import { i18n } from '@/localisation/v2/i18n';

export function LinkToOvBalance() {
  const [showsBalance, setShowsBalance] = useState(false);
  const { checkBalance } = i18n.planner.journey.fares.ovChipBalance;
  return (
    <>
      <Pressable
        onPress={() => setShowsBalance(true)}
        accessibilityLabel={checkBalance}
        style={styles.link}
        testID="ov-balance-link"
      >
        <Text variant="link">{checkBalance}</Text>
      </Pressable>
      {showsBalance && <OvChipBalanceModal onClose={() => setShowsBalance(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44 },
});

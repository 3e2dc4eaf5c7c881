import { StyleSheet } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import type { LumoraMessageProps } from '@/design-system/cards/LumoraMessage';
import { styleConsts } from '@/design-system/style/styleConsts';

interface Props extends Pick<LumoraMessageProps, 'type' | 'message' | 'secondaryMessage' | 'testID'> {
  button: { text: string; onPress: () => void; testID?: string };
}

/** Why a widget has nothing to show, and the way to change that. */
export function WidgetMessage({ button, ...message }: Props) {
  return (
    <LumoraCard {...message}>
      <TextButton {...button} variant="primary" size="small" style={styles.button} />
    </LumoraCard>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', marginTop: styleConsts.spacing12 },
});

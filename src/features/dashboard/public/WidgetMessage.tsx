import { LumoraButton } from '@/design-system/cards/LumoraButton';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import type { LumoraMessageProps } from '@/design-system/cards/LumoraMessage';

interface Props extends Pick<LumoraMessageProps, 'type' | 'message' | 'secondaryMessage' | 'testID'> {
  button: { text: string; onPress: () => void; testID?: string };
}

/** Why a widget has nothing to show, and the way to change that. */
export function WidgetMessage({ button, ...message }: Props) {
  return (
    <LumoraCard {...message}>
      <LumoraButton {...button} variant="primary" />
    </LumoraCard>
  );
}

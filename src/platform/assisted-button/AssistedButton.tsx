import type { ViewProps } from 'react-native';
import { View } from 'react-native';

interface AssistedButtonProps extends Pick<ViewProps, 'style' | 'children' | 'testID'> {
  accessibilityLabel: string;
  onActivate(): void;
}

/** A button for a screen reader or a keyboard alone. To finger and mouse it is a plain view, to make a gesture on. */
export function AssistedButton({ onActivate, ...view }: AssistedButtonProps) {
  return (
    <View
      {...view}
      accessible
      accessibilityRole="button"
      // A double tap comes as the first on iOS, and as the action on Android.
      onAccessibilityTap={onActivate}
      accessibilityActions={[{ name: 'activate' }]}
      onAccessibilityAction={onActivate}
    />
  );
}

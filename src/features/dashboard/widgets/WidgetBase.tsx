/*
 * Gives dashboard widgets a common frame: a heading row with the title and, if the caller passes a
 * handler, a pencil button, with the widget's own content below.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Pressable } from '@/design-system/pressable/Pressable';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';

interface Props extends PropsWithChildren {
  /** The title. */
  widgetName: string;
  /**
   * Leaving this out removes the pencil button altogether, so that a widget without settings shows
   * only its title.
   */
  onSettingsPress?: () => void;
}

/**
 * The button's accessibility label ends with the widget's title, because the same pencil can
 * appear on several widgets and a screen reader has to tell them apart.
 */
export function WidgetBase({ widgetName, onSettingsPress, children }: Props) {
  return (
    <View style={flexStyles.gap8}>
      <View style={[flexStyles.row, flexStyles.alignCenter, flexStyles.gap12]}>
        <Text variant="heading4" accessibilityRole="header" style={flexStyles.flex1}>
          {widgetName}
        </Text>
        {onSettingsPress && (
          <Pressable
            onPress={() => onSettingsPress()}
            hitSlop={12}
            accessibilityLabel={`${i18n.planner.widgets.goToWidgetSettings.accessibilityLabel}, ${widgetName}`}
            testID="open-widget-settings"
          >
            <Icons.pencil fill={Colors.squidInk} style={iconSizeStyles.large} />
          </Pressable>
        )}
      </View>
      {children}
    </View>
  );
}

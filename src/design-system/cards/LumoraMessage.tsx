import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../colors/Colors';
import { LumoraOops } from '../pictures/LumoraOops';
import { LumoraTip } from '../pictures/LumoraTip';
import { styleConsts } from '../style/styleConsts';
import { Announcement } from '../typography/Announcement';
import { Text } from '../typography/Text';

export interface LumoraMessageProps {
  /** "tip" for advice; errors and empty states use "oeps". */
  type: string;
  message: string;
  secondaryMessage?: string;
  /** Puts the mascot beside the text instead of above it. */
  isHorizontalMode?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

export function LumoraMessage({
  type,
  message,
  secondaryMessage,
  isHorizontalMode = false,
  style,
  testID,
  children,
}: LumoraMessageProps) {
  const isTip = type === 'tip';
  const Picture = isTip ? LumoraTip : LumoraOops;
  const Message = isTip ? Text : Announcement;
  const layout = isHorizontalMode ? horizontal : vertical;
  return (
    <View style={style} testID={testID ?? `${type}-lumora`}>
      <View style={layout.block}>
        <Picture fill={Colors.transparent} style={layout.picture} />
        <View style={layout.texts}>
          <Message variant="paragraphBold" align="center">
            {message}
          </Message>
          {secondaryMessage ? (
            <Message variant="label" align="center">
              {secondaryMessage}
            </Message>
          ) : null}
        </View>
      </View>
      {children}
    </View>
  );
}

const vertical = StyleSheet.create({
  block: { alignItems: 'center' },
  picture: { width: 160, height: 105, marginBottom: styleConsts.spacing8 },
  texts: { paddingHorizontal: styleConsts.spacing8 },
});

const horizontal = StyleSheet.create({
  block: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: 140, height: 90, flexShrink: 1 },
  // At least so wide that large text keeps its longer words whole; the picture gives way.
  texts: { flex: 1, minWidth: '60%', paddingHorizontal: styleConsts.spacing4 },
});

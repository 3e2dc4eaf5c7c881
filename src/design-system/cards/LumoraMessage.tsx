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
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

export function LumoraMessage({ type, message, secondaryMessage, style, testID, children }: LumoraMessageProps) {
  const isTip = type === 'tip';
  const Picture = isTip ? LumoraTip : LumoraOops;
  const Message = isTip ? Text : Announcement;
  return (
    <View style={style} testID={testID ?? `${type}-lumora`}>
      <View style={styles.block}>
        <Picture fill={Colors.transparent} style={styles.picture} />
        <View style={styles.texts}>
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

const styles = StyleSheet.create({
  block: { alignItems: 'center' },
  picture: { width: 160, height: 105, marginBottom: styleConsts.spacing8 },
  texts: { paddingHorizontal: styleConsts.spacing8 },
});

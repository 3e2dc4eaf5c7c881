import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Card } from '../cards/Card';
import { Colors } from '../colors/Colors';
import { Icons } from '../icons/Icons';
import { iconSizeStyles } from '../style/iconSizeStyles';
import { styleConsts } from '../style/styleConsts';
import { Text, type TextProps } from '../typography/Text';

interface InfoCardProps {
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
}

export function InfoCard({ style, contentStyle, testID = 'info-card', children }: InfoCardProps) {
  return (
    <Card backgroundColor={Colors.heavenBlue} style={[styles.card, style]} testID={testID}>
      <Icons.informationCircle fill={Colors.squidInk} style={iconSizeStyles.large} />
      <View style={[styles.content, contentStyle]} testID="info-card-content">
        {children}
      </View>
    </Card>
  );
}

interface InfoTextCardProps extends Omit<InfoCardProps, 'children'> {
  text: string;
  textProps?: TextProps;
}

export function InfoTextCard({ text, textProps, ...cardProps }: InfoTextCardProps) {
  return (
    <InfoCard {...cardProps}>
      <Text variant="labelBold" style={styles.content} {...textProps}>
        {text}
      </Text>
    </InfoCard>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing12,
    borderRadius: styleConsts.borderRadius8,
  },
  content: { flexShrink: 1 },
});

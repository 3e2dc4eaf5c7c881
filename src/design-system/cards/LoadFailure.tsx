import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { i18n as i18nV1 } from '@/localisation/v1/i18n';
import { i18n } from '@/localisation/v2/i18n';
import { TextButton } from '../buttons/TextButton';
import { flexStyles } from '../style/flexStyles';
import { styleConsts } from '../style/styleConsts';
import { Announcement } from '../typography/Announcement';
import { Card } from './Card';
import { LumoraCard } from './LumoraCard';
import type { LumoraMessageProps } from './LumoraMessage';

interface Props extends Partial<Pick<LumoraMessageProps, 'message' | 'secondaryMessage' | 'testID'>> {
  onRetry: () => unknown;
  /** One line, for a page on which several things can fail at once. */
  isSmall?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Something couldn't be loaded. The button turns until the new attempt is done. */
export function LoadFailure(props: Props) {
  const { message = i18nV1.generic.error, secondaryMessage, onRetry, isSmall, style, testID = 'load-failure' } = props;
  const [isRetrying, setIsRetrying] = useState(false);

  async function retry() {
    setIsRetrying(true);
    await onRetry();
    setIsRetrying(false);
  }

  const button = (
    <TextButton
      variant="outline"
      size="small"
      text={i18n.general.retry}
      isLoading={isRetrying}
      onPress={retry}
      style={!isSmall && styles.below}
    />
  );
  if (!isSmall) {
    return (
      <LumoraCard type="oeps" {...{ message, secondaryMessage, style, testID }}>
        {button}
      </LumoraCard>
    );
  }
  return (
    <Card padding={styleConsts.spacing12} style={[styles.line, style]} testID={testID}>
      <Announcement variant="label" style={flexStyles.flex1}>
        {message}
      </Announcement>
      {button}
    </Card>
  );
}

const styles = StyleSheet.create({
  below: { alignSelf: 'center', marginTop: styleConsts.spacing12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing12 },
});

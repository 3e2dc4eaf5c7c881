/*
 * Shows one chosen quay in the sheet: a way back to the list, its score with the reasons, and a
 * place for feedback. It holds no state; the way back clears the shared choice, and the tab then
 * draws the list again.
 */
import { View } from 'react-native';
import { Card } from '@/design-system/cards/Card';
import { Pressable } from '@/design-system/pressable/Pressable';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import type { Quay } from '../public/stopwise/quays/Quay';
import { QuayAccessibilityFeedback } from '../public/stopwise/views/QuayAccessibilityFeedback';
import { QuayDetailView } from './QuayDetailView';

interface Props {
  activeQuay: Quay;
  quays: Quay[];
  /**
   * Typed to take only undefined: from here the choice can be cleared, but no other quay chosen.
   */
  setActiveQuayId(id: undefined): void;
}

export function QuayAccessibilityDetails({ activeQuay, quays, setActiveQuayId }: Props) {
  return (
    <View style={flexStyles.gap8} testID="quay-accessibility-details">
      <Pressable onPress={() => setActiveQuayId(undefined)}>
        <Card padding={styleConsts.spacing12}>
          <Text variant="link" align="center">
            {i18n.stopwise.backToQuays}
          </Text>
        </Card>
      </Pressable>
      <QuayDetailView quay={activeQuay} allQuays={quays} />
      <QuayAccessibilityFeedback quay={activeQuay} />
    </View>
  );
}

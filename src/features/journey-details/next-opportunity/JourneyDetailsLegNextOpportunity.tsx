/*
 * Draws a card in a leg's row that names a later way on to the journey's end. The outer component
 * decides whether the leg wants one and where the selected journey ends. The inner component is
 * mounted only when both are settled; it hands leg and destination to the planning hook and stays
 * empty until that finds a journey. The text and the press handler both come from the hook, so
 * what is read and what is opened belong to the same departure.
 */
import { StyleSheet, View } from 'react-native';
import type { LegCall } from '@/app/travel-information/journey';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Markdown } from '@/design-system/markdown/Markdown';
import type { MarkdownStyle } from '@/design-system/markdown/MarkdownStyle';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { LineSegment } from '@/design-system/route-line/segments';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { hasLargeText } from '@/design-system/typography/hasLargeText';
import { Text } from '@/design-system/typography/Text';
import { textVariantStyles } from '@/design-system/typography/textVariantStyles';
import { i18n } from '@/localisation/v2/i18n';
import { JourneyDetailsLegRowTemplate } from '../leg-rows/JourneyDetailsLegRowTemplate';
import type { LegProps } from '../legs/mapToLegProps';
import { useSelectedJourney } from '../selectedJourney';
import { useNextOpportunity } from './useNextOpportunity';

/**
 * Split in two because a hook may not follow an early return: the inner component, and the query
 * it starts, exist only for legs that show the card.
 */
export function JourneyDetailsLegNextOpportunity({ leg }: { leg: LegProps }) {
  // The last call of the last leg. Without a selected journey, a leg or a call this is undefined,
  // and the row is left out.
  const finalDestination = useSelectedJourney()?.legs.at(-1)?.calls.at(-1)?.location;
  if (!leg.showNextOpportunity || !finalDestination) return null;
  return <NextOpportunity leg={leg} finalDestination={finalDestination} />;
}

function NextOpportunity({ leg, finalDestination }: { leg: LegProps; finalDestination: LegCall['location'] }) {
  const next = useNextOpportunity(leg, finalDestination);
  if (!next) return null;

  const { cta, accessibilityLabel } = i18n.planner.journey.nextOpportunity;
  // The text holds markdown, so the asterisks are taken out for the screen reader: "the **08:14**"
  // is read as "the 08:14". With large text the words take a whole line, and the card's wrap puts
  // the call to action and the chevron below them.
  return (
    <JourneyDetailsLegRowTemplate
      routeIllustrationColumn={<LineSegment lineColor={leg.isCancelled ? Colors.warningRed : Colors.royalBlue} />}
      detailsColumn={
        <PressableWithOnPressedStyle
          onPress={next.onNextOpportunityPress}
          onPressedColor={Colors.deepOcean}
          accessibilityLabel={`${next.nextOpportunityText.replaceAll('**', '')} ${accessibilityLabel}`}
          style={styles.card}
          testID="next-opportunity"
        >
          <View style={hasLargeText() ? styles.wholeLine : flexStyles.flex1}>
            <Markdown markdownStyle={whiteLabel}>{next.nextOpportunityText}</Markdown>
          </View>
          <Text variant="labelBold" color={Colors.white}>
            {cta}
          </Text>
          <Icons.chevronRight fill={Colors.white} style={iconSizeStyles.small} />
        </PressableWithOnPressedStyle>
      }
    />
  );
}

/**
 * The markdown gets its look from this object and not from props as Text does, so the label
 * variant is spread in here and made white for the blue card.
 */
const whiteLabel: MarkdownStyle = { body: { ...textVariantStyles.label, color: Colors.white } };

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: styleConsts.spacing4,
    marginRight: styleConsts.spacing12,
    paddingVertical: styleConsts.spacing4,
    paddingHorizontal: styleConsts.spacing8,
    borderRadius: styleConsts.borderRadius8,
    backgroundColor: Colors.brandBlue,
  },
  wholeLine: { width: '100%' },
});

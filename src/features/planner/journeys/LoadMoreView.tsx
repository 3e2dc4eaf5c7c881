import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TravelInformationError } from '@/app/travel-information/travelInformationError';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Announcement } from '@/design-system/typography/Announcement';
import { i18n } from '@/localisation/v2/i18n';
import { isNetworkError } from '../public/planning/travelErrors';

type Direction = 'earlier' | 'later';

interface Props {
  direction: Direction;
  onLoadMore: () => void;
  loadMoreError?: TravelInformationError;
  isLoading: boolean;
  isDisabled: boolean;
  buttonRef?: Ref<View>;
}

export function LoadMoreView({ direction, onLoadMore, loadMoreError, isLoading, isDisabled, buttonRef }: Props) {
  const texts = i18n.planner.journeyList[`${direction}ResultsBtn`];
  return (
    // The error always stands between the button and the journeys.
    <View style={[styles.view, direction === 'later' && styles.reversed]}>
      <TextButton
        ref={buttonRef}
        size="small"
        variant="secondaryInverse"
        text={texts.text}
        iconRight={direction === 'earlier' ? Icons.chevronUp : Icons.chevronDown}
        accessibilityLabel={texts.allyLabel}
        disabled={isDisabled}
        isLoading={isLoading}
        onPress={onLoadMore}
        style={styles.button}
        testID={`load-more-${direction}-btn`}
      />
      {loadMoreError && (
        <View style={styles.error}>
          <Icons.warningTriangle fill={Colors.warningRed} />
          <Announcement variant="labelBold" color={Colors.warningRed} style={styles.errorText}>
            {errorText(direction, loadMoreError)}
          </Announcement>
        </View>
      )}
    </View>
  );
}

function errorText(direction: Direction, error: TravelInformationError): string {
  const { showMoreNetworkError, noEarlierResults, noLaterResults } = i18n.planner.journeyList;
  if (isNetworkError(error)) return showMoreNetworkError;
  return direction === 'earlier' ? noEarlierResults : noLaterResults;
}

const styles = StyleSheet.create({
  view: { gap: styleConsts.spacing8 },
  reversed: { flexDirection: 'column-reverse' },
  button: { alignSelf: 'center' },
  error: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing8 },
  errorText: { flexShrink: 1 },
});

/*
 * Runs the refresh of a journey from its menu row and keeps track of how it goes. While the
 * request is under way the row shows a spinner and takes no second press. A journey that cannot be
 * planned again gets a greyed row with the reason.
 */
import type { QueryObserverResult } from '@tanstack/react-query';
import { useState } from 'react';
import type { Journey } from '@/app/travel-information/journey';
import { FormError } from '@/design-system/form/FormError';
import { useIsMountedRef } from '@/design-system/hooks/useIsMountedRef';
import { Icons } from '@/design-system/icons/Icons';
import { i18n } from '@/localisation/v2/i18n';
import { journeyFailureText } from '../journeyFailureText';
import { isReplannableJourney } from '../legs/isReplannableJourney';
import { OptionPressable } from './OptionPressable';

interface Props {
  journey: Journey;
  onRefresh(): Promise<QueryObserverResult<Journey>>;
  onCloseMenu(): void;
}

/** The menu closes once the journey is fresh; what goes wrong stands in the row. */
export function RefreshOption({ journey, onRefresh, onCloseMenu }: Props) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [failure, setFailure] = useState<string>();
  // A ref rather than state, because refresh reads it after the await and needs the value of that
  // moment.
  const isMounted = useIsMountedRef();

  async function refresh() {
    // Clears the message of an earlier try, so that it does not stand beside the spinner.
    setFailure(undefined);
    setIsRefreshing(true);
    // The error is read from the result and not caught, since a query's refetch by default
    // resolves even when it fails.
    const { error } = await onRefresh();
    setIsRefreshing(false);
    if (error) setFailure(journeyFailureText(error));
    // The traveller may have closed the menu meanwhile, and opened it again.
    else if (isMounted.current) onCloseMenu();
  }

  return (
    <OptionPressable
      id="refresh"
      icon={Icons.refresh}
      onPress={refresh}
      isLoading={isRefreshing}
      whyNot={isReplannableJourney(journey) ? undefined : i18n.planner.journey.options.notReplannable}
    >
      {failure && <FormError>{failure}</FormError>}
    </OptionPressable>
  );
}

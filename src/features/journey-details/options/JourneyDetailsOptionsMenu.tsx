/*
 * Shows the menu of things to do with the selected journey, as a modal at the bottom of the
 * screen. Refresh and save receive the closing callback and decide for themselves when to use it;
 * sharing and the calendar close the menu here, once their dialog is done. Without a selected
 * journey nothing is drawn.
 */
import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Modal } from '@/design-system/modals/Modal';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import { addToCalendar } from '@/platform/calendar/addToCalendar';
import { useSelectedJourney } from '../selectedJourney';
import { shareJourney, toCalendarEvent } from './exportJourney';
import { OptionPressable } from './OptionPressable';
import { RefreshOption } from './RefreshOption';
import { SaveOption } from './SaveOption';

interface Props {
  onCloseMenu(): void;
  /**
   * Taken from RefreshOption, so that the two types cannot drift apart.
   */
  onRefresh: ComponentProps<typeof RefreshOption>['onRefresh'];
}

export function JourneyDetailsOptionsMenu({ onCloseMenu, onRefresh }: Props) {
  const journey = useSelectedJourney();
  if (!journey) return null;

  // Closes the menu however the dialog ends. The second handler also takes up a rejection, so a
  // failed dialog leaves no unhandled promise behind.
  const closeAfter = (dialog: Promise<void>) => dialog.then(onCloseMenu, onCloseMenu);
  const addJourneyToCalendar = () => {
    const event = toCalendarEvent(journey);
    // A journey that lacks its times gives no event; no dialog opens then, and the menu stays.
    if (event) void closeAfter(addToCalendar(event));
  };

  // The modal is visible for as long as it is mounted, so closing means that the parent stops
  // drawing it on onCloseMenu.
  return (
    <Modal
      isVisible
      backdropColor={Colors.brandBlue}
      onBackdropPress={onCloseMenu}
      style={styles.atBottom}
      contentContainerStyle={styles.menu}
      accessibilityLabel={i18n.planner.journey.detailsHeaderTitle}
      testID="JourneyDetailsOptionsMenu"
    >
      <ScrollView bounces={false} style={styles.panel}>
        <RefreshOption journey={journey} onRefresh={onRefresh} onCloseMenu={onCloseMenu} />
        <View style={styles.line} />
        <SaveOption journey={journey} onCloseMenu={onCloseMenu} />
        <View style={styles.line} />
        <OptionPressable id="share" icon={Icons.share} onPress={() => closeAfter(shareJourney(journey))} />
        <View style={styles.line} />
        <OptionPressable id="calendar" icon={Icons.calendar} onPress={addJourneyToCalendar} />
      </ScrollView>
      <TextButton variant="secondaryInverse" text={i18n.general.close} onPress={onCloseMenu} style={styles.close} />
    </Modal>
  );
}

/**
 * A scroll view grows by default; flexGrow 0 keeps the panel as high as its rows, with the close
 * button right below.
 */
const styles = StyleSheet.create({
  atBottom: { justifyContent: 'flex-end' },
  menu: { gap: styleConsts.spacing8 },
  panel: { flexGrow: 0, borderRadius: styleConsts.borderRadius12, backgroundColor: Colors.white },
  line: { height: 1, backgroundColor: Colors.heavenBlue },
  close: { borderRadius: styleConsts.borderRadius12 },
});

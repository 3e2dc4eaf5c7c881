/*
 * Draws the sheet on which each state of a big ticket is shown: a tab with the icon, an upper
 * half, the perforation and a lower half that scrolls. It knows nothing of tickets and only
 * divides the room between the contents that it is given.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { styleConsts } from '@/design-system/style/styleConsts';
import { deviceDimensions } from '@/platform/device/deviceDimensions';
import { CarouselTicketMiddlePart } from './CarouselTicketMiddlePart';

interface Props {
  icon: ReactNode;
  topContent: ReactNode;
  bottomContent: ReactNode;
  testID?: string;
}

/** The paper of a big ticket. With large letters the lower half scrolls; the barcode never gives way to them. */
export function BigTicketTemplate({ icon, topContent, bottomContent, testID }: Props) {
  // A short or narrow device has no room for the tab. The icon isn't drawn there, and the upper
  // half keeps its small padding.
  const hasTab = !deviceDimensions().isShortOrNarrowDevice;
  return (
    <View style={styles.ticket} testID={testID}>
      {hasTab && <View style={styles.tab}>{icon}</View>}
      <View style={[styles.top, hasTab && styles.belowTab]}>{topContent}</View>
      <CarouselTicketMiddlePart />
      <ScrollView
        style={styles.bottom}
        contentContainerStyle={styles.bottomContent}
        alwaysBounceVertical={false}
        tabIndex={0}
        testID="barcode-top"
      >
        {bottomContent}
      </ScrollView>
    </View>
  );
}

/**
 * Shared by the upper corners of the top and the lower corners of the bottom, so that the two
 * halves read as one sheet; at the perforation they stay square.
 */
const radius = styleConsts.borderRadius12;

/**
 * The tab is 75 high with a bottom margin of -40, so the upper half begins 35 below the tab's top.
 * The zIndex keeps the tab above that later sibling, and belowTab pushes the content clear of it.
 * In the lower half, flexGrow lets short content spread over the whole height, while longer
 * content can still scroll.
 */
const styles = StyleSheet.create({
  ticket: { flex: 1, marginHorizontal: styleConsts.spacing24, paddingTop: 10 },
  tab: {
    zIndex: 1,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 90,
    height: 75,
    marginBottom: -40,
    borderRadius: radius,
    backgroundColor: Colors.clearBlue,
  },
  top: {
    flexBasis: '45%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: styleConsts.spacing8,
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
    backgroundColor: Colors.white,
  },
  belowTab: { paddingTop: styleConsts.spacing48 },
  bottom: { flex: 1, borderBottomLeftRadius: radius, borderBottomRightRadius: radius, backgroundColor: Colors.white },
  bottomContent: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: styleConsts.spacing4,
    paddingHorizontal: styleConsts.spacing12,
    paddingBottom: styleConsts.spacing8,
  },
});

import { type PropsWithChildren, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Icons } from '@/design-system/icons/Icons';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v1/i18n';

const nearTheTop = 500;
/** In points a millisecond; down is positive. */
const speeds = { movingOn: 0.1, hurryingBack: -0.5 };

/** A scrolling area that offers the way to its top to whoever hurries back from far down. */
export function ScrollUpArea({ children }: PropsWithChildren) {
  const area = useRef<ScrollView>(null);
  const last = useRef({ offset: 0, time: 0 });
  const [offersWayUp, setOffersWayUp] = useState(false);

  // Only Android tells the speed, so it is worked out here.
  function followScroll({ nativeEvent, timeStamp }: NativeSyntheticEvent<NativeScrollEvent>) {
    const offset = nativeEvent.contentOffset.y;
    const speed = (offset - last.current.offset) / (timeStamp - last.current.time);
    last.current = { offset, time: timeStamp };
    if (offset < nearTheTop || speed > speeds.movingOn) setOffersWayUp(false);
    else if (speed < speeds.hurryingBack) setOffersWayUp(true);
  }

  return (
    <View style={flexStyles.flex1}>
      <ScrollView
        ref={area}
        onScroll={followScroll}
        scrollEventThrottle={16}
        // Would else take the first tap in the form of a modal that one of its children opens.
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        testID="my-bearers-scroll-view"
      >
        {children}
      </ScrollView>
      {offersWayUp && (
        <TextButton
          variant="secondary"
          size="small"
          text={i18n.screens.emv.myBearers.history.scrollUp}
          iconLeft={Icons.arrowUp}
          onPress={() => area.current?.scrollTo({ y: 0, animated: true })}
          style={styles.wayUp}
          testID="scroll-up-button"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 60 },
  wayUp: { position: 'absolute', top: styleConsts.spacing12, alignSelf: 'center' },
});

/*
 * Lets the traveller name a chosen place and give it a photo, below a map that shows where it is.
 * The name and the photo's address live here as state: the input and `AddImageButtons` write them,
 * and `SaveButton` gets them with the place's id and coordinate on each render. Once the tile is
 * saved the modal goes back.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import type { RootRoutes } from '@/app/navigation/routes';
import { Colors } from '@/design-system/colors/Colors';
import { TextInput } from '@/design-system/form/TextInput';
import { kmToLatitude, kmToLongitude } from '@/design-system/map/geo/LatLong';
import { Map } from '@/design-system/map/Map';
import { RouteCircleMarker } from '@/design-system/map/markers/RouteCircleMarker';
import { Screen } from '@/design-system/screens/Screen';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { placeId } from '@/features/planner/public/places/placeId';
import { i18n } from '@/localisation/v1/i18n';
import { AddImageButtons } from './AddImageButtons';
import { SaveButton } from './SaveButton';

type Props = NativeStackScreenProps<RootRoutes, 'addSwipePlannerLocationModal'>;

/**
 * Holds for both the name filled in beforehand and what is typed, so the field never starts out
 * above its own limit.
 */
const longestName = 60;

/** Makes a tile of a place of the traveller's own. */
export function AddSwipePlannerLocationModal({ route, navigation }: Props) {
  // The coordinate decides where the finished tile points to; the id from `placeId` goes into the
  // tile's key.
  const place = route.params.options.location.toJourneyAdviceLocation();
  const { displayName, coordinate } = place;
  const [name, setName] = useState(displayName.slice(0, longestName));
  // Undefined until a photo is picked, which is allowed to stay so: the tile is then made without
  // an image. Picking again replaces the address.
  const [imagePath, setImagePath] = useState<string>();
  const texts = i18n.screens.swipe.picker.ownTile;

  // The marker keeps the place's own `displayName` while the traveller edits the name. Taps in the
  // form are passed on with the keyboard open, so a button works at the first tap.
  return (
    <Screen testID="AddOwnLocationModal">
      <View style={flexStyles.flex1}>
        <Map
          fitToRegion={{ ...coordinate, latitudeDelta: kmToLatitude(1), longitudeDelta: kmToLongitude(1) }}
          minZoomLevel={1}
        >
          <RouteCircleMarker coordinate={coordinate} label={displayName} cluster={false} />
        </Map>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.form} contentContainerStyle={styles.fields}>
        <Text variant="paragraphBold">{texts.name.title}</Text>
        <TextInput
          textInputProps={{
            value: name,
            onChangeText: setName,
            maxLength: longestName,
            placeholder: texts.name.placeholder,
            testID: 'ownTileName',
          }}
        />
        <Text variant="paragraphBold" style={styles.photoTitle}>
          {texts.photo.titleOptional}
        </Text>
        <AddImageButtons setPickedImagePath={setImagePath} />
        {imagePath && (
          <Image
            source={{ uri: imagePath }}
            accessibilityLabel={texts.photo.title}
            style={styles.preview}
            testID="own-tile-image"
          />
        )}
        <SaveButton
          poiLocation={{ id: placeId(place), name, coordinate, imagePath }}
          onSaved={() => navigation.goBack()}
        />
      </ScrollView>
    </Screen>
  );
}

/**
 * With `flexGrow` at 0 the form is as high as its fields, up to 58%, and the map gets the rest.
 * When the preview appears the form grows at the map's cost, and beyond the limit it scrolls.
 */
const styles = StyleSheet.create({
  form: { flexGrow: 0, maxHeight: '58%', borderTopWidth: 1, borderTopColor: Colors.dolphinGrey },
  fields: { gap: styleConsts.spacing8, padding: styleConsts.spacing16, paddingBottom: styleConsts.screenBottomPadding },
  photoTitle: { marginTop: styleConsts.spacing8 },
  preview: { width: 100, height: 100, alignSelf: 'center', borderRadius: styleConsts.borderRadius8 },
});

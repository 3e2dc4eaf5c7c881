/*
 * Turns places into a column of pickable rows. Each place is mapped to a `PickerRow` for display,
 * but `onLocationPress` and `renderRightSide` get the original place. An empty list draws nothing.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { flexStyles } from '@/design-system/style/flexStyles';
import { placeId } from '../places/placeId';
import { getFavoriteTypeIcon } from './favoriteTypes';
import { PickerLocation } from './PickerLocation';
import { isFavoritePickerLocation, mapToPickerLocation } from './pickerRow';

export interface PickerListProps {
  onLocationPress: (location: JourneyAdviceLocation) => void;
  /**
   * Called for each place on each render; without it the rows have no right side.
   */
  renderRightSide?: (location: JourneyAdviceLocation) => ReactNode;
}

interface Props extends PickerListProps {
  locations: readonly JourneyAdviceLocation[];
}

/**
 * `placeId` also gives a key to places without an id, from their coordinate. Two entries with the
 * same one would clash as keys.
 */
export function PickerLocationsList({ locations, onLocationPress, renderRightSide }: Props) {
  if (locations.length === 0) return null;
  return (
    <View style={flexStyles.gap8}>
      {locations.map((location) => (
        <PickerLocation
          key={placeId(location)}
          location={mapToPickerLocation(location, iconOf(location))}
          onPress={() => onLocationPress(location)}
          rightSide={renderRightSide?.(location)}
        />
      ))}
    </View>
  );
}

/**
 * Undefined leaves the choice of icon to `mapToPickerLocation`. That goes for a place that isn't a
 * favourite and for a favourite type without an icon.
 */
function iconOf(location: JourneyAdviceLocation) {
  return isFavoritePickerLocation(location) ? getFavoriteTypeIcon(location.favoriteType) : undefined;
}

import { useState } from 'react';
import { Colors } from '@/design-system/colors/Colors';
import { TransportTypeIcons } from '@/design-system/icons/TransportTypeIcons';
import { Map } from '@/design-system/map/Map';
import { BubbleMarker } from '@/design-system/map/markers/BubbleMarker';
import { spreadPlaces } from './samplePlaces';

const types = ['Bus', 'Tram', 'Metro'] as const;
const places = spreadPlaces(500, 5);

/** As many stops as a large view of the city holds. */
export function ManyMarkersSample() {
  const [selected, setSelected] = useState<number>();
  return (
    <Map clusteringEnabled minZoomLevel={1} showWalkingCircles>
      {places.map((coordinate, i) => {
        const type = types[i % types.length]!;
        return (
          <BubbleMarker
            key={i}
            coordinate={coordinate}
            icon={TransportTypeIcons[type]}
            text={type}
            bubbleColor={i === selected ? Colors.royalBlue : Colors.squidInk}
            onPress={() => setSelected(i)}
            testID="stop-marker"
          />
        );
      })}
    </Map>
  );
}

import { useEffect, useState } from 'react';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { TransportTypeIcons } from '@/design-system/icons/TransportTypeIcons';
import { defaultRegion } from '@/design-system/map/geo/region';
import { Map } from '@/design-system/map/Map';
import { BubbleMarker } from '@/design-system/map/markers/BubbleMarker';
import { RouteCircleMarker } from '@/design-system/map/markers/RouteCircleMarker';
import { RouteCircleWithFlagMarker } from '@/design-system/map/markers/RouteCircleWithFlagMarker';
import { place } from './samplePlaces';

const { Bus, Ferry, Metro, Tram } = TransportTypeIcons;

export function MarkersSample() {
  const [pressed, setPressed] = useState('Bus');
  const colorOf = (text: string) => (text === pressed ? Colors.royalBlue : Colors.squidInk);
  return (
    <Map fitToRegion={defaultRegion}>
      <BubbleMarker coordinate={place(-0.35, 0.55)} icon={Metro} bubbleColor={Colors.squidInk} />
      {[0, 1, 2, 3].map((score) => (
        <BubbleMarker
          key={score}
          coordinate={place(-0.35 + score * 0.22, 0.36)}
          icon={Tram}
          bubbleColor={Colors.squidInk}
          accessibilityRatingValue={score as 0 | 1 | 2 | 3}
        />
      ))}
      {['Bus', 'Tram', 'Metro'].map((text, i) => (
        <BubbleMarker
          key={text}
          coordinate={place(-0.32 + i * 0.3, 0.12)}
          icon={{ Bus, Tram, Metro }[text]!}
          text={text}
          bubbleColor={colorOf(text)}
          onPress={() => setPressed(text)}
          testID={`stop-${text}`}
        />
      ))}
      <BubbleMarker
        coordinate={place(0.1, -0.1)}
        icon={Ferry}
        text="Havenplein"
        description="Perron B"
        bubbleColor={Colors.royalBlue}
        accessibilityRatingValue={2}
        zIndex={1}
      />
      <BubbleMarker
        coordinate={place(-0.3, -0.15)}
        icon={Icons.ovChipSymbol}
        bubbleColor={Colors.ovChipPink}
        text="Servicepunt"
      />
      <RouteCircleMarker coordinate={place(-0.3, -0.35)} label="Small" size="small" />
      <RouteCircleMarker coordinate={place(-0.15, -0.35)} label="Normal" color={Colors.warningRed} />
      <RouteCircleMarker coordinate={place(0, -0.35)} label="Large" size="large" color={Colors.squidInk} />
      <RouteCircleWithFlagMarker coordinate={place(0.15, -0.35)} label="End" size="large" color={Colors.squidInk} />
      <MovingMarker />
    </Map>
  );
}

/** Goes round the centre, 20 steps a second. */
function MovingMarker() {
  const [turn, setTurn] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setTurn((last) => last + 0.01), 50);
    return () => clearInterval(timer);
  }, []);
  return (
    <BubbleMarker
      coordinate={place(0.45 * Math.cos(turn), 0.45 * Math.sin(turn))}
      icon={Tram}
      bubbleColor={Colors.deepOcean}
      cluster={false}
      zIndex={2}
      testID="moving-marker"
    />
  );
}

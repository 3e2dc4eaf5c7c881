import { type Icon, type LatLngTuple, marker as leafletMarker, popup } from 'leaflet';
import { type KeyboardEvent, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { useIsClustered } from '../clusters/useIsClustered';
import { useLeafletMap } from './LeafletContext.web';
import type * as Phone from './SurfaceMarker';

export const SurfaceMarker: typeof Phone.SurfaceMarker = (props) => {
  const { coordinate, anchor, title, zIndex = 0, cluster = true, onPress, testID, children } = props;
  const map = useLeafletMap();
  const isClustered = useIsClustered(coordinate, cluster);
  const picture = useRef<HTMLDivElement>(null);
  const [{ marker, element }] = useState(() => createMarker([coordinate.latitude, coordinate.longitude]));

  useLayoutEffect(() => {
    marker.addTo(map);
    return () => void marker.remove();
  }, [map, marker]);

  useLayoutEffect(() => {
    marker.setLatLng([coordinate.latitude, coordinate.longitude]);
  }, [marker, coordinate.latitude, coordinate.longitude]);

  useLayoutEffect(() => {
    // Leaflet puts southern markers over northern ones, by at most some thousands.
    marker.setZIndexOffset(zIndex * 100_000);
  }, [marker, zIndex]);

  useLayoutEffect(() => {
    element.style.display = isClustered ? 'none' : '';
  }, [element, isClustered]);

  const press = () => {
    onPress?.();
    if (title) showTitle(title, picture.current!.offsetHeight * anchor.y);
  };
  const showTitle = (text: string, height: number) => {
    const content = document.createElement('span');
    content.textContent = text;
    popup({ closeButton: false, autoPan: false, offset: [0, 4 - height] })
      .setLatLng(marker.getLatLng())
      .setContent(content)
      .openOn(map);
  };
  useLayoutEffect(() => {
    marker.on('click', press);
    return () => void marker.off('click', press);
  });

  const isPressable = onPress !== undefined || !!title;
  const pressable = { role: 'button', tabIndex: 0, onKeyDown: onPressKey(press), 'aria-label': title };
  const position = {
    position: 'absolute',
    width: 'max-content',
    transform: `translate(${-100 * anchor.x}%, ${-100 * anchor.y}%)`,
    cursor: isPressable ? 'pointer' : 'inherit',
  } as const;
  return createPortal(
    <div ref={picture} data-testid={testID} style={position} {...(isPressable && pressable)}>
      {children}
    </div>,
    element,
  );
};

/** Leaflet moves an empty element about; the marker's picture hangs from it as an ordinary view. */
function createMarker(position: LatLngTuple) {
  const element = document.createElement('div');
  const icon = { options: {}, createIcon: () => element, createShadow: () => null };
  return { element, marker: leafletMarker(position, { icon: icon as unknown as Icon, keyboard: false }) };
}

function onPressKey(press: () => void) {
  return (event: KeyboardEvent) => {
    if (event.key !== 'Enter' && event.key !== ' ') return;
    event.preventDefault();
    press();
  };
}

import { latLng, popup } from 'leaflet';
import { type KeyboardEvent, type MouseEvent, useLayoutEffect, useRef } from 'react';
import { createPortal } from 'react-dom';
import { useIsClustered } from '../clusters/useIsClustered';
import { useLeafletSurface } from './LeafletContext.web';
import type * as Phone from './SurfaceMarker';

/** An ordinary view that the map moves about. */
export const SurfaceMarker: typeof Phone.SurfaceMarker = (props) => {
  const { coordinate, anchor, title, zIndex = 0, cluster = true, onPress, testID, children } = props;
  const { latitude, longitude } = coordinate;
  const { map, markers } = useLeafletSurface();
  const picture = useRef<HTMLDivElement>(null);
  const pressedAt = useRef({ x: 0, y: 0 });
  const isClustered = useIsClustered(coordinate, cluster);

  useLayoutEffect(() => {
    markers.place(picture.current!, latLng(latitude, longitude), { x: anchor.x, y: anchor.y }, zIndex);
  }, [markers, latitude, longitude, anchor.x, anchor.y, zIndex]);
  useLayoutEffect(() => {
    const element = picture.current!;
    return () => markers.remove(element);
  }, [markers]);

  const press = () => {
    onPress?.();
    if (!title) return;
    const content = document.createElement('span');
    content.textContent = title;
    popup({ closeButton: false, offset: [0, -picture.current!.offsetHeight * anchor.y] })
      .setLatLng([latitude, longitude])
      .setContent(content)
      .openOn(map);
  };

  const isPressable = onPress !== undefined || !!title;
  const name = props.accessibilityLabel ?? title;
  const pressable = {
    role: 'button',
    tabIndex: 0,
    'aria-label': name,
    onPointerDown: ({ clientX: x, clientY: y }: MouseEvent) => {
      pressedAt.current = { x, y };
    },
    onClick: ({ clientX, clientY }: MouseEvent) => {
      // Taking hold of a marker and dragging the map with it is no press.
      const { x, y } = pressedAt.current;
      if (Math.hypot(clientX - x, clientY - y) < 6) press();
    },
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      event.preventDefault();
      press();
    },
  };

  return createPortal(
    <div ref={picture} className="map-marker" hidden={isClustered}>
      <div
        data-testid={testID}
        style={{ opacity: props.opacity }}
        {...(isPressable ? pressable : name && { role: 'img', 'aria-label': name })}
      >
        {children}
      </div>
    </div>,
    markers.element,
  );
};

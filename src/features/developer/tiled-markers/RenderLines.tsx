import { useEffect } from 'react';
import type { Coordinate } from '@/app/travel-information/location';
import { Colors } from '@/design-system/colors/Colors';
import { Area } from '@/design-system/map/geo/Area';
import type { Region } from '@/design-system/map/geo/region';
import { MapPolyline } from '@/design-system/map/surface/MapPolyline';
import { QueryMarker } from './QueryMarker';
import { gridOf } from './tileGrid';

/** The tiles that cover the region, and the lines between them. */
export function RenderLines({ region }: { region: Region }) {
  const area = Area.fromRegion(region);
  const { rows, columns } = gridOf(area);
  useEffect(() => console.debug('Loading', rows.length * columns.length, 'tiles'), [rows, columns]);

  return (
    <>
      {rows.map(([, north]) => (
        <GridLine
          key={`h-${north}`}
          from={{ latitude: north / 100, longitude: area.west }}
          to={{ latitude: north / 100, longitude: area.east }}
        />
      ))}
      {rows.flatMap(([south, north]) =>
        columns.map(([west, east]) => (
          <QueryMarker
            key={`m-${south}-${west}`}
            coordinate={{ latitude: south / 100, longitude: west / 100 }}
            coordinate2={{ latitude: north / 100, longitude: east / 100 }}
          />
        )),
      )}
      {columns.map(([west]) => (
        <GridLine
          key={`w-${west}`}
          from={{ latitude: area.north, longitude: west / 100 }}
          to={{ latitude: area.south, longitude: west / 100 }}
        />
      ))}
    </>
  );
}

function GridLine({ from, to }: { from: Coordinate; to: Coordinate }) {
  return <MapPolyline coordinates={[from, to]} strokeColor={Colors.warningRed} strokeWidth={0.5} />;
}

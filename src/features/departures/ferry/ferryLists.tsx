import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { Spinner } from '@/design-system/spinner/Spinner';
import { i18n } from '@/localisation/v2/i18n';
import { useFerryLinesQuery, useFerryStopsQuery } from '../public/ferry/ferryQueries';
import type { FerryLine, FerryStop } from '../public/ferry/ferryStore';
import { FerryChoice } from './FerryChoice';

interface StopListProps {
  selectedStop: FerryStop | null;
  selectStop(stop: FerryStop): void;
}

export function FerryStopList({ selectedStop, selectStop }: StopListProps) {
  const stops = useFerryStopsQuery();
  if (stops.isPending) return <Spinner />;
  if (stops.isError) return <NothingFound />;
  return stops.data.map((stop) => (
    <FerryChoice
      key={stop.stopCode}
      text={stop.stopName}
      isChosen={stop.stopCode === selectedStop?.stopCode}
      onPress={() => selectStop(stop)}
      testID={`set-departure-point-${stop.stopName}`}
    />
  ));
}

interface LinesListProps {
  selectedLine: FerryLine | null;
  selectLine(line: FerryLine): void;
}

export function FerryLinesList({ selectedLine, selectLine }: LinesListProps) {
  const lines = useFerryLinesQuery();
  if (lines.isPending) return <Spinner />;
  if (lines.isError) return <NothingFound />;
  return lines.data.flatMap((line) =>
    line.directionsInformation.map(({ direction, departure, destination }) => {
      if (!direction) return null;
      const id = `set-ferry-line-${line.linePlanningNumber}-${direction}`;
      const isChosenLine = line.linePlanningNumber === selectedLine?.line.linePlanningNumber;
      return (
        <FerryChoice
          key={id}
          lineNumber={line.linePublicName}
          text={`${departure} - ${destination}`}
          isChosen={isChosenLine && direction === selectedLine.direction}
          onPress={() => selectLine({ line, direction })}
          testID={id}
        />
      );
    }),
  );
}

function NothingFound() {
  return <LumoraCard type="oeps" {...i18n.departures.searchedStopsError.noStopsFoundError} />;
}

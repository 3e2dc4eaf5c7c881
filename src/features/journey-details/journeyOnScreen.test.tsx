import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Linking } from 'react-native';
import { AppNavigator } from '@/app/navigation/AppNavigator';
import { ShopAppNavigator } from '@/app/navigation/tabs/ShopAppNavigator';
import type { Journey, JourneyLeg } from '@/app/travel-information/journey';
import { getJourneys } from '@/app/travel-information/travelInformation';
import { PlanJourneyLocation } from '@/features/planner/public/places/PlanJourneyLocation';
import { type PlannerContextValue, usePlanner } from '@/features/planner/public/planning/PlannerContext';
import { PlannerProvider } from '@/features/planner/public/planning/PlannerProvider';
import { drawView } from '@/testing/drawView';
import { JourneyDetailsFares } from './fares/JourneyDetailsFares';
import { JourneyDetailsLegs } from './leg-rows/JourneyDetailsLegs';
import { JourneyLegCarouselItem } from './leg-screen/JourneyLegCarouselItem';
import { at, coordinate, end, leg } from './legs/testLegs';

jest.mock('@/app/travel-information/travelInformation', () => ({
  ...jest.requireActual('@/app/travel-information/travelInformation'),
  getJourneys: jest.fn(),
}));

let planner: PlannerContextValue;

async function drawWithJourney(view: ReactElement, legs: JourneyLeg[], more?: Partial<Journey>) {
  await drawView(
    <PlannerProvider>
      <PlannerSpy />
      {view}
    </PlannerProvider>,
  );
  await act(async () => {
    planner.setLocationVia(new PlanJourneyLocation({ id: 'via', displayName: 'Markt', coordinate }));
    planner.setSelectedJourney({ journeyId: 'j', legs, ...more } as Journey);
  });
}

function PlannerSpy() {
  planner = usePlanner();
  return null;
}

beforeEach(() => void jest.useFakeTimers());
afterEach(() => jest.restoreAllMocks());

const tram = leg('Tram', end('Kade', '12:00'), end('Markt', '12:10'), { operatorName: 'VELUNO' });
const bus = leg('Bus', end('Markt', '12:20', { isVia: true }), end('Haven', '12:30'), {
  calls: [{ location: { id: 'haven', displayName: 'Haven', coordinate } }],
});

const walk = leg('Walk', end('Thuis', '11:50'), end('Kade', '11:58'));

test.each([
  ['11:55', 'Kade', 'via'],
  ['12:15', 'Markt', undefined],
])(
  'at %s the next opportunity plans from %s, by way of a via only if that still lies ahead',
  async (now, stop, viaId) => {
    jest.setSystemTime(Date.parse(at(now)));
    const later = { legs: [], departureDatetime: at('12:35') };
    jest.mocked(getJourneys).mockResolvedValue({ journeys: [later] } as never);
    const openPlanner = jest.spyOn(AppNavigator.prototype, 'navigateToPlanner').mockImplementation();
    await drawWithJourney(<JourneyDetailsLegs />, [walk, tram, bus]);

    fireEvent.press(await screen.findByLabelText(new RegExp(`from ${stop} departs at 12:35`)));
    expect(jest.mocked(getJourneys).mock.lastCall![0]).toMatchObject({ toId: 'haven', viaId: viaId ?? null });
    expect([planner.locationFrom?.displayName, planner.locationVia?.planId]).toEqual([stop, viaId]);
    expect(planner.timeOptions.dateTime.toDateTime().toFormat('HH:mm')).toBe('12:35');
    expect(openPlanner).toHaveBeenCalledTimes(1);
  },
);

test('a cancelled ride stays in the list without its platform; a cancelled action leaves it', async () => {
  const cancelled = { isCancelled: true };
  await drawWithJourney(<JourneyDetailsLegs />, [
    {
      ...leg('PublicBicycle', end('Kade', '11:50'), end('Kade', '11:52')),
      ...cancelled,
      specialLegAction: 'RentVehicle',
    },
    { ...tram, ...cancelled, departure: end('Kade', '12:00', { platform: 'A' }) },
    { ...bus, departure: end('Markt', '12:20', { platform: 'B', platformChange: 'C' }) },
  ]);
  expect(screen.getAllByTestId(/^leg-\d$/).map(({ props }) => props.testID)).toEqual(['leg-1', 'leg-2']);
  expect(screen.getAllByText('This leg has been canceled')).toHaveLength(1);
  expect(screen.getByText(/^Platform/)).toHaveTextContent('Platform C, changed');
});

test('the fares of a journey on our own lines lead to the shop', async () => {
  const openShop = jest.spyOn(ShopAppNavigator.prototype, 'navigateTo').mockImplementation();
  await drawWithJourney(<JourneyDetailsFares fareInfo={{ fullPriceEuroCents: 340, fareLegs: [] }} />, [walk, tram]);
  expect(screen.queryByTestId('details-collapsable')).toBeNull();
  fireEvent.press(screen.getByText('Buy ticket for this journey'));
  expect(openShop).toHaveBeenCalledTimes(1);

  screen.unmount();
  const fares = <JourneyDetailsFares fareInfo={{ fullPriceEuroCents: 340, fareLegs: [] }} />;
  await drawWithJourney(fares, [walk, tram], { isCancelledJourney: true });
  expect(screen.queryByText('Buy ticket for this journey')).toBeNull();
});

test('a journey that is one walk shows where and when it begins and ends', async () => {
  await drawWithJourney(<JourneyDetailsLegs />, [walk]);
  for (const text of ['Thuis', '11:50', 'Kade', '11:58']) expect(screen.getByText(text)).toBeVisible();
});

test.each([
  ['Walk', 'walking'],
  ['PublicMoped', 'bicycling'],
] as const)('the card of a %s leg opens directions for %s', async (type, mode) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const destination = end('Kade', '11:58', { coordinate: { latitude: 3, longitude: -4.75 } });
  await drawView(<JourneyLegCarouselItem leg={leg(type, end('Thuis', '11:50'), destination)} index={0} />);
  fireEvent.press(screen.getByText('Navigate'));
  expect(openURL).toHaveBeenLastCalledWith(
    expect.stringContaining(`/maps/dir/?api=1&origin=52.1%2C4.9&destination=3%2C-4.75&travelmode=${mode}`),
  );
});

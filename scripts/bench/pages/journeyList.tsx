import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { configureTravelInformation } from '@/app/start/steps/configureTravelInformation';
import type { Journey } from '@/app/travel-information/journey';
import { getJourneys } from '@/app/travel-information/travelInformation';
import { registerRootView } from '@/platform/root-view/registerRootView';

// The journeys that the gateway finds, each as a row with two times.

configureTravelInformation();

function PlainList() {
  const [journeys, setJourneys] = useState<Journey[]>([]);

  async function plan() {
    const datetime = new Date().toISOString();
    const places = { fromId: '@52.378,4.8997', toId: '@52.35,4.92' };
    setJourneys((await getJourneys({ requestType: 'Departure', datetime, ...places })).journeys);
  }

  return (
    <ScrollView>
      <Text role="button" onPress={plan} testID="plan-journey">
        Plan
      </Text>
      {journeys.map(({ journeyId, departureDatetime, arrivalDatetime }) => (
        <View key={journeyId} style={{ flexDirection: 'row', justifyContent: 'space-between', padding: 16 }}>
          <Text testID="departure-time">{departureDatetime}</Text>
          <Text>{arrivalDatetime}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

registerRootView('journeyList', PlainList);

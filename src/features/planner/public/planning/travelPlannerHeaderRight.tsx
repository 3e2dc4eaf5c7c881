import { StyleSheet } from 'react-native';
import { Logo9292 } from '@/design-system/pictures/Logo9292';

/** Names the partner that plans the journeys. */
export function travelPlannerHeaderRight() {
  return <Logo9292 style={styles.logo} />;
}

const styles = StyleSheet.create({
  logo: { width: 30, height: 30, marginRight: 10 },
});

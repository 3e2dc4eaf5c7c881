import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

/** Tells whether there is a connection, now and at each change. The result ends it. */
export function watchConnection(tell: (isConnected: boolean) => void): () => void {
  const tellOf = ({ isConnected = true }: NetworkState) => tell(isConnected);
  const subscription = addNetworkStateListener(tellOf);
  // Android tells of a gain or a loss only, not that the app has started without one.
  getNetworkStateAsync().then(tellOf, () => {});
  return () => subscription.remove();
}

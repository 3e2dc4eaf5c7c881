/** Refreshes a scroll view that is pulled down beyond its top; given to it as its `refreshControl`. */
export { RefreshControl } from 'react-native';

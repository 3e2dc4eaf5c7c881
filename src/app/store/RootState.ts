/**
 * The whole state. Every slice declares its member where it is made, so that this file needs to know none of them:
 *
 *     declare module '@/app/store/RootState' {
 *       interface RootState {
 *         settings: Persisted<SettingsState>;
 *       }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: the slices fill it
export interface RootState {}

// What the first screen does without: these come in right after it, in a browser as a file of their own.
export { InfoModal } from '@/design-system/modals/InfoModal';
export { JourneyDetailsScreen } from '@/features/journey-details/JourneyDetailsScreen';
export { PlannerScreen } from '@/features/planner/journeys/PlannerScreen';
export { LocationPickerModal } from '@/features/planner/pickers/LocationPickerModal';
export { TravelLocationPickerModal } from '@/features/planner/pickers/TravelLocationPickerModal';
export { LocationPromptModal } from '@/features/planner/prompt/LocationPromptModal';
export { DeparturesNavigator } from './DeparturesNavigator';
export { MapNavigator } from './MapNavigator';
export { MenuNavigator } from './MenuNavigator';
export { ShopNavigator } from './ShopNavigator';

/** The steps of the wizard that links a bank card. */
export type EMVOnboardingStep =
  | 'start'
  | 'traveled'
  | 'traveledPreviously'
  | 'enterCode'
  | 'notTraveled'
  | 'traveledToday'
  | 'findPayment'
  | 'findCode'
  | 'confirmTransactionDetails'
  | 'saveBearer'
  | 'success';

declare module '@/app/navigation/RouteRecords' {
  interface RouteRecords {
    EMVOnboardingStep: EMVOnboardingStep;
  }
}

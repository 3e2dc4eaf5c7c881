// Why a quay got a sub-score. The values are the keys of the texts that tell it.

export enum QuayHeightReason {
  HAS_QUAY_RAMP = 'hasQuayRamp',
  HAS_LIFT = 'hasLift',
  HAS_ACCESS_ROUTE = 'hasAccessRoute',
  /**
   * This reason and the three above it don't depend on the kerb and give the full score.
   */
  IS_STREET_LEVEL = 'isStreetLevel',
  UNKNOWN_KERB_HEIGHT = 'unknownKerbHeight',
  /**
   * Full score too: without a maximum, an unmeasured kerb is no obstacle.
   */
  UNKNOWN_KERB_HEIGHT_NO_MAX_HEIGHT = 'unknownKerbHeightNoMax',
  NO_MAX_HEIGHT = 'noMaxHeight',
  KERB_LOW_ENOUGH = 'kerbLowEnough',
  KERB_EQUAL_TO_PROFILE = 'kerbEqual',
  KERB_TOO_HIGH = 'kerbTooHigh',
}

export enum QuayWidthReason {
  UNKNOWN_NARROWEST_WIDTH = 'unknownWidth',
  /**
   * Also goes with a score of 2, when there is less than 5 cm to spare.
   */
  WIDE_ENOUGH = 'wideEnough',
  WIDTH_EQUAL_TO_PROFILE = 'widthEqual',
  TOO_NARROW = 'tooNarrow',
}

/**
 * Values may recur in other enums, since a text is looked up by category first and then by reason.
 */
export enum VehicleHeightReason {
  UNKNOWN_TRANSPORT_MODE = 'unknownTransportMode',
  UNKNOWN_KERB_HEIGHT = 'unknownKerbHeight',
  UNKNOWN_KERB_HEIGHT_NO_MAX_HEIGHT = 'unknownKerbHeightNoMax',
  NO_MAX_HEIGHT = 'noMaxHeight',
  STEP_LOW_ENOUGH = 'stepLowEnough',
  STEP_EQUAL_TO_PROFILE = 'stepEqual',
  STEP_TOO_HIGH = 'stepTooHigh',
}

export enum RampWidthReason {
  UNKNOWN_BOARDING_POSITION_WIDTH = 'unknownWidth',
  WIDTH_WIDE_ENOUGH = 'wideEnough',
  /**
   * Scores 2, unlike an equal height, which scores 3.
   */
  WIDTH_EQUAL_TO_REQUIRED = 'widthEqual',
  WIDTH_LESS_THAN_REQUIRED = 'tooNarrow',
}

export enum RampHeightReason {
  UNDEFINED_MOBILITY_AID = 'undefinedMobilityAid',
  UNKNOWN_TRANSPORT_MODE = 'unknownTransportMode',
  UNKNOWN_KERB_HEIGHT = 'unknownKerbHeight',
  STEP_LOW_ENOUGH = 'stepLowEnough',
  STEP_EQUAL = 'stepEqual',
  STEP_TOO_HIGH = 'stepTooHigh',
}

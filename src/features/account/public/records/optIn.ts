/** A kind of information that the customer may ask to be sent. */
export interface OptInDTO {
  OptInId: string;
  OptInDescription: string;
  /** Set by the app, not by the back office. */
  Selected?: boolean;
}

export interface OptInsDTO {
  OptIns: OptInDTO[];
}

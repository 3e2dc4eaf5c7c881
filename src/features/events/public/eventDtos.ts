/**
 * Describes the fields of event entries as the CMS sends them, before the mappers check and
 * convert them. A link holds just an id, to be looked up among the included entries or assets.
 * Dates are still unchecked ISO texts.
 */
export interface CmsLink {
  sys: { id: string };
}

export interface LocationsEventPageDto {
  title: string;
  developerModeOnly?: boolean;
  titleOnBanner?: boolean;
  logo?: CmsLink;
  /** The text of the banner. */
  description?: string;
  descriptionOnEventPage?: string;
  backgroundColor?: string;
  searchHeader?: string;
  searchPlaceholder?: string;
  backgroundImage?: CmsLink;
  callToActionTitle?: string;
  callToActionBackgroundColor?: string;
  startDate?: string;
  endDate?: string;
}

/** An editor's draft may lack any field. */
export interface EventLocationDto {
  locationsEventPage?: CmsLink;
  title?: string;
  image?: CmsLink;
  location?: { lat: number; lon: number };
  locationName?: string;
  filters?: CmsLink[];
  startDateTime?: string;
  endDateTime?: string;
  /**
   * Repeats the item if it says daily, in capitals or not, and repeatUntil is set.
   */
  repeat?: string;
  repeatUntil?: string;
}

export interface EventFilterDto {
  name?: string;
}

export interface EventFilterCategoryDto {
  locationsEventPage?: CmsLink;
  title?: string;
  filters?: CmsLink[];
}

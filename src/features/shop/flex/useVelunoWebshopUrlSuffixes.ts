import { type StringResources, useStringResourceQuery } from '@/localisation/useStringResourceQuery';

const keys = {
  closing: 'semicolonSeparatedUrlSuffixListForClosingFlexWebview',
  closingWithError: 'semicolonSeparatedUrlSuffixListForClosingFlexWebviewWithError',
  openInBrowser: 'semicolonSeparatedUrlSuffixListForOpenWebviewLinkInBrowser',
};

/** The endings of the addresses at which the web shop has to leave the app's web view. */
export function useVelunoWebshopUrlSuffixes() {
  return useStringResourceQuery(Object.values(keys), { select: toLists });
}

function toLists(resources: StringResources) {
  const listOf = (key: string) => resources[key]?.split(';').filter(Boolean) ?? [];
  return {
    urlSuffixListForClosingWebview: listOf(keys.closing),
    urlSuffixListForClosingWebviewWithError: listOf(keys.closingWithError),
    urlSuffixListForOpenWebviewLinkInBrowser: listOf(keys.openInBrowser),
  };
}

/**
 * Dutch reading matter for someone who waits, kept as a record from a short name to an article.
 * The name doubles as the last step of the address, so it must be fit for a URL: pont is read at
 * /waiting/pont. waitingSite walks through the record, so a new entry gets its link and its route
 * without further code.
 */
interface Article {
  magazine: string;
  title: string;
  /**
   * Plain text: each string becomes a paragraph of its own, and markup in it would be escaped.
   */
  paragraphs: string[];
}

/** By the name in their address. The magazines are Dutch. */
export const articles: Record<string, Article> = {
  pont: {
    magazine: 'Kade & Kiel',
    title: 'Veertig keer per dag naar de overkant',
    paragraphs: [
      'Om kwart voor zes gooit de schipper de trossen los. De Linder ligt er dan nog bij als een spiegel, en de eerste fietsers staan al te wachten.',
      '‘Mensen denken dat het saai is,’ zegt ze, ‘maar het water is geen twee keer hetzelfde. En in die paar minuten heeft niemand haast.’',
    ],
  },
  soep: {
    magazine: 'De Pollepel',
    title: 'Soep die klaar is voor je jas droog is',
    paragraphs: [
      'Fruit een ui, doe er een blik tomaten, een hand rode linzen en een liter bouillon bij. Een kwartier later is het klaar.',
      'Het geheim zit in het laatste moment: een kneep citroen en meer peper dan je durft.',
    ],
  },
  mussen: {
    magazine: 'Stadsgroen',
    title: 'Waarom mussen van tramhaltes houden',
    paragraphs: [
      'Een afdak, een heg en elke tien minuten verse kruimels: voor een mus is een halte een hotel.',
      'Tel ze eens terwijl je wacht. Zie je er meer dan vijf, dan zit er vast een nest achter het bord met de vertrektijden.',
    ],
  },
};

/*
 * Shows the given purchases page by page and remembers the page in view by its id, not by its
 * index. The page ids are derived anew from the stored purchases, and the index is looked up from
 * the remembered id, so the pager stays in place when a group's one page gives way to several.
 */
import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/app/store/useAppSelector';
import { BigTicket } from '../big-ticket/BigTicket';
import { isActivatedTicket } from '../public/records/purchasePredicates';
import { barcodeSelectors } from '../public/store/barcodeSelectors';
import { useBrightnessBoost } from '../public/useBrightnessBoost';
import { carouselIdsOf, findPage } from './carouselIds';
import { TicketPager } from './TicketPager';
import { neighbourScale, parallaxOffset } from './ticketAnimation';

interface Props {
  purchaseIds: string[];
  /** Of the purchase to show first. */
  selectedId: string;
  onCancel: () => void;
}

/** The operator's tickets. A group that is activated here unfolds, on the spot, into a page for each traveller. */
export function VelunoTicketCarousel({ purchaseIds, selectedId, onCancel }: Props) {
  // The ids come as a new array from each run, so they are compared item by item to spare needless
  // renders.
  const ids = useAppSelector((state) => carouselIdsOf(purchaseIds, state.barcodes.purchases), shallowEqual);
  // May go out of date: with pages a, b and b in view, activating b gives a, t1, t2, and findPage
  // then answers 1, the page of t1.
  const [activeId, setActiveId] = useState(selectedId);
  const activeIndex = useAppSelector((state) => findPage(ids, activeId, state.barcodes.purchases));
  const inView = useAppSelector(barcodeSelectors.getPurchaseOrActivatedTicket(ids[activeIndex] ?? ''));
  useBrightnessBoost(inView !== undefined && isActivatedTicket(inView));

  return (
    <TicketPager
      data={ids}
      keyExtractor={(id) => id}
      renderItem={(id) => <BigTicket purchaseOrTicketId={id} testID={`carousel_ticket_${id}`} />}
      layout={{ type: 'parallax', scale: 1, adjacentScale: neighbourScale, offset: parallaxOffset }}
      activeIndex={activeIndex}
      setActiveIndex={(index) => setActiveId(ids[index] ?? selectedId)}
      onCancel={onCancel}
    />
  );
}

/*
 * Lets the traveller choose the period that filters the travel history. The choice is a draft that
 * stays in this sheet until it is applied, so closing the sheet drops it.
 */
import { useState } from 'react';
import { formatString } from '@/localisation/v1/formatString';
import { i18n } from '@/localisation/v1/i18n';
import type { Bearer } from '../public/bearers/Bearer';
import { getPhysicalBearerType } from '../public/bearers/bearerTypeWords';
import { FormHeader, FormPage } from '../sheet/form';
import { PageSheet } from '../sheet/PageSheet';
import { findPeriodFault, type Period } from './Period';
import { RangePicker } from './RangePicker';

interface Props {
  bearer: Bearer;
  initialPeriod: Period;
  onConfirm(period: Period): void;
  onClose(): void;
}

export function TravelHistoryFilterModal({ bearer, initialPeriod, onConfirm, onClose }: Props) {
  const [period, setPeriod] = useState(initialPeriod);
  // Without a second argument the limit is `Infinity`, so a filter may span years. Only a wrong
  // order or a start in the future disables the button.
  const fault = findPeriodFault(period);
  const texts = i18n.screens.emv.filterHistory;

  // Hands over the period before closing, so the parent has the new filter by the time it is told
  // to close the sheet.
  function apply() {
    onConfirm(period);
    onClose();
  }

  return (
    <PageSheet title={texts.modalHeader} goBack={onClose} onClose={onClose}>
      <FormPage
        button={{
          text: texts.applyFilters,
          onPress: apply,
          disabled: Boolean(fault),
          testID: 'apply-history-filters-button',
        }}
        testID="history-filter-modal"
      >
        <FormHeader title={texts.title}>
          {formatString(texts.description, { bearerType: getPhysicalBearerType(bearer.type) })}
        </FormHeader>
        <RangePicker period={period} onChange={setPeriod} fault={fault} />
      </FormPage>
    </PageSheet>
  );
}

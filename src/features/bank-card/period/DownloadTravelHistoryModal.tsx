/*
 * Shows a sheet in which the traveller picks a period and downloads the trips of one card as a
 * PDF. The chosen period lives here, is checked on each render, and goes to
 * `downloadTravelHistory` when the button is pressed. The mutation supplies the loading state and
 * the error card, and the sheet stays open after a successful download.
 */
import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { Log } from '@/app/log/Log';
import { useService } from '@/app/registry/useService';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { lumoraStyles } from '@/design-system/style/placeStyles';
import { formatString } from '@/localisation/v1/formatString';
import { i18n } from '@/localisation/v1/i18n';
import { EmvService } from '../public/back-office/EmvService';
import type { Bearer } from '../public/bearers/Bearer';
import { getPhysicalBearerType } from '../public/bearers/bearerTypeWords';
import { FormHeader, FormPage } from '../sheet/form';
import { PageSheet } from '../sheet/PageSheet';
import { downloadTravelHistory } from './downloadTravelHistory';
import { findPeriodFault, type Period } from './Period';
import { RangePicker } from './RangePicker';

/**
 * The limit is on the time between the two starts of day, so 1 May to 1 August, 31 + 30 + 31 = 92
 * days apart, is still allowed although 93 dates are covered.
 */
const mostDays = 92;

interface Props {
  bearer: Bearer;
  initialPeriod: Period;
  onClose(): void;
}

export function DownloadTravelHistoryModal({ bearer, initialPeriod, onClose }: Props) {
  const service = useService(EmvService);
  const [period, setPeriod] = useState(initialPeriod);
  // The mutation catches the failure, so `onError` only has to log it. The error card stays until
  // the next attempt, even when the period changes.
  const download = useMutation({
    mutationFn: () => downloadTravelHistory(service, bearer.xBot, period),
    onError: (error) => Log.warn('download error: {Error}', error),
  });
  const fault = findPeriodFault(period, mostDays);
  const { downloadHistory: texts, myBearers } = i18n.screens.emv;

  return (
    <PageSheet title={texts.modalHeader} goBack={onClose} onClose={onClose}>
      <FormPage
        button={{
          text: texts.download,
          onPress: () => download.mutate(),
          isLoading: download.isPending,
          disabled: Boolean(fault),
          testID: 'download-button',
        }}
      >
        <FormHeader title={texts.title}>
          {formatString(texts.description, { bearerType: getPhysicalBearerType(bearer.type) })}
        </FormHeader>
        <RangePicker period={period} onChange={setPeriod} fault={fault} />
        {download.isError && (
          <LumoraCard type="oeps" message={myBearers.history.generalError} style={lumoraStyles.cardWithMargin} />
        )}
      </FormPage>
    </PageSheet>
  );
}

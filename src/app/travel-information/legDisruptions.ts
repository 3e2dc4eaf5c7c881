import type { DisruptionLanguage, LegDisruption } from './disruption';

interface DisruptionAlertRequest {
  disruptions?: LegDisruption[] | null;
  operatorName: string;
  language: DisruptionLanguage;
  /** Stands in for a disruption without text. */
  emptyDisruptionMessage: string;
}

/** One text for each disruption of a leg, in the language asked for or else in the other one. */
export function GetDisruptionAlert(request: DisruptionAlertRequest): { message: string }[] {
  const { disruptions, language, emptyDisruptionMessage } = request;
  return (disruptions ?? []).map(({ texts }) => ({
    message: texts[language] || texts.nl || texts.en || emptyDisruptionMessage,
  }));
}

export function IsVelunoLeg(operatorName?: string | null): boolean {
  return operatorName === 'VELUNO';
}

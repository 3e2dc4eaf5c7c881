import { toPoint } from '../city/geography/plane';
import type { Line } from '../city/network/line';
import { theCity } from '../city/theCity';
import type { Office } from '../office';
import { type PdfTable, writePdf } from '../pdf/writePdf';
import { oneOf, record } from '../schema';
import type { PageLanguage } from '../web/sendPage';
import { CitySheet } from './CitySheet';

type Titles = Record<PageLanguage, string>;

const roomForNames = 1.1;
const headings = { nl: ['Lijn', 'Van', 'Naar'], en: ['Line', 'From', 'To'] };

const plans: Record<string, (language: PageLanguage) => Promise<Buffer>> = {
  tram: networkMap({ nl: 'Tramlijnen', en: 'Tram lines' }, ({ mode }) => mode === 'Tram'),
  metro: networkMap({ nl: 'Metrolijnen', en: 'Metro lines' }, ({ mode }) => mode === 'Metro'),
  night: networkMap({ nl: 'Nachtlijnen', en: 'Night lines' }, ({ isNight }) => isNight),
  centraal: stationMap('Lindervoort Centraal'),
  zoutwaag: stationMap('Zoutwaag'),
};

/** The PDF files that `cms/content/floor-plans.yaml` names, drawn from the invented city. */
export const floorPlanFiles: Office = (routes) => {
  routes.get<{ Params: { language: PageLanguage; plan: string } }>(
    '/floor-plans/:language/:plan.pdf',
    { schema: { params: record({ language: oneOf('nl', 'en'), plan: oneOf(...Object.keys(plans)) }) } },
    async ({ params }, reply) => reply.type('application/pdf').send(await plans[params.plan]!(params.language)),
  );
};

function networkMap(titles: Titles, belongs: (line: Line) => boolean) {
  return (language: PageLanguage) => {
    const lines = theCity().lines.filter(belongs);
    const stops = theCity().stops.filter((stop) => stop.lines.some(belongs));
    const busiestFirst = stops.sort((a, b) => b.lines.length - a.lines.length);
    const points = stops.map(({ coordinate }) => toPoint(coordinate));
    const reach = Math.max(...points.flatMap(({ x, y }) => [Math.abs(x), Math.abs(y)])) * roomForNames;
    const draw = (document: PDFKit.PDFDocument) => {
      const sheet = new CitySheet(document, { x: 0, y: 0 }, reach);
      for (const line of lines) sheet.drawLine(line);
      for (const { coordinate, name } of busiestFirst) sheet.drawStop(toPoint(coordinate), name);
      sheet.finish();
    };
    return writePdf(titles[language], [draw, tableOf(lines, language)]);
  };
}

function stationMap(name: string) {
  return (language: PageLanguage) => {
    const { coordinate, lines, quays } = theCity().stops.find((stop) => stop.name === name)!;
    const draw = (document: PDFKit.PDFDocument) => {
      const sheet = new CitySheet(document, toPoint(coordinate), 250);
      sheet.drawStreets();
      for (const line of lines) sheet.drawLine(line);
      for (const quay of quays) sheet.drawStop(toPoint(quay.coordinate), `${quay.mode} ${quay.platform ?? ''}`);
      sheet.finish();
    };
    return writePdf(name, [draw, tableOf(lines, language)]);
  };
}

function tableOf(lines: Line[], language: PageLanguage): PdfTable {
  return {
    columns: headings[language].map((heading) => ({ heading })),
    rows: lines.map(({ number, routes: [route] }) => [number, route!.departure, route!.destination]),
  };
}

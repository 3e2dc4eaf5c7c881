/*
 * Fetches the lines of one operator through the gateway and maps them to the app's own type. A
 * failed request, an error response in the body and a missing list all end in an Error that names
 * the operator.
 */
import { ApiGateway } from '@/app/gateway/ApiGateway';
import { Service } from '@/app/registry/Injector';
import { type Line, type LineDto, mapLineDtoToDomain } from './Line';

enum CoordinateType {
  WGS84 = 0,
  RD = 1,
}

export interface LinesResponse {
  lines?: LineDto[] | null;
  errorResponse?: { errorMessage: string };
}

@Service(ApiGateway)
export class TimeTableAPI {
  constructor(private readonly gateway: ApiGateway) {}

  /**
   * The parameter is spelled like the query field, because the shorthand below sends it under that
   * name.
   */
  async getAllLines(DataOwnerCode: string): Promise<Line[]> {
    const during = `while fetching all lines for operator ${DataOwnerCode}`;
    const query = { DataOwnerCode, Projection: CoordinateType.WGS84, Language: 'NL' };
    const response = await this.gateway
      .getJson<LinesResponse | null>('/timetable/Timetable/Lines', query)
      .catch((cause) => {
        throw new Error(`Error ${during}: ${cause}`, { cause });
      });

    // Comes before the check of the list, since a body can carry both: an empty list with an error
    // response has to fail.
    if (response?.errorResponse) throw new Error(`Error response ${during}: ${response.errorResponse.errorMessage}`);
    // Also catches a null body and a null list. An empty list passes and gives no lines.
    if (!Array.isArray(response?.lines)) throw new Error(`Error ${during}: no list of lines found in response`);
    return response.lines.map(mapLineDtoToDomain);
  }
}

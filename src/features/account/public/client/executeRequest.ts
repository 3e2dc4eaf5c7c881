import { isRefusal } from '@/app/gateway/isRefusal';
import { RequestError } from '@/app/gateway/RequestError';
import { MijnVelunoError } from './MijnVelunoError';
import { ActionResult, ResultCode } from './resultCodes';

/** What any answer of the back office may hold beside its content. */
interface StatusFields {
  ResultDescription?: string;
  Resultcode?: number;
  ActionResult?: string;
  Error?: string;
  ContractLoginStatus?: string;
  LoginStatus?: string;
  AttemptsLeft?: string;
}

/** The request's answer, or the kind of `MijnVelunoError` that its status or its body names. */
export async function executeRequest<Body>(request: Promise<Body>): Promise<Body> {
  const body = await request.catch((error) => {
    if (!(error instanceof RequestError)) throw MijnVelunoError.noAnswer;
    if (error.status === ResultCode.notAuthorized) throw MijnVelunoError.notAuthorized;
    assertIsLoggedIn(error.body);
    throw isRefusal(error) ? MijnVelunoError.unknown : MijnVelunoError.noAnswer;
  });
  assertIsLoggedIn(body);
  return body;
}

/** The back office also refuses with status 200. The first rule that applies decides. */
function assertIsLoggedIn(answer: unknown): void {
  if (!answer) return;
  if (typeof answer !== 'object') throw new Error('The answer of the account back office is not a record');

  const body: StatusFields = answer;
  if (body.ResultDescription === 'Success') return;
  if ('Resultcode' in body) throw MijnVelunoError.fromResultCode(body.Resultcode);
  if (body.ActionResult === ActionResult.failed) throw MijnVelunoError.fromActionResult(body.Error);
  if ('ContractLoginStatus' in body && body.ContractLoginStatus !== 'Valid') {
    throw MijnVelunoError.fromLoginStatus(body.ContractLoginStatus);
  }
  if (!('LoginStatus' in body) || body.LoginStatus === 'Valid') return;
  if (typeof body.AttemptsLeft === 'string') throw MijnVelunoError.fromAttemptsLeft(body.AttemptsLeft);
  throw MijnVelunoError.fromLoginStatus(body.LoginStatus);
}

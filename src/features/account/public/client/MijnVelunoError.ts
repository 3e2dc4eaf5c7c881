/*
 * Gives each way in which the back office can refuse a single shared error value, and finds that
 * value from what an answer holds. Four lookups serve four fields: the result code, the error
 * text, the login status and the number of attempts left. Each falls back to `unknown` when its
 * table has no entry. The tables compare strictly, so the type of a value counts as well as its
 * content.
 */
import { ErrorDescription, ResultCode } from './resultCodes';

/** Each kind is one value: `error === MijnVelunoError.notAuthorized`. */
export class MijnVelunoError extends Error {
  override name = 'MijnVelunoError';

  /** The back office has said no, and not why. */
  static readonly unknown = new MijnVelunoError('unknown');
  /** Nothing came back, or only that something has gone wrong there: the same may succeed a moment later. */
  static readonly noAnswer = new MijnVelunoError('noAnswer');
  static readonly accountAlreadyExists = new MijnVelunoError('accountAlreadyExists');
  /**
   * Stands for both a response with status 403 and a `Resultcode` of 403 in a body.
   */
  static readonly notAuthorized = new MijnVelunoError('notAuthorized');
  static readonly inputNotValid = new MijnVelunoError('inputNotValid');
  /**
   * Two result codes lead here, 2012 and 1012.
   */
  static readonly accountNotFound = new MijnVelunoError('accountNotFound');
  static readonly accountLocked = new MijnVelunoError('accountLocked');
  static readonly firstLogin = new MijnVelunoError('firstLogin');
  static readonly noProductsFound = new MijnVelunoError('noProductsFound');
  /**
   * Covers the account as well as its address; the two texts are not told apart.
   */
  static readonly failedSavingAccount = new MijnVelunoError('failedSavingAccount');
  static readonly login0AttemptsLeft = new MijnVelunoError('login0AttemptsLeft');
  static readonly login1AttemptsLeft = new MijnVelunoError('login1AttemptsLeft');
  static readonly login2AttemptsLeft = new MijnVelunoError('login2AttemptsLeft');
  static readonly alreadyEnteredOVChipCard = new MijnVelunoError('alreadyEnteredOVChipCard');
  static readonly invalidOVChipCard = new MijnVelunoError('invalidOVChipCard');
  static readonly ActiveProductsLinked = new MijnVelunoError('activeProductsLinked');

  /**
   * Code 1 means `accountAlreadyExists` here, so `executeRequest` must let an answer described as
   * "Success" through before asking: such an answer can carry a 1 too.
   */
  static fromResultCode(code: unknown): MijnVelunoError {
    return byResultCode.get(code) ?? MijnVelunoError.unknown;
  }

  static fromActionResult(description: unknown): MijnVelunoError {
    return byDescription.get(description) ?? MijnVelunoError.unknown;
  }

  static fromLoginStatus(status: unknown): MijnVelunoError {
    return byLoginStatus.get(status) ?? MijnVelunoError.unknown;
  }

  static fromAttemptsLeft(count: unknown): MijnVelunoError {
    return byAttemptsLeft.get(count) ?? MijnVelunoError.unknown;
  }
}

/**
 * The tables stand below the class because they read its static values while being built. The
 * methods above can still use them, as they look them up only when called.
 */
const byResultCode = new Map<unknown, MijnVelunoError>([
  [ResultCode.notAuthorized, MijnVelunoError.notAuthorized],
  [ResultCode.accountAlreadyExists, MijnVelunoError.accountAlreadyExists],
  [ResultCode.inputNotValid, MijnVelunoError.inputNotValid],
  [ResultCode.accountNotFound, MijnVelunoError.accountNotFound],
  [ResultCode.accountUnknown, MijnVelunoError.accountNotFound],
  [ResultCode.noProductsFound, MijnVelunoError.noProductsFound],
  [ResultCode.ActiveProductsLinked, MijnVelunoError.ActiveProductsLinked],
]);

const byDescription = new Map<unknown, MijnVelunoError>([
  [ErrorDescription.failedSavingAccount, MijnVelunoError.failedSavingAccount],
  [ErrorDescription.failedSavingAddress, MijnVelunoError.failedSavingAccount],
  [ErrorDescription.noValidOVChipCard, MijnVelunoError.invalidOVChipCard],
  [ErrorDescription.alreadyEntered, MijnVelunoError.alreadyEnteredOVChipCard],
]);

const byLoginStatus = new Map<unknown, MijnVelunoError>([
  ['Invalid', MijnVelunoError.inputNotValid],
  ['First', MijnVelunoError.firstLogin],
  ['Locked', MijnVelunoError.accountLocked],
]);

/**
 * The keys are texts, as the back office sends them: "2" is found, the number 2 is not, and "3"
 * gives `unknown`.
 */
const byAttemptsLeft = new Map<unknown, MijnVelunoError>([
  ['0', MijnVelunoError.login0AttemptsLeft],
  ['1', MijnVelunoError.login1AttemptsLeft],
  ['2', MijnVelunoError.login2AttemptsLeft],
]);

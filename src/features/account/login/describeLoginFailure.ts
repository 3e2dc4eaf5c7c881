/*
 * Turns whatever a login was rejected with into a text for the customer. The error is compared by
 * strict equality with the known MijnVelunoError values, so anything else, a plain Error included,
 * gets the default message.
 */
import { i18n } from '@/localisation/v2/i18n';
import { MijnVelunoError } from '../public/client/MijnVelunoError';

export function describeLoginFailure(error: unknown): string {
  const texts = i18n.mijnVeluno.login.loginFailedAlert;
  const { part1, part2, part2OfOne } = texts.loginAttemptsLeft;
  // A count of 1 ends in part2OfOne, while 0 and 2 end in part2.
  const attemptsLeft = (count: number) =>
    `${texts.invalidCredentialsMessage} ${part1} ${count} ${count === 1 ? part2OfOne : part2}`;

  switch (error) {
    case MijnVelunoError.accountLocked:
      return texts.accountLocked;
    case MijnVelunoError.login0AttemptsLeft:
      return attemptsLeft(0);
    case MijnVelunoError.login1AttemptsLeft:
      return attemptsLeft(1);
    case MijnVelunoError.login2AttemptsLeft:
      return attemptsLeft(2);
    case MijnVelunoError.accountNotFound:
      return texts.invalidCredentialsMessage;
    case MijnVelunoError.firstLogin:
      return texts.firstLogin;
    default:
      return texts.defaultMessage;
  }
}

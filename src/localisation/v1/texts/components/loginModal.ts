/*
 * Provides the texts of the login dialog: the two input fields, the buttons, the messages for a
 * failed login and a short pitch for people without an account. The failure messages share one
 * `title` and differ by cause, with `defaultMessage` worded generally enough for a cause that has
 * no text of its own. Nothing is inserted from outside values here, so each pair is a fixed
 * string.
 */
import { t } from '@/localisation/textPair';

/**
 * `logginAttemptsLeft` is split so that a number can stand between its halves: with 3 left,
 * `part1`, the number and `part2` read "You still have 3 attempts left". Neither half has a space
 * at the joint, so the code that joins them has to add both, and a translation must keep the
 * number in the middle. `invalidCredentialsMessage` speaks of the combination and does not say
 * which of the two values was wrong, whereas `noEmailAddressMessage` and `noPasswordMessage` each
 * name the field that was left empty.
 */
export const loginModal = {
  emailField: t('E-mailadres', 'E-mail address'),
  header: t('Inloggen', 'Log in'),
  loginButton: t('Inloggen', 'Log in'),
  loginFailedAlert: {
    accountLocked: t('Je account is tijdelijk geblokkeerd.', 'Your account is temporarily blocked.'),
    defaultMessage: t('Oeps, er ging iets mis. Probeer het opnieuw.', 'Oops, something went wrong. Try again.'),
    firstLogin: t(
      'Log in op de webshop om je nieuwe account te activeren',
      'Log in to the webshop to activate your new account',
    ),
    invalidCredentialsMessage: t(
      'De combinatie van het e-mailadres en het wachtwoord is niet bij ons bekend.',
      'The combination of the e-mail address and the password is not known to us.',
    ),
    logginAttemptsLeft: {
      part1: t('Je hebt nog', 'You still have'),
      part2: t('pogingen over', 'attempts left'),
    },
    noEmailAddressMessage: t('Geen e-mailadres opgegeven', 'No e-mail address given'),
    noPasswordMessage: t('Geen wachtwoord opgegeven', 'No password given'),
    title: t('Inloggen mislukt', 'Login failed'),
  },
  new: {
    bullet1: t('Beheer je Veluno-abonnementen', 'Manage your Veluno subscriptions'),
    bullet2: t('Bekijk je reishistorie en facturen', 'See your travel history and invoices'),
    bullet3: t('Pingel voor je favoriete lijnen', 'Alerts for your favorite lines'),
    createButton: t('Account aanmaken', 'Create an account'),
    header: t('Nieuw bij MijnVeluno?', 'New to MyVeluno?'),
  },
  passwordField: t('Wachtwoord', 'Password'),
  passwordForgotButton: t('Wachtwoord vergeten?', 'Forgot your password?'),
  subtitle: t('Met MijnVeluno regel je alles op één plek.', 'With MyVeluno you arrange everything in one place.'),
  title: t('Inloggen MijnVeluno', 'Login MyVeluno'),
};

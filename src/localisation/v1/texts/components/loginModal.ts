import { t } from '@/localisation/textPair';

export const loginModal = {
  emailField: t('Email field', 'Email field'),
  header: t('Header', 'Header'),
  loginButton: t('Login button', 'Login button'),
  loginFailedAlert: {
    accountLocked: t('Account locked', 'Account locked'),
    defaultMessage: t('Default message', 'Default message'),
    firstLogin: t('First login', 'First login'),
    invalidCredentialsMessage: t('Invalid credentials message', 'Invalid credentials message'),
    logginAttemptsLeft: {
      part1: t('Part1', 'Part1'),
      part2: t('Part2', 'Part2'),
    },
    noEmailAddressMessage: t('No email address message', 'No email address message'),
    noPasswordMessage: t('No password message', 'No password message'),
    title: t('Title', 'Title'),
  },
  new: {
    bullet1: t('Bullet1', 'Bullet1'),
    bullet2: t('Bullet2', 'Bullet2'),
    bullet3: t('Bullet3', 'Bullet3'),
    createButton: t('Create button', 'Create button'),
    header: t('Header', 'Header'),
  },
  passwordField: t('Password field', 'Password field'),
  passwordForgotButton: t('Password forgot button', 'Password forgot button'),
  subtitle: t('Subtitle', 'Subtitle'),
  title: t('Title', 'Title'),
};

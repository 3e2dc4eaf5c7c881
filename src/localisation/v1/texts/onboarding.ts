import { t } from '@/localisation/textPair';

export const onboarding = {
  buy: {
    tickets: {
      subtitle: t('Altijd het juiste ticket op zak.', 'Always the right ticket in your pocket.'),
      title: t('Koop je ticket', 'Buy your ticket'),
    },
  },
  optimal: {
    experience: {
      subtitle: t(
        'Beantwoord een paar vragen, dan zetten wij de app voor je klaar.',
        'Answer a few questions and we will set up the app for you.',
      ),
      title: t('Haal meer uit de Veluno-app', 'Get more out of the Veluno app'),
    },
  },
  pingel: {
    subtitle: t(
      'Je krijgt een melding zodra er iets misgaat op jouw route.',
      'We let you know as soon as something goes wrong on your route.',
    ),
    title: t('Blijf op de hoogte met Pingel', 'Stay up to date with Pingel'),
  },
  plan: {
    journey: {
      subtitle: t('Van deur tot deur, met actuele vertrektijden.', 'From door to door, with live departure times.'),
      title: t('Plan je reis', 'Plan your journey'),
    },
  },
  welcome: {
    subtitle: t('Je hele reis in één app.', 'Your whole journey in one app.'),
    title: t('Welkom bij de Veluno-app', 'Welcome to the Veluno app'),
  },
  wizard: {
    done: {
      title: {
        fixed: {
          route: {
            info1: t('Je vaste route staat op je startscherm.', 'Your regular route is on your home screen.'),
            info2: t('Zo zie je meteen wanneer je kunt vertrekken.', 'You see at a glance when you can leave.'),
          },
        },
        flex: {
          route: {
            info1: t(
              'Je halte staat op je startscherm, met de eerste vertrektijden.',
              'Your stop is on your home screen, with the next departures.',
            ),
            info2: t(
              'Ergens anders heen? Plan je reis met één tik.',
              'Going somewhere else? Plan your journey with one tap.',
            ),
          },
        },
        mday: {
          tourist: {
            info1: t(
              'Met een meerdaagse kaart reis je onbeperkt.',
              'A multi-day ticket lets you travel as much as you like.',
            ),
            info2: t(
              'Je slaapadres is opgeslagen, dus je vindt altijd de weg terug.',
              'We saved where you are staying, so you will always find your way back.',
            ),
            title: t('Veel plezier in de stad!', 'Enjoy the city!'),
          },
        },
        oneday: {
          tourist: {
            info1: t('Met een dagkaart reis je de hele dag onbeperkt.', 'A day ticket lets you travel all day.'),
            info2: t(
              'Bekijk de kaart om te zien wat er in de buurt is.',
              'Have a look at the map to see what is nearby.',
            ),
          },
        },
      },
      top: {
        title: t('Je bent er klaar voor!', 'You are all set!'),
      },
    },
    goal: {
      btn: {
        different: t('Ik ga steeds ergens anders heen', 'I go to different places'),
        holiday: t('Vakantie of een dagje uit', 'Holiday or a day out'),
        work: t('Naar werk of school', 'Going to work or school'),
      },
      title: t('Waarvoor gebruik je de app?', 'What will you use the app for?'),
    },
    main: {
      route: {
        from: {
          prompt: t('Van', 'From'),
        },
        title: t('Wat is je vaste route?', 'What is your regular route?'),
        to: {
          prompt: t('Naar', 'To'),
        },
      },
      stop: {
        prompt: t('Zoek een halte', 'Search for a stop'),
        title: t('Welke halte gebruik je het meest?', 'Which stop do you use most?'),
      },
    },
    name: {
      prompt: t('Je naam', 'Your name'),
      title: t('Hoe heet je?', 'What is your name?'),
    },
    time: {
      in: {
        city: {
          btn: {
            more: {
              days: t('Meer dagen', 'Several days'),
            },
            one: {
              day: t('Eén dag', 'One day'),
            },
          },
          title: t('Hoelang blijf je in de stad?', 'How long are you staying in the city?'),
        },
      },
    },
    way: {
      of: {
        travel: {
          city: {
            fixed: {
              route: t('Meestal dezelfde route', 'Mostly the same route'),
            },
            flex: {
              route: t('Steeds een andere route', 'Different routes'),
            },
            title: t('Hoe reis je door de stad?', 'How do you get around the city?'),
          },
          forens: {
            fixed: {
              route: t('Een vaste route', 'A regular route'),
            },
            flex: {
              route: t('Verschillende routes', 'Different routes'),
            },
            title: t('Hoe reis je meestal?', 'How do you usually travel?'),
          },
        },
      },
    },
    where: {
      overnight: {
        prompt: t('Hotel of adres', 'Hotel or address'),
        text: t('Dan plannen we je reis terug.', 'We will plan your way back.'),
        title: t('Waar slaap je?', 'Where are you staying?'),
      },
    },
  },
};

import { t } from '@/localisation/textPair';

export const onboarding = {
  buy: {
    tickets: {
      subtitle: t('Subtitle', 'Subtitle'),
      title: t('Title', 'Title'),
    },
  },
  optimal: {
    experience: {
      subtitle: t('Subtitle', 'Subtitle'),
      title: t('Title', 'Title'),
    },
  },
  pingel: {
    subtitle: t('Subtitle', 'Subtitle'),
    title: t('Title', 'Title'),
  },
  plan: {
    journey: {
      subtitle: t('Subtitle', 'Subtitle'),
      title: t('Title', 'Title'),
    },
  },
  welcome: {
    subtitle: t('Subtitle', 'Subtitle'),
    title: t('Title', 'Title'),
  },
  wizard: {
    done: {
      title: {
        fixed: {
          route: {
            info1: t('Info1', 'Info1'),
            info2: t('Info2', 'Info2'),
          },
        },
        flex: {
          route: {
            info1: t('Info1', 'Info1'),
            info2: t('Info2', 'Info2'),
          },
        },
        mday: {
          tourist: {
            info1: t('Info1', 'Info1'),
            info2: t('Info2', 'Info2'),
            title: t('Title', 'Title'),
          },
        },
        oneday: {
          tourist: {
            info1: t('Info1', 'Info1'),
            info2: t('Info2', 'Info2'),
          },
        },
      },
      top: {
        title: t('Title', 'Title'),
      },
    },
    goal: {
      btn: {
        different: t('Different', 'Different'),
        holiday: t('Holiday', 'Holiday'),
        work: t('Work', 'Work'),
      },
      title: t('Title', 'Title'),
    },
    main: {
      route: {
        from: {
          prompt: t('Prompt', 'Prompt'),
        },
        title: t('Title', 'Title'),
        to: {
          prompt: t('Prompt', 'Prompt'),
        },
      },
      stop: {
        prompt: t('Prompt', 'Prompt'),
        title: t('Title', 'Title'),
      },
    },
    name: {
      prompt: t('Prompt', 'Prompt'),
      title: t('Title', 'Title'),
    },
    time: {
      in: {
        city: {
          btn: {
            more: {
              days: t('Days', 'Days'),
            },
            one: {
              day: t('Day', 'Day'),
            },
          },
          title: t('Title', 'Title'),
        },
      },
    },
    way: {
      of: {
        travel: {
          city: {
            fixed: {
              route: t('Route', 'Route'),
            },
            flex: {
              route: t('Route', 'Route'),
            },
            title: t('Title', 'Title'),
          },
          forens: {
            fixed: {
              route: t('Route', 'Route'),
            },
            flex: {
              route: t('Route', 'Route'),
            },
            title: t('Title', 'Title'),
          },
        },
      },
    },
    where: {
      overnight: {
        prompt: t('Prompt', 'Prompt'),
        text: t('Text', 'Text'),
        title: t('Title', 'Title'),
      },
    },
  },
};

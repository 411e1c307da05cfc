import type { commonFr } from './common.fr';

export const commonEn: typeof commonFr = {
  alerts: {
    default: {
      title: 'Error ',
      buttons: {
        close: 'Close ',
        download: 'Download',
        next: 'Next ',
        retry: 'Try again',
      },
    },
    network_error: {
      title: 'Network error ',
      message: 'Network error, please check your internet connection ',
      button: 'try again',
    },
    payment: 'We are sorry, the payment authorisation has failed for the following reason: {{error}}',
    unknown_api_error: {
      message: 'An unknown error occurred as we were processing your request',
      message_with_detail: 'An unknown error occurred as we were processing your request: {{detail}}',
    },
    unknown_try_again: {
      message: 'An error occurred, please try again ',
    },
  },
  appointment: {
    another_date: 'Another date ',
    available_after: 'Available after **{{date}}**',
    available_from: 'Available from **{{date}}**',
    day: {
      add_a11y: 'Add another day',
      legends: {
        available_pros_with_name: 'Pros who are available on this day: {{names}}',
      },
    },
    first_prestation_on: 'First appointment on ',
    hour: {
      legends: {
        available_pros_with_name: 'Pros that are available at {{time}}: {{names}}',
        nearby_pros_with_name: 'Pros nearby at {{time}} : {{names}}',
      },
    },
    prestation_on: 'Appointment on ',
    prestation_on_modified: 'Next session on ',
    primary: {
      weekly: 'First appointment on {{first}}, then every {{day}}',
      biweekly: 'First appointment on {{first}}, then every other {{day}}',
      every_4_weeks: 'First appointment on {{first}}, then every four weeks on {{day}}',
      several: 'First appointment {{first}}, then {{recurrence}} times a week',
      with_duration: '{{date}} from {{startTime}} to {{endTime}}',
      with_duration_overflow: '{{date}} from {{startTime}} to {{endTime}} ({{nextDay}})',
    },
    primary_condensed: {
      weekly: '{{first}} (then every {{day}} at {{time}})',
      biweekly: '{{first}} (then every other {{day}} at {{time}})',
      every_4_weeks: '{{first}} (then every four weeks on {{day}} at {{time}})',
      several: '{{first}} (then {{recurrence}} times per week at {{time}})',
    },
    recurrence: {
      weekly: 'every {{day}} at {{time}}',
      biweekly: 'every other {{day}} at {{time}}',
      every_4_weeks: 'every fourth {{day}} at {{time}}',
      several: '{{recurrence}} times a week at {{time}}',
      then: '{{then}} {{formattedRecurrence}}',
    },
    recurrence_next: {
      weekly: 'Next session on {{first}}, then every {{day}}',
      biweekly: 'Next session on {{first}}, then every other {{day}}',
      every_4_weeks: 'Next session on {{first}}, then every fourth {{day}}',
      several: 'Next session on {{first}}, then {{recurrence}} times a week',
    },
    schedules: {
      errors: {
        starts_at: {
          required: 'The start time is compulsory ',
          invalid: 'The start time {{value}} is invalid ',
        },
        ends_at: {
          required: 'The end time is compulsory ',
          invalid: 'End time {{value}} is invalid ',
          too_late: 'The end time must be at 11.55pm at the latest. ',
        },
        range: {
          incorrect: 'The time from {{start}} to {{end}} is invalid ',
          overlap: 'The {{start}} to {{end}} time overlap each other',
          too_short: 'The time slot must last at least 1 hour',
        },
        round: 'Please round up to 5 minutes ',
      },
    },
    see_calendar: 'See calendar ',
    then: 'then',
    time_slot_selected: 'Number of selected time slots',
    today: 'Today',
    tomorrow: 'Tomorrow ',
  },
  base: {
    accept: 'Accept',
    add: 'Add ',
    and: 'and',
    at: 'to ',
    back: 'Back',
    book: 'Book ',
    cancel: 'Cancel',
    close: 'Close',
    confirm: 'Confirm',
    contact_us: 'Contact us',
    delete: 'Delete',
    got_it: 'Ok, got it!',
    hello: 'Hello',
    if_pronoun: {
      man: {
        one: 'if he',
        other: 'if they',
      },
      woman: {
        one: 'if she',
        other: 'if they',
      },
    },
    learn_more: 'Learn more',
    new: 'New',
    next: 'Next ',
    yes: 'Yes',
    no: 'No',
    one: {
      man: 'a',
      woman: 'a',
      dont_care: 'a',
    },
    or: 'or ',
    ordinal_suffixes: {
      one: 'st',
      two: 'nd',
      few: 'rd',
      other: 'th',
    },
    people: 'people',
    person: 'person',
    popular: 'Popular',
    privacy_policy: 'Privacy policy',
    pronoun: {
      her: 'her',
      him: 'him',
    },
    read_more: 'Read more',
    refuse: 'Turn down ',
    save: 'Save',
    skip: 'Skip',
    terms_of_service: 'Terms of service',
    validate: 'Confirm',
    verified: 'Verified',
  },
  basket: {
    childcare: {
      children: {
        '1': 'for a child',
        '2': 'for two children ',
        '3': 'for three children',
        '4': 'For four children or more ',
      },
      other_activity: '{{title}}: {{comment}}',
    },
  },
  childcare: {
    allowance: {
      level: {
        above: 'More than {{minimum}}',
        below: 'Less than {{maximum}}',
        between: 'From {{minimum}} to {{maximum}}',
        unknown: 'Other income ',
      },
    },
  },
  cleaning: {
    recurrence: {
      every_days: 'Every {{day}}',
      once_every_four_weeks: 'Every four weeks on {{day}}',
      once_every_two_weeks: 'Every other {{day}}',
      several: '{{recurrence}} times a week',
    },
  },
  components: {
    autocomplete_address: {
      errors: {
        address:
          'Unfortunately, we were unable to geolocate your address, please modify it. If your address is not recognized by our system, please enter any recognized address nearby and write the right address in the comment box. We are sorry for that.',
      },
    },
    criteria: {
      custom_criterion: {
        text: 'Other option:  {{comment}}',
      },
      with_car: {
        text: 'Has a car',
        modal: {
          title: 'Nanny with a vehicle',
          content:
            'Your nanny has their own car to drive your children to school or to their activities. Select this option if you need it.',
        },
      },
      with_cleaning: {
        text: 'Is also a housekeeper',
        modal: {
          title: 'For a gleaming home',
          content:
            "On top of looking after your children, your nanny takes care of the cleaning. Select this option if you'd like a hand around the house.",
        },
      },
      with_driving_license: {
        text: 'Has a driving licence',
        modal: {
          title: 'For driving',
          content:
            "Your nanny has a driving licence and can drive your children in the family car. Select this option if you're happy to hand over the keys.",
        },
      },
      with_homework: {
        text: 'Can help with homework',
        modal: {
          title: 'Can help with homework',
          content:
            'Your nanny helps your children with their homework after school. Select this option for calmer evenings.',
        },
      },
      with_proximity: {
        text: 'Is near you',
        modal: {
          title: 'Near you',
          content:
            "We'll look for a nanny who lives close to you. A shorter journey for them means better timekeeping for you!",
        },
      },
      with_reference: {
        text: 'With verified references',
        modal: {
          title: 'We have checked for you',
          content:
            "We check every nanny's references before introducing them to you, so you can leave your children with complete peace of mind.",
        },
      },
    },
    datetimepicker: {
      date_modal: 'Select the date ',
      time_modal: 'Select the time ',
    },
    loader: {
      loading: 'Loading... ',
    },
    messages: {
      action_menu: "Open action's menu",
      image_camera: 'Take a photo ',
      image_error:
        "Error occured while retrieving the picture, please check your phone's parameters to ensure that the app is authorised to take pictures. ",
      image_gallery: 'Choose a picture in the gallery ',
      list: 'Messages',
      message_placeholder: 'Message for %{recipient}?',
      modal_title: 'Send by message',
      picture: 'Photo in this message',
      send_picture: 'Send picture',
      sent: 'Message sent',
    },
    modal: {
      close: 'Close the dialogue box',
    },
    prestation_details: {
      add_button: 'Add to basket',
      included: 'Included',
      info_title: 'Info corner',
      remove_button: 'Remove from basket',
    },
    terms_of_service: {
      payment: {
        accept: 'By tapping the button below and booking, you accept our',
        cancel_24h: 'You can cancel your booking free of charge up to 24 hours before the session.',
        waive_withdrawal: 'and waive your right to withdraw.',
      },
      signup: {
        accept: "By creating an account, you accept Tolvik's",
        and: 'and',
      },
    },
    user_icon_circle: {
      button_label: 'Go to my account',
      profile_picture: 'Profile picture',
    },
    button: {
      loading: 'Loading...',
    },
  },
  durations: {
    hours_minutes: '{{hours}}h{{minutes}}',
    minutes: '{{minutes}}min',
    minutes_range: '{{from}} to {{to}}mins',
  },
  inputs: {
    address: {
      label: 'Address',
      errors: {
        invalid: 'The address is invalid',
        too_short: 'The address is invalid',
      },
      placeholder: 'e.g. 10 Downing St, London SW1A 2AB',
      suggestions: { one: '{{count}} suggested address', other: '{{count}} suggested addresses' },
    },
    address_details: {
      placeholder: 'Where to park? Lift? Entry code?',
    },
    birthday: {
      placeholder_optional: 'Date of birth (optional)',
    },
    children_count: {
      values: {
        '1': '1',
        '2': '2',
        '3': '3',
        '4': '4+ ',
      },
    },
    youngest_child_age: {
      values: {
        between_3_and_6: '3 to 6 years old ',
        less_than_3: '- 3 years',
        more_than_6: '+ 6 years old ',
      },
    },
    date: {
      errors: {
        required: 'The date is compulsory ',
      },
    },
    email: {
      errors: {
        invalid: 'Invalid email ',
      },
      placeholder: 'E-mail ',
    },
    start_time: {
      errors: {
        after_than_or_equal: 'The start time must be after {{value}}',
        before_than_or_equal: 'The start time must be before {{value}}',
        required: 'The start time is mandatory ',
        valid_time: 'The entered time is invalid ',
      },
    },
    end_time: {
      errors: {
        after_than_or_equal: 'The end time must be after {{value}}',
        before_than_or_equal: 'The end time must be before {{value}}',
        greater_than_or_equal: 'The childcare must last minimum {{value}}h ',
        required: 'The end time is mandatory ',
        valid_time: 'The time entered is invalid ',
      },
    },
    first_name: {
      errors: {
        too_short: 'Invalid first name ',
      },
      placeholder: 'First name ',
    },
    last_name: {
      errors: {
        too_short: 'The name is too short ',
      },
      placeholder: 'Last name',
    },
    password: {
      errors: {
        too_short: 'The password is too short ',
      },
      placeholder: 'Password ',
    },
    phone: {
      errors: {
        invalid: 'Invalid phone number ',
      },
      placeholder: 'Phone ',
    },
    placeholders: {
      no_medical_information: 'Be careful not to disclose medical information.',
    },
  },
  modals: {
    buttons: {
      close: 'Close ',
    },
  },
  oauth: {
    errors: {
      minimal_information:
        'Sorry, you refused to let {{provider}} share your email address with us. We need an email address in order to create your account, please change your {{provider}} settings, or sign up with your email address below.',
      not_connected: 'We were unable to log you in via your {{provider}} account.',
      process: 'Oops, something went wrong, please try again later',
      third_party_connection:
        'Sorry, we can’t connect you via {{provider}} as you don’t have an existing Tolvik account. You can create an account on the Tolvik website, or mobile app.',
    },
    providers: {
      apple: 'Apple',
      facebook: 'Facebook',
      google: 'Google',
    },
    signin: 'Connect with {{provider}}',
    signup: 'Sign up with {{provider}}',
  },
  prices: {
    before_and_after_tax: '{{totalPriceAfterTax}} ({{totalPrice}} before tax credit)',
    before_tax: 'before tax credit ',
    from_price: 'From {{price}}',
    from_price_without_price: 'From',
    per_hour: '{{price}}/h',
    per_month: '{{price}}/month',
    per_session: '{{price}}/session',
    per_week: '{{price}}/week',
    price_duration: '{{price}} / service of {{duration}}',
    tax_credit_50: '50% tax credit',
  },
  salutations: {
    man: 'Mr',
    woman: 'Ms/Mrs',
  },
  screens: {
    main_container: {
      back_title: 'Back',
      connect: 'Sign in',
      hello: 'Hello {{firstName}}!',
    },
    login: {
      title: 'Login ',
      titles: {
        main: 'Log in to book your session',
      },
      create_account_alt: 'Create an account',
      no_account_question: 'Not yet registered?',
    },
    forgotten_password: {
      title: 'Reset password',
    },
    signup: {
      login_link: 'Log in',
    },
    categories: {
      decrease: 'Remove {{title}}',
      increase: 'Add {{title}}',
    },
  },
  universes: {
    beauty: {
      title: 'beauty',
      man: 'beautician',
      man_plural: 'beauticians',
      man_with_article: 'a beautician',
      man_plural_with_article: 'beauticians',
      woman: 'beautician',
      woman_plural: 'beauticians',
      woman_with_article: 'a beautician',
      woman_plural_with_article: 'beauticians',
      dont_care: 'beautician',
      dont_care_plural: 'beauticians',
      dont_care_with_article: 'a beautician',
      dont_care_plural_with_article: 'beauticians',
    },
    childcare: {
      title: 'childcare',
      man: 'nanny',
      man_plural: 'nannies',
      man_with_article: 'a nanny',
      man_plural_with_article: 'nannies',
      woman: 'nanny',
      woman_plural: 'nannies',
      woman_with_article: 'a nanny',
      woman_plural_with_article: 'nannies',
      dont_care: 'nanny',
      dont_care_plural: 'nannies',
      dont_care_with_article: 'a nanny',
      dont_care_plural_with_article: 'nannies',
    },
    cleaning: {
      title: 'cleaning',
      man: 'cleaner',
      man_plural: 'cleaners',
      man_with_article: 'a cleaner',
      man_plural_with_article: 'cleaners',
      woman: 'cleaner',
      woman_plural: 'cleaners',
      woman_with_article: 'a cleaner',
      woman_plural_with_article: 'cleaners',
      dont_care: 'cleaner',
      dont_care_plural: 'cleaners',
      dont_care_with_article: 'a cleaner',
      dont_care_plural_with_article: 'cleaners',
    },
    haircut: {
      title: 'hairdressing',
      man: 'hairdresser',
      man_plural: 'hairdressers',
      man_with_article: 'a hairdresser',
      man_plural_with_article: 'hairdressers',
      woman: 'hairdresser',
      woman_plural: 'hairdressers',
      woman_with_article: 'a hairdresser',
      woman_plural_with_article: 'hairdressers',
      dont_care: 'hairdresser',
      dont_care_plural: 'hairdressers',
      dont_care_with_article: 'a hairdresser',
      dont_care_plural_with_article: 'hairdressers',
    },
    massage: {
      title: 'massage',
      man: 'massage therapist',
      man_plural: 'massage therapists',
      man_with_article: 'a massage therapist',
      man_plural_with_article: 'massage therapists',
      woman: 'massage therapist',
      woman_plural: 'massage therapists',
      woman_with_article: 'a massage therapist',
      woman_plural_with_article: 'massage therapists',
      dont_care: 'massage therapist',
      dont_care_plural: 'massage therapists',
      dont_care_with_article: 'a massage therapist',
      dont_care_plural_with_article: 'massage therapists',
    },
    sports_coaching: {
      title: 'sports coach',
      man: 'fitness instructor',
      man_plural: 'fitness instructors',
      man_with_article: 'a fitness instructor',
      man_plural_with_article: 'fitness instructors',
      woman: 'fitness instructor',
      woman_plural: 'fitness instructors',
      woman_with_article: 'a fitness instructor',
      woman_plural_with_article: 'fitness instructors',
      dont_care: 'fitness instructor',
      dont_care_plural: 'fitness instructors',
      dont_care_with_article: 'a fitness instructor',
      dont_care_plural_with_article: 'fitness instructors',
    },
  },
};

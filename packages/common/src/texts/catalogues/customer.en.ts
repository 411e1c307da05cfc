/*
 * Supplies the English wording for the customer side: basket, booking steps, modals, membership
 * offers and payment. The French catalogue sets the shape, since its type is imported and the
 * English object must match it key for key, plus one extra plural entry declared here. The import
 * is type-only, so it vanishes at compile time and loading the English texts does not load the
 * French ones. To add a text, put the key in the French catalogue first, then here; a key present
 * on one side only stops the build.
 */
import type { customerFr } from './customer.fr';

/** French uses the plural for zero. */
type EnglishOnly = { basket: { childcare: { criteria: { zero: string } } } };

export const customerEn: typeof customerFr & EnglishOnly = {
  basket: {
    address: 'Address',
    address_icon_label: 'Localisation pointer',
    address_no_additional_info: 'No additional info',
    after_tax_credit: 'After tax credit ',
    appointment_icon_label: 'A clock',
    appointment_surcharge: {
      title: 'Surcharge',
      after_8pm: 'After 8pm surcharge',
      before_8am: 'Before 8am surcharge',
      holiday: 'Bank holiday surcharge',
      sunday: 'After hour surcharge',
    },
    childcare: {
      allowance_amount_link: {
        estimation: 'Estimation',
        link: 'CAF assistance',
      },
      allowance_info: 'Tolvik childcare makes you eligible for CAF benefits.',
      children_info: {
        title: {
          text: '{{children}} to take care of',
          count: {
            '1': '1 child',
            '2': '2 children',
            '3': '3 children',
            '4': '4 or more children',
          },
        },
        content: {
          text: 'The youngest is {{age}}',
          age: {
            less_than_3: 'under 3 years old',
            between_3_and_6: 'between 3 and 6 years old',
            more_than_6: '6 years old or more',
          },
        },
      },
      criteria: {
        zero: '{{count}} required options',
        one: '{{count}} required option',
        other: '{{count}} required options',
      },
      equals: 'be it',
      monthly_estimation_total: 'Estimated monthly budget ',
      prestation: {
        babysitting_day: 'Occasional daytime childcare ',
        babysitting_night: 'Occasional evening childcare ',
        recurring_childcare: 'Regular childcare ',
      },
      prestation_with_duration: {
        babysitting_day: 'Occasional daytime childcare {{duration}}',
        babysitting_night: 'Occasional evening childcare {{duration}}',
        recurring_childcare: 'Regular childcare {{duration}}/week',
      },
      pro_earns: 'Your nanny earns {{pricePerHour}}',
      recurring_prestation_subtitle: '{{pricePerHour}} before tax credit',
      recurring_prestation_title: 'Regular child care at home',
      recurring_schedules: {
        title: '{{duration}} per week',
        subtitle: 'From {{month}}',
        slot: '{{startsAt}} to {{endsAt}}',
      },
      total_after_allowance: 'after child benefit ',
      total_monthly: '{{total}}/month',
      total_price_tax_credit: 'Tax credit 50%',
    },
    cleaning: {
      appointment_calendar: {
        date_selected_only: {
          description: "Go to the next step to choose your session's hour",
        },
        nothing_selected: {
          recurrent: {
            title: 'Date of your first appointment',
            description: 'Pick the date of your first appointment.',
          },
          spot: {
            title: 'Date of the session',
            description: 'Choose a date for your session',
          },
        },
      },
      appointment_hour: {
        date_selected_only: {
          weekly: {
            description: 'Choose the time of your sessions',
          },
          several: {
            description: 'Pick the time of your first appointment.',
          },
          spot: {
            description: 'Let us know your availabilities',
          },
        },
        primary_with_no_secondary: {
          recurrent: {
            description: 'No other availabilities selected',
          },
          spot: {
            description: 'No other availability',
          },
        },
        recurring_subtitle: {
          zero: 'No other time selected',
          one: '{{count}} other availability',
          other: '{{count}} other availabilities',
        },
      },
      modal: {
        alert_promo_code: {
          title: 'Discount only available for your 1st session',
          after_choosing_frequency:
            'Your promo code is only available for your first regular cleaning session. It will not be applicable from your second session onwards.',
        },
      },
      services: {
        accordion_subtitle: 'before tax credit',
        duration: 'For {{duration}}',
        frequency: {
          recurrent: {
            weekly: 'Once per week',
            biweekly: 'Once a fortnight',
            every_4_weeks: 'Once a month',
            several: '\u202a{{weeklyRecurrence}}\u202c times per week',
          },
          spot: 'Once',
        },
        no_services: 'Choose your services',
        pets: 'Presence of pets',
        tax: {
          label: '50% tax credit',
          modal: {
            title: '50% tax credit',
            content: {
              first_paragraph:
                '**Tolvik cleaners are approved for home services** by the Direction Générale des Entreprises. Every cleaning session therefore entitles you to a 50% tax credit, whether you pay income tax or not.',
              second_paragraph:
                "**Tolvik issues you with a tax certificate every year,** along with an invoice for each session. You'll find them in your customer area.",
              third_paragraph:
                'When filling your tax return, declare the amount of Tolvik cleaning sessions purchased during the year. Expenses for home services are retained within the limit of {{limit}}, increased by {{augment}} per dependent child. The increased limit cannot exceed {{augmentWithLimit}}.',
            },
          },
        },
      },
    },
    eligible_pros_count: {
      text: "We'll contact the best pro near you, as soon as you've booked.",
      modal: {
        title: 'Your {{jobTitle}}',
        paragraph_1: {
          beauty:
            '**All Tolvik beauticians are professionals selected by our team,** and their work is regularly reviewed by our clients.',
          childcare:
            '**All Tolvik nannies are professionals selected by our team,** and their work is regularly reviewed by our clients.',
          cleaning:
            '**All Tolvik cleaners are professionals selected by our team,** and their work is regularly reviewed by our clients.',
          haircut:
            '**All Tolvik hairdressers are professionals selected by our team,** and their work is regularly reviewed by our clients.',
          massage:
            '**All Tolvik massage therapists are professionals selected by our team,** and their work is regularly reviewed by our clients.',
          sports_coaching:
            '**All Tolvik fitness instructors are professionals selected by our team,** and their work is regularly reviewed by our clients.',
        },
        paragraph_2:
          'We **select the best one** according to their clients’ rating, and the distance between the pro and your home.',
        paragraph_3:
          'Once you have **booked, we will confirm their availability** and you can send them a message if you wish.',
      },
      several_pros_found: 'Several pros found in your area',
    },
    free_parking: 'Free parking nearby',
    gift_card: 'Gift card',
    membership: {
      card: {
        money_saved_with_services: {
          without_membership: {
            text_1: 'Save',
            text_2: 'with',
            text_3: '. {{pricePerMonth}}, cancel at any time.',
          },
          with_requested_membership: {
            text_1: 'You are saving',
            text_2: 'with',
            text_3: '. Congrats! {{pricePerMonth}}, cancel at any time.',
          },
          with_user_who_already_has_membership: {
            text_1: 'You are saving',
            text_2: 'with the Tolvik Club. Congrats!',
          },
        },
        money_saved_without_services: {
          without_membership: {
            text_1: 'Save',
            text_2: 'with',
            text_3: '. Try it for {{pricePerMonth}}, cancel at any time.',
          },
          with_requested_membership: {
            text_1: 'You are saving',
            text_2: 'with',
            text_3: '. Congrats! {{pricePerMonth}}, cancel at any time.',
          },
          with_user_who_already_has_membership: {
            text_1: 'You are saving',
            text_2: 'with the Tolvik Club. Congrats!',
          },
        },
        more_info_link: {
          the_tolvik_club: 'the Tolvik Club',
          tolvik_club: 'Tolvik Club',
        },
        recurring: {
          after_booking: {
            recurring_cleaning: {
              text_1: 'You book {{prestation}}. To say thanks we’re giving you a',
              text_2: 'free',
              text_3: 'subscription to Tolvik Club 🥳 (value: {{pricePerMonth}}).',
            },
            spot_cleaning: {
              text_1: 'You are saving',
              text_2: 'on your {{prestation}} with Tolvik Club. Congrats!',
            },
          },
          has_paid_membership: {
            recurring_cleaning: {
              text_1: '🥳 By booking {{prestation}}, your',
              text_2: 'subscription is now',
              text_3: 'free.',
              text_4: 'Enjoy! (value: {{pricePerMonth}}).',
            },
            spot_cleaning: {
              text_1: 'You are saving',
              text_2: 'on your {{prestation}} with Tolvik Club. Congrats!',
            },
          },
          has_recurrent_membership: {
            recurring_cleaning: {
              text_1: 'Surprise, to thank you for booking {{prestation}}, we’re',
              text_2: 'offering',
              text_3: 'you a subscription to the',
              text_4: '🥳 (value: {{pricePerMonth}}).',
            },
            spot_cleaning: {
              text_1: 'You are saving',
              text_2: 'on your {{prestation}} with Tolvik Club. Congrats!',
            },
          },
          no_membership_yet: {
            recurring_cleaning: {
              text_1: 'Surprise! To say thanks for booking {{prestation}}, we’re',
              text_2: 'giving',
              text_3: 'you your',
              text_4: 'subscription 🥳 (value: {{pricePerMonth}}).',
            },
            spot_cleaning: {
              not_subscribed: {
                text_1: 'Save',
                text_2: 'with',
                text_3: '. {{pricePerMonth}}, cancel at any time.',
              },
              subscribed: {
                text_1: 'You save',
                text_2: 'with',
                text_3: '. Congratulations! {{pricePerMonth}}, cancel at any time.',
              },
            },
          },
        },
        reductions: {
          happy: '🥳',
        },
      },
      label_full: 'Club Tolvik',
      reduction_wellness: '-25%',
      reductions: 'Reductions',
    },
    min_price: 'Min. basket surcharge',
    modification: {
      appointment: 'Reschedule appointment',
      prestations: 'Modify my services ',
    },
    no_appointment_yet: "You haven't set your availabilities ",
    previous_pros: {
      title: {
        if_possible: {
          one: '{{count}} pro selected',
          other: '{{count}} pros selected',
        },
        only: {
          multiple: '{{count}} pros selected',
          single: 'Only with {{pro}}',
        },
      },
      text: {
        if_possible: '{{proNames}} if possible',
        only: {
          multiple: '{{proNames}}. If they are not available, we will get back to you.',
          single: 'If {{pro}} is not available, we will get back to you.',
        },
      },
      icon_label: 'A person',
    },
    primary_appointment: {
      title: {
        default: 'Availabilities',
      },
      not_selected_yet: {
        text: 'Choose your preferred time for your {{universe}} session.',
        universe: {
          beauty: 'beauty',
          cleaning: 'cleaning',
          haircut: 'haircut',
          massage: 'massage',
          sports_coaching: 'sports coach',
        },
      },
    },
    promo_code: 'Promo code ',
    reductions: 'Promotions',
    secondary_appointment: {
      zero: 'No other availabilities',
      one: '{{count}} other availability',
      other: '{{count}} other availabilities',
    },
    service_fee_included: 'Service fee included',
    services: {
      title: {
        zero: 'Your services',
        one: '{{count}} service',
        other: '{{count}} services',
      },
      title_massage_man: {
        zero: 'Your services with a masseur',
        one: '{{count}} service with a masseur',
        other: '{{count}} services with a masseur',
      },
      title_massage_woman: {
        zero: 'Your services with a masseuse',
        one: '{{count}} service with a masseuse',
        other: '{{count}} services with a masseuse',
      },
      icon_label: {
        basket: 'A basket',
      },
    },
    surcharge: {
      title: {
        zero: 'Surcharge',
        one: 'Surcharge',
        other: 'Surcharges',
      },
    },
    tip: 'Tip',
    total: 'Total',
    total_duration: 'for {{duration}}',
  },
  components: {
    booking_preview: {
      appointment: {
        order: '**{{formattedDate}}**',
        potential: 'Desired session **{{formattedDate}}**',
        recurrent: {
          childcare_potential: 'From **{{startingDate}}**',
          order: 'Next session: **{{formattedDate}}**',
          potential: '1st session desired **{{formattedDate}}**',
        },
      },
      banner_a11y: {
        beauty: 'A hand which is epilating the legs of a woman.',
        childcare: 'A young school girl with a blue backpack.',
        cleaning: 'A hand which is cleaning with a pink sponge.',
        haircut: 'A hand which is cutting the long hair of a woman by using cissors.',
        massage: 'Two hands which are massaging the head of a man laying on a massage table.',
        sports_coaching: 'A woman who is lifting weights in her right hand.',
      },
      pro: 'With {{proFirstName}}',
      status: {
        order: {
          free_meeting: 'Free meeting confirmed',
          recurring: 'Confirmed sessions',
          spot: 'Confirmed session',
        },
        potential: 'Request in progress',
      },
      button: {
        free_meeting: 'View my free meeting',
        multiple: 'See my sessions',
        potential: 'View my request',
        single: 'See my session',
      },
    },
    cancellation_modal: {
      title: 'Free cancellation',
      item_0: '**Between 24 and 8 hours before the appointment**: fixed cancellation fee of {{fees}}.',
      item_1: '**Between 8 and 4 hours before the appointment**: fixed cancellation fee of {{fees}}.',
      item_2:
        '**Between 4 and 2 hours before the appointment**: cancellation fee of 50% of the total price of the session, up to a maximum of {{fees}}.',
      item_3:
        '**Between 2 hours and the appointment start time**: cancellation fee of 80% of the total price of the session, up to a maximum of {{fees}}.',
      item_4:
        '**Cancellation after the scheduled appointment time, or in case of absence 30 minutes after the scheduled appointment time**: 100% of the original service price up to a maximum of {{fees}}.',
      paragraph_1:
        "**If you want to change your services or the time of your session**, don't cancel, you can change at any time from your customer area!",
      paragraph_2:
        '**Emergency? Need to cancel the session?** Cancellation is free until {{orderCancellableWithoutFeesHours}} hours before your session. Within {{orderCancellableWithoutFeesHours}} hours of the appointment, a cancellation fee may be charged to compensate your pro.',
    },
    caption_pro: {
      text: {
        zero: 'Your pros are available',
        one: '{{pro}} is available',
        other: 'Your pros are available',
      },
    },
    criteria: {
      modal: {
        button: 'Okay',
      },
      more_informations: 'Have information about {{criterion}}',
    },
    exclusive_to_preferred_modal: {
      title: 'Should we contact other {{proProfession}}?',
      content: {
        multiple: "**The pros you picked aren't available,** do you want us to ask other {{proProfession}}?",
        single: "**{{firstNames}} isn't available,** do you want us to ask other {{proProfession}}?",
      },
      buttons: {
        yes: 'Yes!',
        no: 'No, back',
      },
    },
    prestation_details: {
      add_button: 'Add to basket',
      included: 'Included ',
      info_title: 'Info corner',
      remove_button: 'Remove from basket',
      show: 'More information on the {{title}} service',
    },
    previous_pro: {
      pro_picture: '{{firstName}} picture',
      remove_pro: 'Permanently remove',
      remove_pro_modal: {
        title: 'Permanently remove {{firstName}}?',
        content: "We'll never call on this pro again for your Tolvik sessions.",
        remove_button: 'Remove',
      },
    },
    pro_search_animation: {
      city_alt: 'Picture of a city',
      pros: {
        man_1: 'Omar',
        man_2: 'Matthew',
        man_3: 'Idriss',
        man_4: 'Julian',
        woman_1: 'Charlotte',
        woman_2: 'Agathe',
        woman_3: 'Sabrina',
        woman_4: 'Nadia',
      },
    },
    promo_code: {
      add_promo_code: 'Add a discount code',
      input_label: 'Promo code',
      modal_title: 'Discount code',
      success: 'Code {{code}} successfully applied 🎉',
    },
  },
  inputs: {
    company: {
      placeholder_optional: 'Company (optional)',
    },
    credit_card_number: {
      placeholder: '1234 1234 1234 1234',
    },
    promo_code: {
      errors: {
        too_short: 'Your discount code is invalid ',
      },
      placeholder: 'Your code ',
    },
    skipped_fields: 'Still needed: {{fields}}',
  },
  modals: {
    instant_tax_credit: {
      title: 'Immediate advance on tax credit',
      content: {
        childcare: {
          eligibility:
            "**Eligibility**: you're resident in France for tax purposes, you've already filed a tax return and you're booking for yourself, at your own address. Your children are aged 6 or over.",
          pay_in_advance:
            '**Do I have to pay in advance?** No. Once your account is activated, you pay 50% of the price, and always after your sessions.',
          payment:
            "**How does the payment work?** All the payment steps take place on the URSSAF website. Once a week, you'll get an email to start the payment for the previous week's sessions.",
        },
        cleaning: {
          eligibility:
            "**Eligibility**: you're resident in France for tax purposes, you've already filed a tax return and you're booking for yourself, at your own address.",
          pay_in_advance:
            '**Do I have to pay in advance?** No. Once your account is activated, you pay 50% of the price, and always after your sessions.',
          payment:
            "**How does the payment work?** All the payment steps take place on the URSSAF website. 72 hours after the session, you'll get an email to start your payment.",
          bank_card:
            "**Why do you need my bank card?** We use it to charge you for the session if your registration can't be completed. The tax credit advance isn't retroactive, so remember to finish registering before your session.",
        },
      },
    },
    membership_paywall: {
      title: {
        for_free: 'Our offer to you',
        with_membership_reduction: 'Save {{reduction}} on this session!',
        without_membership_reduction: 'Spend {{price}} and start saving money!',
      },
      subtitle: {
        paid_membership:
          'By booking a regular cleaning session, your Tolvik Club subscription is now free! Enjoy!',
        recurring: 'Subscription to Tolvik Club is free when you book a regular cleaning session. Enjoy!',
      },
      advantages: {
        cleaning_spot: '**Discounts** on your one-off cleaning sessions.',
        masterclass: '**1 surprise masterclass per month** (meditation, self-massage, etc.)',
        priority_access: '**Fast pass** to Tolvik customer support',
        reduction_sessions: {
          fr: '**Get 25% off your sessions** hairdressing, beauty, massage and sports coaching',
          uk: '**Get 25% off your sessions** hairdressing, beauty and massage',
        },
        sports_coaching: '**Sports coaching videos** shared privately on Youtube',
      },
      cancellable_membership: 'Cancel at any time.',
      faq: {
        title: 'Frequently asked questions',
        what_is_tolvik_club: {
          question: 'What is the Tolvik Club?',
          answer:
            'The Tolvik Club is our subscription programme. It gives you discounts on all our services, along with exclusive offers.',
        },
        when_active_subscription: {
          question: 'When will my subscription become active?',
          answer:
            "Your subscription starts as soon as your booking with the Tolvik Club is confirmed. If the session doesn't take place, you won't be charged.",
        },
        when_active_subscription_recurring: {
          question: 'When will my subscription become active?',
          answer: 'Your subscription starts as soon as your regular cleaning is confirmed.',
        },
        when_monthly_payment: {
          question: 'When will the monthly payment be made?',
          answer:
            "The first payment is taken the day after your session, together with the payment for the session itself. If the session doesn't take place, nothing is charged. After that, you pay once a month.",
        },
        how_cancel_tolvik_club: {
          question: 'How can I cancel my Tolvik Club subscription?',
          answer:
            "You can cancel your subscription at any time from your customer account. The month you've already paid for isn't refunded, but you keep your benefits until it ends. You won't be charged again after that.",
        },
        what_if_cancelling_recurrence: {
          question: 'What happens if I cancel my regular cleaning?',
          answer:
            "If you cancel your regular cleaning, your Tolvik Club subscription and its benefits end too. You'll get them back as soon as you book regular cleaning again.",
        },
      },
      logo: {
        join_tolvik_club_alt: 'Join the Tolvik Club',
        tolvik_club_alt: 'The Tolvik Club',
      },
      buttons: {
        accept_membership: 'Try it for {{pricePerMonth}}',
        refuse_membership: 'Continue without the Club',
      },
    },
    secondary_appointment: {
      title: 'Available at other times on the same day?',
      content: 'The more slots you add, the easier it will be for us to find the ideal pro for you.',
      buttons: {
        yes: 'Yes, add new ones',
        no: 'No, keep going',
      },
    },
  },
  screens: {
    signup: {
      titles: {
        booking_tunnel: 'New to Tolvik? Register to continue',
        childcare: 'Several nannies near you!',
        main: 'Sign up to book your first session',
        oauth_information_to_check_and_complete: 'Please check and complete your details',
        oauth_information_to_complete: 'Please complete your details',
      },
      subtitle_childcare: "To meet them, enter your details. It's **free, with no commitment.**",
      email: 'Continue with an email address',
      submit: 'Create an account',
      login_question: 'Already registered?',
      login_link: 'Log in',
    },
    location_selection: {
      titles: {
        beauty: 'Where will your beauty session take place?',
        childcare: 'Where will your childcare take place?',
        cleaning: 'Where will your cleaning take place?',
        haircut: 'Where will your hairdressing session take place?',
        massage: 'Where will your massage take place?',
        sports_coaching: 'Where will your sports session take place?',
      },
      subtitles: {
        main: '🕵️ By entering your address, we can find the {{jobTitle}} closest to you.',
      },
      input_placeholder: 'Your full address',
      previous_addresses: {
        title: 'Previous addresses',
        no_previous_address: 'Your address will be saved here following your first appointment',
        not_signed_in_user_address: 'Log in to see your past addresses',
      },
      instant_tax_credit: {
        title: {
          childcare: 'Save 50% on your childcare',
        },
        text: {
          childcare:
            'For childcare of children over 6 only, you will be able to register for an immediate tax credit advance after confirmation of your booking.',
        },
        illustration_label: 'Mascot with 50% discount',
      },
      not_available_modal: {
        title: "We're coming as soon as possible! 🏃‍♂️",
        content: {
          first_line:
            '{{universe}} is not (yet) available in your area, despite the rapid growth of our pro network. ',
          second_line: "We're doing our best to arrive as soon as possible!",
          universe: {
            beauty: 'Beauty ',
            childcare: 'Childcare ',
            cleaning: 'Cleaning ',
            haircut: 'Hair ',
            massage: 'Massage ',
            sports_coaching: 'The personal trainer',
          },
        },
        button: 'Too bad, pick another service ',
      },
    },
    previous_pros: {
      titles: {
        main: 'Want us to ask {{proJobWithArticle}} you already know?',
      },
      skip_choices_card: {
        title: 'Skip and let Tolvik choose',
        text: {
          man: 'Tolvik will find the **best {{proProfession}} according to your availabilities.**',
          woman: 'Tolvik will find the **best {{proProfession}} according to your availabilities.**',
        },
      },
    },
    categories: {
      titles: {
        beauty: 'Who is the beauty session for?',
        haircut: 'Who is the hairdressing session for?',
        massage: 'Who is the massage for?',
        sports_coaching: 'Which workout do you fancy?',
      },
      man_woman_massage: {
        title: 'Charter of good conduct',
        content:
          'The massages offered by Tolvik are wellness massages. The client must keep underwear on during the service. ',
        warning:
          'All inappropriate behaviour will immediately put an end to the service, without reimbursement. ',
      },
      several_massages: {
        title: "Information couple's massage ",
        content:
          'Please note that a booking corresponds to one massage therapist. By booking for more than one person, the same therapist will carry out massages successively. \nIf you would like to have 2 simultaneous massages, you must make 2 separate bookings at the same time and indicate it in the comment section. ',
      },
      sports_coaching: {
        at_home_and_visio_modal: {
          title: 'You need to choose... 🤸‍♂️',
          text: "Oops, you can't book home coach services and video coach services in the same session. In this case, please book two different sessions.",
          button: 'I understand',
        },
        at_home_not_available_modal: {
          title: "We're arriving as fast as we can 🏃‍♂️",
          text_1:
            'At home sports coach is not (yet) available in your neighborhood, despite our best efforts.',
          text_2:
            "However, please note that the sports coach in visio is available everywhere. Don't wait to book it!",
          button: 'Got it!',
        },
      },
    },
    prestations: {
      titles: {
        new_catalog: {
          default: 'Your {{category}} services',
          with_customer_number: 'Your {{category}} services for the {{customer_number}} person',
        },
      },
      bonus_label: "Lil' bonus",
      bonus_modal: {
        title: '2 extra + maximum ',
        content: 'You cannot select more than 2 services "Small +"',
      },
      cannot_add_prestation_modal: {
        title: 'Oops',
        eye_care: 'You cannot select the eye contour treatment without another facial.',
        button: 'Okay, got it',
      },
      duration_modal: {
        content_title: 'Select the duration.',
      },
      manicure_modal: {
        title: {
          manicure: 'Are you sure you want to remove the manicure?',
          pedicure: 'Are you sure you want to remove the pedicure?',
        },
        content_1:
          'This is **strongly recommended** before applying nail polish, unless you do it yourself before your session.',
        content_2:
          'Your nails must be **clean and free of cuticles** to apply the nail polish correctly and for it to last over time. If necessary, your pro may need to **add this service** back on.',
        button_remove: 'Remove',
      },
      min_price_modal: {
        title: 'Additional costs',
        content_1:
          'At Tolvik we apply a minimum booking amount of {{minimumPrice}}. Below this amount, it is not profitable enough for pros. You can either pay the difference or add services to reach the minimum {{minimumPrice}} amount.',
        content_2: '**Do you accept the additional costs of {{surcharge}}?**',
      },
      more_details: 'More details',
      popular_label: 'Popular',
      thai_massage_modal: {
        title: 'Can we contact male therapists for your session?',
        content:
          'Most Tolvik massage therapists that perform Thai massage are male. We advise you to open this request up to male professionals. Should we contact male massage therapists?',
      },
    },
    cleaning_prestations: {
      titles: {
        main: 'Choose your cleaning session ✨',
      },
      after_tax_credit: 'after tax credit',
      image_alt: 'Service illustration',
      price_after_tax_credit: '{{priceTaxCreditPerHour}} after tax credit',
    },
    cleaning_prestation_details: {
      title: {
        recurring_house_cleaning: 'Regular cleaning: how it works',
        spot_house_cleaning: 'One-off cleaning: how it works',
      },
      label: {
        recurring_house_cleaning: 'Picture of a regular cleaning session',
        spot_house_cleaning: 'Picture of a one-off cleaning session',
      },
      infos: 'Book enough time for your pro to meet all your expectations.',
      categories: {
        all: {
          title: 'Throughout the home',
          list: {
            dust: '✅ Dust surfaces',
            sweep: '✅ Sweep, hoover and mop the floor',
            clean_handles: '✅ Clean handles, switches and skirting boards',
            clean_mirrors_windows: '✅ Make the mirrors and windows shine',
            take_out_bins: '✅ Take out the bins',
            tidy_up_objects: '✅ Put away a few objects',
            tidy_up_home: '❌ Tidy up the accommodation',
            move_furniture: '❌ Move furniture around',
            climb_stepladder: '❌ Climb up a stepladder with more than 3 steps',
            clean_offices: '❌ Clean offices or business premises',
            clear_after_works: '❌ Clear a surface after construction works',
            treat_mould: '❌ Treat mould',
            wash_walls_ceilings: '❌ Wash walls and ceilings',
            clean_exteriors: '❌ Clean exteriors, encrusted stains and air vents',
            look_after_animals: '❌ Empty litter trays, looking after pets',
            look_after_children: '❌ Look after children',
            cook: '❌ Cook',
            receive_parcels: '❌ Receive parcels',
            clean_up_substandard_housing: '❌ Clean up an substandard housing',
          },
        },
        bathroom_and_toilet: {
          title: 'Bathroom and toilet',
          list: {
            clean_sanitary_facilities: '✅ Clean the toilets, shower and bathtub',
            clean_shower_enclosures: '✅ Clean shower screens',
            clean_taps_washbasins: '✅ Clean taps and sinks',
            clean_dirty_seals: '❌ Clean heavily soiled grout',
          },
        },
        kitchen: {
          title: 'Kitchen',
          list: {
            clean_some_dishes: '✅ Clean a few items of crockery',
            clean_worktops_sinks: '✅ Clean counter-tops, sink and the outside of the cupboards',
            clean_microwave: '✅ Clean the microwave',
            clean_fridge_hood: '✅ Clean the fridge, the cooker hood',
            clean_small_electrical_appliances: '✅ Clean small appliances (coffee maker, toaster...)',
            clean_large_quantity_dishes: '❌ Do the dishes',
          },
        },
        bedroom_and_laundry: {
          title: 'Bedroom(s) and laundry',
          list: {
            make_beds: '✅ Make the bed and change the sheets',
            start_washing_machine: '❌ Do laundry',
            go_to_laundry: '❌ Go to the launderette',
          },
        },
      },
      options: {
        title: 'Our options',
        infos: 'Add them to your cleaning when you book.',
        ironing: 'Ironing',
        products: 'Cleaning products brought by your pro',
      },
      faq: {
        title: 'Frequently asked questions',
        questions: {
          equipment: {
            question: 'What equipment do I need?',
            answer:
              'Your pro uses your own equipment: a hoover or a broom, a mop, a bucket, some sponges and clean cloths are all it takes.',
          },
          products: {
            question: 'Do I need to provide the cleaning products?',
            answer:
              "Yes, unless you add the cleaning products option to your booking. In that case, your pro brings everything that's needed.",
          },
        },
      },
    },
    cleaning_frequency: {
      titles: {
        cleaning: 'How often do you want your sessions to happen?',
      },
      options: {
        weekly: {
          title: 'Once per week',
        },
        biweekly: {
          title: 'Once a fortnight',
        },
        every_4_weeks: {
          title: 'Once a month',
        },
        several: {
          title: 'Several times a week',
        },
      },
    },
    cleaning_duration: {
      titles: {
        recurring: 'How long?',
        spot: 'How long?',
        modification: {
          multiple: 'How long?',
          only_one: 'How long?',
        },
      },
    },
    cleaning_options: {
      titles: {
        main: 'Do you have any other needs?',
      },
      details: {
        button_label: 'Details {{option}}',
        image_alt: 'Image illustrating the {{option}} service',
      },
    },
    cleaning_animals: {
      title: 'Do you have any pets?',
      alert: 'We request this information as some cleaners can be allergic to pets.',
      choices: {
        yes: 'Yes I love them!',
        no: 'Nope',
      },
      image_description: {
        has_pets: "An animal's paw.",
      },
    },
    cleaning_appointment_calendar: {
      titles: {
        recurring: 'When would you like your first session?',
        spot: 'When would you like your session?',
        modification: {
          multiple: 'When would you like your next session?',
          only_one: 'When would you like your session?',
        },
      },
      already_session_modal: {
        title: 'Session already booked on the {{date}}',
        text: 'You already have a session booked on the {{newDate}}. You can cancel the session of the {{currentDate}}.',
        button: 'I understand',
      },
      then_all: 'then every',
      then: 'then every other',
      week: '.',
      then_month: 'then every four weeks on',
      month: '.',
      dates: 'Appointment dates can be edited later.',
    },
    childcare_child_selection: {
      titles: {
        main: 'Who are the children to look after?',
      },
      children_count: 'Number of children ',
      youngest_child_age: 'Age of the youngest ',
      too_young_child_has: "My youngest isn't yet 3 years old",
      too_young_title: 'Be patient...',
      too_young_message: 'Sorry, Tolvik is only vetted for children over 3 years old.',
    },
    activities: {
      modal: {
        buttonText: 'Okay',
      },
    },
    childcare_prestations: {
      titles: {
        main: 'What type of childcare?',
      },
      spot_childcare: {
        title: 'Occasional care',
        explication: 'For a one-off event, day or night',
      },
      recurring_childcare: {
        title: 'Regular childcare',
        explication: 'School runs, weekends, leisure... ',
      },
      recurring_shared_childcare: {
        title: 'Other types of childcare',
        explication: 'Alternative or shared childcare.',
      },
      spot_modal: {
        title: 'During the day or evening?',
        content: 'You need your nanny to come to your place...',
        button: {
          before: 'Before 7pm',
          after: 'After 7pm',
        },
      },
      recurring_shared_modal: {
        title: 'Not available - we are working on it 💪',
        content: 'Shared childcare between two families or two homes are not yet available on Tolvik.',
      },
      pro_info: {
        text: 'You are a nanny? Join us!',
        link: 'Become a Tolvik nanny',
      },
    },
    childcare_spot_appointment: {
      titles: {
        main: 'When do you need a nanny?',
      },
      start_time: 'Start time',
      end_time: 'End time',
    },
    childcare_recurrent_appointment_schedules: {
      titles: {
        main: 'What is your on-call schedule?',
      },
      add: 'Add a time slot on {{weekday}}',
      start_time: 'start',
      end_time: 'End ',
      starts_at: 'Start the {{index}} slot on {{weekday}}',
      ends_at: 'End of the {{index}} slot on {{weekday}}',
      remove: 'Stop the {{weekday}} slot from {{start}} to {{end}}',
      availabilities: {
        label: 'Details',
      },
      hint: 'You can always change it later on!',
      not_enough_hours: {
        title: 'Duration too short',
        content:
          "To justify your nanny's travel and make sure they're paid fairly, we can't accept bookings for **less than five hours per week**, unless they all take place on the same day.",
        button: 'Add more hours',
      },
    },
    childcare_activities: {
      titles: {
        main: 'What activities should the nanny perform?',
      },
      other_placeholder: 'Please write here the other activities that you wish',
    },
    childcare_allowance: {
      titles: {
        main: 'Find out which aid you are eligible for',
        no_allowance: 'For information',
      },
      your_situation: 'Your situation:',
      status_single: 'I live alone',
      status_couple: 'I live with my partner',
      your_revenues: 'Your resources in {{year}}:',
      estimation: 'We estimate ',
      allowance: '{{amount}}/month ',
      caf_allowance: 'total child benefit.',
      no_allowance_message: {
        childcare_caf_allowance_min_hours_by_month:
          'The number of monthly hours selected (less than 16 hours/month) does not allow you to be eligible for CAF assistance.',
        children_older_than_six:
          "The age of your youngest child (over 6) does not make you eligible for CAF assistance, however you will be able to benefit from the instant tax credit witch which you'll only pay 50% of your sessions.",
      },
      skip_step: 'Skip this step',
      sent: 'Your childcare request has been sent.',
    },
    appointment_day: {
      titles: {
        main: 'When are you available?',
      },
      caption_a11y_label: 'Key to the days when your pros are available',
    },
    appointment_calendar: {
      titles: {
        main: 'When are you available?',
      },
    },
    appointment_hour: {
      titles: {
        main: 'When are you available?',
        recurring: 'What time would you like your sessions?',
        spot: 'What is your availability on {{date}}?',
        modification: {
          multiple: 'What time would you like your sessions?',
          only_one: 'What time would you like your session?',
        },
      },
      subtitles: {
        main: 'You can choose several time slots.',
      },
      caption: {
        a11y_label: 'Key to the times when your pros are available',
        nearby_pros: {
          multiple_pros: '**Eco-friendly slot,** your pros are nearby',
          one_pro: '**Eco-friendly slot,** {{pro}} is nearby',
        },
      },
      hours_list: {
        no_available_hours: '**No pro is available in your area on {{date}}.** Please choose another day.',
      },
    },
    search_pros: {
      titles: {
        main: 'Searching for your Tolvik pro',
      },
      intro: {
        beauty: {
          default: 'We are looking for the best beautician for you.',
        },
        childcare: {
          default: 'We are looking for the best nanny for your family',
        },
        cleaning: {
          default: 'We are looking for the best domestic cleaner for you.',
        },
        haircut: {
          default: 'We are looking for the hairdresser for you.',
        },
        massage: {
          man: 'We are looking for the best massage therapist for you.',
          woman: 'We are looking for the best massage therapist for you.',
          default: 'We are looking for the best massage therapist for you.',
        },
      },
    },
    customer_selection: {
      titles: {
        beauty: 'Who is getting pampered?',
        childcare: 'Who is this childcare for?',
        cleaning: 'Who is going to enjoy this?',
        haircut: 'Who is getting their hair done?',
        massage: 'Who is getting a massage?',
        sports_coaching: 'Who is going to work out?',
      },
      my_account: "It's for me",
      other_account: "It's for a loved one",
      instant_tax_credit_only_for_self:
        'You are not eligible for the instant tax credit if you book for someone else.',
    },
    summary: {
      titles: {
        beauty: 'Recap of your beauty session',
        childcare: 'Recap of your childcare',
        haircut: 'Recap of your hairdressing session',
        massage: 'Recap of your massage session',
        sports_coaching: 'Recap of your sports coach session',
      },
      childcare: {
        title: 'Almost there...',
        contact: {
          title: 'Tolvik child care manager',
          name: '{{childcareManager}}',
        },
        appointment:
          '**Meet {{childcareManager}}** to find out more, **or start looking** for your nanny right away.',
        call_me_back: 'Call me back today',
        call_me_back_description: 'For a call within the day',
        call_me_back_success: {
          title: '**Noted {{firstname}}**',
          description: 'We will contact you during the day at the following number: {{phoneNumber}}.',
        },
        book: 'Organise a meeting',
        book_description: 'For a call at your convenience',
        launch_research: 'Start looking for a nanny',
        launch_research_description: 'To find my nanny',
        comments: 'Comments',
        success_percentage: '98%',
        reassurance_text: 'people with a meeting have **found their ideal nanny**, have you?',
        back_button: 'Back to home screen',
      },
      modification: {
        modify_prestations_modal: {
          title: 'Modify appointment ',
          text: 'I confirm the request for modification. ',
          text_with_pro:
            'I confirm the request for modification which must be validated by {{proFirstName}}.',
          previous_price: 'Old price: ',
          new_price: 'New price: {{price}}',
        },
      },
      same_session_modal: {
        button: {
          next: 'Yes, book',
        },
      },
    },
    recap: {
      titles: {
        main: {
          beauty: 'All good? Book your beauty session',
          childcare: 'All good? Book your childcare',
          cleaning: 'All good? Book your cleaning',
          haircut: 'All good? Book your hairdressing session',
          massage: 'All good? Book your massage session',
          sports_coaching: 'All good? Book your sports session',
          update: 'Summary of your booking',
        },
      },
      comments: {
        placeholder: {
          beauty: 'Tell us what you have in mind (nail polish colour, areas to wax…).',
          childcare: 'Tell us about your children (first names, habits, favourite games…).',
          cleaning: 'Specify your priorities (rooms to start with, delicate surfaces…).',
          haircut: 'Specify your hair type (straight, afro…).',
          massage: 'Specify your preferences (pressure, areas to focus on…).',
          sports_coaching: 'Specify your goals (fitness, strength, flexibility…).',
        },
      },
      instant_tax_credit: {
        title: 'Instant tax credit',
        label: 'Save 50%',
        description: 'Your sessions at **{{priceAfterTax}}**, instead of {{price}}.',
        maintenance_mode:
          "The instant tax credit feature is currently undergoing maintenance. But don't worry, you can still activate it later from your customer account.",
        switch_label: 'Activate instant tax credit',
      },
      faq: {
        title: 'Frequently asked questions',
      },
      payment: {
        title: 'Payment details',
        alert: {
          recurring:
            '{{priceToPayToday}} to be paid today. Debit takes place **the day after each session and you can cancel at any time.**',
          spot: '{{priceToPayToday}} to be paid today. Debit takes place **the day after the session.**',
        },
        reassurance: {
          description: {
            text_1: 'Your information is secure.',
            text_2: 'Your bank may ask for a pre-authorisation.',
          },
        },
      },
      preauthorization_modal: {
        title: 'Pre-authorisation payment',
        content: {
          text_1:
            "At Tolvik, you are charged the day after your session. When you book, we ask your bank a pre-authorisation to secure the payment. This is only an imprint, you won't be debited - although some banks may display it as such.",
          text_2:
            'Your session is cancelled? The pre-authorisation will be deleted and will disappear from your bank statement within a few days.',
        },
      },
      cancellation_conditions: {
        title: 'Cancellation conditions',
        text: {
          recurring: '**Free cancellation** up to {{hours}} hours before each session.',
          spot: '**Free cancellation** up to {{hours}} hours before the session.',
        },
      },
      modification: {
        alert: {
          no_modification: {
            title: 'You have not made any changes',
            text: 'Your booking will remain the same.',
          },
          with_modifications: {
            title: {
              all_sessions: 'Modification of all your sessions',
              one_session: 'Modification of one session',
              spot: 'Modification of your session',
            },
            text: 'Your request will be sent over to {{proName}} who can accept, refuse or offer an alternative.',
          },
        },
        toast: {
          content: {
            order: 'Your change request has been sent to {{proName}}.',
            potential: 'Your reservation has been modified.',
          },
        },
        button: {
          no_changes: 'Go back to my booking',
          update: 'Confirm modifications',
        },
      },
      button: {
        book: {
          beauty: 'Book my session',
          childcare: 'Book',
          cleaning: 'Book my cleaning',
          haircut: 'Book my session',
          massage: 'Book my session',
          sports_coaching: 'Book my session',
        },
      },
    },
    payment: {
      titles: {
        main: 'Book now, pay the day after your session',
      },
      comfort_cancellation: {
        title: 'Free cancellation',
        text: 'No fees up until {{hours}} hours before the session.',
      },
      comfort_secure_payment: {
        title: '100% secure payment',
        text: 'Your bank might request a pre-authorisation charge. This allows us to verify your bank card.',
      },
      credit_card: 'Credit card',
      default_error_message: 'Oh no, the payment authorisation has failed. Please try again.',
      existing_card: 'Pre-registered card',
      expiration: 'Exp. {{date}}',
      new_card: 'Add a card ',
      new_card_short: 'New card',
      secured: '100% secure',
    },
  },
};

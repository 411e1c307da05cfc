import type { TextTree } from '../translate';

export const customerEn: TextTree = {
  basket: {
    address: 'Address',
    address_icon_label: 'Localisation pointer',
    address_no_additional_info: 'No additional info',
    after_tax_credit: 'After tax credit ',
    appointment_icon_label: 'A clock',
    appointment_surcharge: {
      after_8pm: 'After 8pm surcharge',
      before_8am: 'Before 8am surcharge',
      holiday: 'Bank holiday surcharge',
      sunday: 'After hour surcharge',
      title: 'Surcharge',
    },
    childcare: {
      allowance_amount_link: {
        estimation: 'Estimation',
        link: 'CAF assistance',
      },
      allowance_info: 'Tolvik childcare makes you eligible for CAF benefits.',
      children_info: {
        content: {
          age: {
            between_3_and_6: 'between 3 and 6 years old',
            more_than_6: '6 years old or more',
          },
          text: 'The youngest is {{age}}',
        },
        title: {
          count: {
            '1': '1 child',
            '2': '2 children',
            '3': '3 children',
            '4': '4 or more children',
          },
          text: '{{children}} to take care of',
        },
      },
      criteria: {
        one: '{{count}} required option',
        other: '{{count}} required options',
        zero: '{{count}} required options',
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
        slot: '{{startsAt}} to {{endsAt}}',
        subtitle: 'From {{month}}',
        title: '{{duration}} per week',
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
            description: 'Pick the date of your first appointment.',
            title: 'Date of your first appointment',
          },
          spot: {
            description: 'Choose a date for your session',
            title: 'Date of the session',
          },
        },
      },
      appointment_hour: {
        date_selected_only: {
          several: {
            description: 'Pick the time of your first appointment.',
          },
          spot: {
            description: 'Let us know your availabilities',
          },
          weekly: {
            description: 'Choose the time of your sessions',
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
          one: '{{count}} other availability',
          other: '{{count}} other availabilities',
          zero: 'No other time selected',
        },
      },
      modal: {
        alert_promo_code: {
          after_choosing_frequency:
            'Your promo code is only available for your first regular cleaning session. It will not be applicable from your second session onwards.',
          title: 'Discount only available for your 1st session',
        },
      },
      services: {
        accordion_subtitle: 'before tax credit',
        duration: 'For {{duration}}',
        frequency: {
          recurrent: {
            biweekly: 'Once a fortnight',
            every_4_weeks: 'Once a month',
            several: '‪{{weeklyRecurrence}}‬ times per week',
            weekly: 'Once per week',
          },
          spot: 'Once',
        },
        no_services: 'Choose your services',
        pets: 'Presence of pets',
        tax: {
          label: '50% tax credit',
          modal: {
            title: '50% tax credit',
          },
        },
      },
    },
    eligible_pros_count: {
      modal: {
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
        title: 'Your {{jobTitle}}',
      },
      several_pros_found: 'Several pros found in your area',
      text: "We'll contact the best pro near you, as soon as you've booked.",
    },
    free_parking: 'Free parking nearby',
    gift_card: 'Gift card',
    membership: {
      card: {
        money_saved_with_services: {
          with_requested_membership: {
            text_1: 'You are saving',
            text_2: 'with',
            text_3: '. Congrats! {{pricePerMonth}}, cancel at any time.',
          },
          with_user_who_already_has_membership: {
            text_1: 'You are saving',
            text_2: 'with the Tolvik Club. Congrats!',
          },
          without_membership: {
            text_1: 'Save',
            text_2: 'with',
            text_3: '. {{pricePerMonth}}, cancel at any time.',
          },
        },
        money_saved_without_services: {
          with_requested_membership: {
            text_1: 'You are saving',
            text_2: 'with',
            text_3: '. Congrats! {{pricePerMonth}}, cancel at any time.',
          },
          with_user_who_already_has_membership: {
            text_1: 'You are saving',
            text_2: 'with the Tolvik Club. Congrats!',
          },
          without_membership: {
            text_1: 'Save',
            text_2: 'with',
            text_3: '. Try it for {{pricePerMonth}}, cancel at any time.',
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
      icon_label: 'A person',
      text: {
        if_possible: '{{proNames}} if possible',
        only: {
          multiple: '{{proNames}}. If they are not available, we will get back to you.',
          single: 'If {{pro}} is not available, we will get back to you.',
        },
      },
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
    },
    primary_appointment: {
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
      title: {
        default: 'Availabilities',
      },
    },
    promo_code: 'Promo code ',
    reductions: 'Promotions',
    secondary_appointment: {
      one: '{{count}} other availability',
      other: '{{count}} other availabilities',
      zero: 'No other availabilities',
    },
    service_fee_included: 'Service fee included',
    services: {
      icon_label: {
        basket: 'A basket',
      },
      title: {
        one: '{{count}} service',
        other: '{{count}} services',
        zero: 'Your services',
      },
      title_massage_man: {
        one: '{{count}} service with a masseur',
        other: '{{count}} services with a masseur',
        zero: 'Your services with a masseur',
      },
      title_massage_woman: {
        one: '{{count}} service with a masseuse',
        other: '{{count}} services with a masseuse',
        zero: 'Your services with a masseuse',
      },
    },
    surcharge: {
      title: {
        one: 'Surcharge',
        other: 'Surcharges',
        zero: 'Surcharge',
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
      button: {
        free_meeting: 'View my free meeting',
        multiple: 'See my sessions',
        potential: 'View my request',
        single: 'See my session',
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
    },
    cancellation_modal: {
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
      title: 'Free cancellation',
    },
    caption_pro: {
      text: {
        one: '{{pro}} is available',
        other: 'Your pros are available',
        zero: 'Your pros are available',
      },
    },
    criteria: {
      modal: {
        button: 'Okay',
      },
      more_informations: 'Have information about {{criterion}}',
    },
    exclusive_to_preferred_modal: {
      buttons: {
        no: 'No, back',
        yes: 'Yes!',
      },
      content: {
        multiple: "**The pros you picked aren't available,** do you want us to ask other {{proProfession}}?",
        single: "**{{firstNames}} isn't available,** do you want us to ask other {{proProfession}}?",
      },
      title: 'Should we contact other {{proProfession}}?',
    },
    prestation_details: {
      add_button: 'Add to basket',
      included: 'Included ',
      info_title: 'Info corner',
      remove_button: 'Remove from basket',
    },
    previous_pro: {
      pro_picture: '{{firstName}} picture',
      remove_pro: 'Permanently remove',
      remove_pro_modal: {
        content: "We'll never call on this pro again for your Tolvik sessions.",
        remove_button: 'Remove',
        title: 'Permanently remove {{firstName}}?',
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
  },
  modals: {
    instant_tax_credit: {
      title: 'Immediate advance on tax credit',
    },
    membership_paywall: {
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
      buttons: {
        accept_membership: 'Try it for {{pricePerMonth}}',
        refuse_membership: 'Continue without the Club',
      },
      cancellable_membership: 'Cancel at any time.',
      faq: {
        how_cancel_tolvik_club: {
          question: 'How can I cancel my Tolvik Club subscription?',
        },
        title: 'Frequently asked questions',
        what_if_cancelling_recurrence: {
          question: 'What happens if I cancel my regular cleaning?',
        },
        what_is_tolvik_club: {
          question: 'What is the Tolvik Club?',
        },
        when_active_subscription: {
          question: 'When will my subscription become active?',
        },
        when_active_subscription_recurring: {
          question: 'When will my subscription become active?',
        },
        when_monthly_payment: {
          question: 'When will the monthly payment be made?',
        },
      },
      logo: {
        join_tolvik_club_alt: 'Join the Tolvik Club',
        tolvik_club_alt: 'The Tolvik Club',
      },
      subtitle: {
        paid_membership:
          'By booking a regular cleaning session, your Tolvik Club subscription is now free! Enjoy!',
        recurring: 'Subscription to Tolvik Club is free when you book a regular cleaning session. Enjoy!',
      },
      title: {
        for_free: 'Our offer to you',
        with_membership_reduction: 'Save {{reduction}} on this session!',
        without_membership_reduction: 'Spend {{price}} and start saving money!',
      },
    },
    secondary_appointment: {
      buttons: {
        no: 'No, keep going',
        yes: 'Yes, add new ones',
      },
      content: 'The more slots you add, the easier it will be for us to find the ideal pro for you.',
      title: 'Available at other times on the same day?',
    },
  },
  screens: {
    activities: {
      modal: {
        buttonText: 'Okay',
      },
    },
    appointment_hour: {
      caption: {
        nearby_pros: {
          one_pro: '**Eco-friendly slot,** {{pro}} is nearby',
        },
      },
      hours_list: {
        no_available_hours: '**No pro is available in your area on {{date}}.** Please choose another day.',
      },
      titles: {
        spot: 'What is your availability on {{date}}?',
      },
    },
    categories: {
      man_woman_massage: {
        content:
          'The massages offered by Tolvik are wellness massages. The client must keep underwear on during the service. ',
        title: 'Charter of good conduct',
        warning:
          'All inappropriate behaviour will immediately put an end to the service, without reimbursement. ',
      },
      several_massages: {
        title: "Information couple's massage ",
      },
      sports_coaching: {
        at_home_and_visio_modal: {
          button: 'I understand',
          text: "Oops, you can't book home coach services and video coach services in the same session. In this case, please book two different sessions.",
          title: 'You need to choose... 🤸‍♂️',
        },
        at_home_not_available_modal: {
          button: 'Got it!',
          text_1:
            'At home sports coach is not (yet) available in your neighborhood, despite our best efforts.',
          text_2:
            "However, please note that the sports coach in visio is available everywhere. Don't wait to book it!",
          title: "We're arriving as fast as we can 🏃‍♂️",
        },
      },
    },
    childcare_activities: {
      other_placeholder: 'Please write here the other activities that you wish',
      titles: {
        main: 'What activities should the nanny perform?',
      },
    },
    childcare_allowance: {
      allowance: '{{amount}}/month ',
      caf_allowance: 'total child benefit.',
      estimation: 'We estimate ',
      no_allowance_message: {
        childcare_caf_allowance_min_hours_by_month:
          'The number of monthly hours selected (less than 16 hours/month) does not allow you to be eligible for CAF assistance.',
        children_older_than_six:
          "The age of your youngest child (over 6) does not make you eligible for CAF assistance, however you will be able to benefit from the instant tax credit witch which you'll only pay 50% of your sessions.",
      },
      skip_step: 'Skip this step',
      status_couple: 'I live with my partner',
      status_single: 'I live alone',
      titles: {
        main: 'Find out which aid you are eligible for',
        no_allowance: 'For information',
      },
      your_revenues: 'Your resources in {{year}}:',
      your_situation: 'Your situation:',
    },
    childcare_child_selection: {
      children_count: 'Number of children ',
      titles: {
        main: 'Who are the children to look after?',
      },
      too_young_child_has: "My youngest isn't yet 3 years old",
      too_young_message: 'Sorry, Tolvik is only vetted for children over 3 years old.',
      too_young_title: 'Be patient...',
      youngest_child_age: 'Age of the youngest ',
    },
    childcare_prestations: {
      pro_info: {
        link: 'Become a Tolvik nanny',
        text: 'You are a nanny? Join us!',
      },
      recurring_childcare: {
        explication: 'School runs, weekends, leisure... ',
        title: 'Regular childcare',
      },
      recurring_shared_childcare: {
        explication: 'Alternative or shared childcare.',
        title: 'Other types of childcare',
      },
      recurring_shared_modal: {
        content: 'Shared childcare between two families or two homes are not yet available on Tolvik.',
        title: 'Not available - we are working on it 💪',
      },
      spot_childcare: {
        explication: 'For a one-off event, day or night',
        title: 'Occasional care',
      },
      spot_modal: {
        button: {
          after: 'After 7pm',
          before: 'Before 7pm',
        },
        content: 'You need your nanny to come to your place...',
        title: 'During the day or evening?',
      },
      titles: {
        main: 'What type of childcare?',
      },
    },
    childcare_recurrent_appointment_schedules: {
      add: 'Add a time slot on {{weekday}}',
      availabilities: {
        label: 'Details',
      },
      end_time: 'End ',
      ends_at: 'End of the {{index}} slot on {{weekday}}',
      hint: 'You can always change it later on!',
      not_enough_hours: {
        button: 'Add more hours',
        content:
          "To justify your nanny's travel and make sure they're paid fairly, we can't accept bookings for **less than five hours per week**, unless they all take place on the same day.",
        title: 'Duration too short',
      },
      remove: 'Stop the {{weekday}} slot from {{start}} to {{end}}',
      start_time: 'start',
      starts_at: 'Start the {{index}} slot on {{weekday}}',
      titles: {
        main: 'What is your on-call schedule?',
      },
    },
    childcare_spot_appointment: {
      end_time: 'End time',
      start_time: 'Start time',
      titles: {
        main: 'When do you need a nanny?',
      },
    },
    cleaning_animals: {
      alert: 'We request this information as some cleaners can be allergic to pets.',
      choices: {
        no: 'Nope',
        yes: 'Yes I love them!',
      },
      image_description: {
        has_pets: "An animal's paw.",
      },
      title: 'Do you have any pets?',
    },
    cleaning_appointment_calendar: {
      already_session_modal: {
        button: 'I understand',
        text: 'You already have a session booked on the {{newDate}}. You can cancel the session of the {{currentDate}}.',
        title: 'Session already booked on the {{date}}',
      },
      dates: 'Appointment dates can be edited later.',
      month: '.',
      then: 'then every other',
      then_all: 'then every',
      then_month: 'then every four weeks on',
      week: '.',
    },
    cleaning_duration: {
      titles: {
        modification: {
          multiple: 'How long?',
          only_one: 'How long?',
        },
        recurring: 'How long?',
        spot: 'How long?',
      },
    },
    cleaning_frequency: {
      titles: {
        cleaning: 'How often do you want your sessions to happen?',
      },
    },
    cleaning_options: {
      details: {
        button_label: 'Details {{option}}',
        image_alt: 'Image illustrating the {{option}} service',
      },
      titles: {
        main: 'Do you have any other needs?',
      },
    },
    cleaning_prestation_details: {
      categories: {
        all: {
          list: {
            clean_exteriors: '❌ Clean exteriors, encrusted stains and air vents',
            clean_handles: '✅ Clean handles, switches and skirting boards',
            clean_mirrors_windows: '✅ Make the mirrors and windows shine',
            clean_offices: '❌ Clean offices or business premises',
            clean_up_substandard_housing: '❌ Clean up an substandard housing',
            clear_after_works: '❌ Clear a surface after construction works',
            climb_stepladder: '❌ Climb up a stepladder with more than 3 steps',
            cook: '❌ Cook',
            dust: '✅ Dust surfaces',
            look_after_animals: '❌ Empty litter trays, looking after pets',
            look_after_children: '❌ Look after children',
            move_furniture: '❌ Move furniture around',
            receive_parcels: '❌ Receive parcels',
            sweep: '✅ Sweep, hoover and mop the floor',
            take_out_bins: '✅ Take out the bins',
            tidy_up_home: '❌ Tidy up the accommodation',
            tidy_up_objects: '✅ Put away a few objects',
            treat_mould: '❌ Treat mould',
            wash_walls_ceilings: '❌ Wash walls and ceilings',
          },
          title: 'Throughout the home',
        },
        bathroom_and_toilet: {
          list: {
            clean_dirty_seals: '❌ Clean heavily soiled grout',
            clean_sanitary_facilities: '✅ Clean the toilets, shower and bathtub',
            clean_shower_enclosures: '✅ Clean shower screens',
            clean_taps_washbasins: '✅ Clean taps and sinks',
          },
          title: 'Bathroom and toilet',
        },
        bedroom_and_laundry: {
          list: {
            go_to_laundry: '❌ Go to the launderette',
            make_beds: '✅ Make the bed and change the sheets',
            start_washing_machine: '❌ Do laundry',
          },
          title: 'Bedroom(s) and laundry',
        },
        kitchen: {
          list: {
            clean_fridge_hood: '✅ Clean the fridge, the cooker hood',
            clean_large_quantity_dishes: '❌ Do the dishes',
            clean_microwave: '✅ Clean the microwave',
            clean_small_electrical_appliances: '✅ Clean small appliances (coffee maker, toaster...)',
            clean_some_dishes: '✅ Clean a few items of crockery',
            clean_worktops_sinks: '✅ Clean counter-tops, sink and the outside of the cupboards',
          },
          title: 'Kitchen',
        },
      },
    },
    cleaning_prestations: {
      after_tax_credit: 'after tax credit',
      image_alt: 'Service illustration',
      price_after_tax_credit: '{{priceTaxCreditPerHour}} after tax credit',
      titles: {
        main: 'Choose your cleaning session ✨',
      },
    },
    customer_selection: {
      instant_tax_credit_only_for_self:
        'You are not eligible for the instant tax credit if you book for someone else.',
      my_account: "It's for me",
      other_account: "It's for a loved one",
    },
    location_selection: {
      input_placeholder: 'Your full address',
      instant_tax_credit: {
        illustration_label: 'Mascot with 50% discount',
        text: {
          childcare:
            'For childcare of children over 6 only, you will be able to register for an immediate tax credit advance after confirmation of your booking.',
        },
        title: {
          childcare: 'Save 50% on your childcare',
        },
      },
      not_available_modal: {
        button: 'Too bad, pick another service ',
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
        title: "We're coming as soon as possible! 🏃‍♂️",
      },
      previous_addresses: {
        no_previous_address: 'Your address will be saved here following your first appointment',
        not_signed_in_user_address: 'Log in to see your past addresses',
        title: 'Previous addresses',
      },
      subtitles: {
        main: '🕵️ By entering your address, we can find the {{jobTitle}} closest to you.',
      },
    },
    payment: {
      comfort_cancellation: {
        text: 'No fees up until {{hours}} hours before the session.',
        title: 'Free cancellation',
      },
      comfort_secure_payment: {
        text: 'Your bank might request a pre-authorisation charge. This allows us to verify your bank card.',
        title: '100% secure payment',
      },
      credit_card: 'Credit card',
      default_error_message: 'Oh no, the payment authorisation has failed. Please try again.',
      existing_card: 'Pre-registered card',
      expiration: 'Exp. {{date}}',
      new_card: 'Add a card ',
      new_card_short: 'New card',
      secured: '100% secure',
      titles: {
        main: 'Book now, pay the day after your session',
      },
    },
    prestations: {
      bonus_label: "Lil' bonus",
      bonus_modal: {
        title: '2 extra + maximum ',
      },
      cannot_add_prestation_modal: {
        button: 'Okay, got it',
        eye_care: 'You cannot select the eye contour treatment without another facial.',
        title: 'Oops',
      },
      duration_modal: {
        content_title: 'Select the duration.',
      },
      manicure_modal: {
        button_remove: 'Remove',
        title: {
          manicure: 'Are you sure you want to remove the manicure?',
          pedicure: 'Are you sure you want to remove the pedicure?',
        },
      },
      min_price_modal: {
        content_1:
          'At Tolvik we apply a minimum booking amount of {{minimumPrice}}. Below this amount, it is not profitable enough for pros. You can either pay the difference or add services to reach the minimum {{minimumPrice}} amount.',
        content_2: '**Do you accept the additional costs of {{surcharge}}?**',
        title: 'Additional costs',
      },
      more_details: 'More details',
      popular_label: 'Popular',
      thai_massage_modal: {
        content:
          'Most Tolvik massage therapists that perform Thai massage are male. We advise you to open this request up to male professionals. Should we contact male massage therapists?',
        title: 'Can we contact male therapists for your session?',
      },
      titles: {
        new_catalog: {
          default: 'Your {{category}} services',
          with_customer_number: 'Your {{category}} services for the {{customer_number}} person',
        },
      },
    },
    previous_pros: {
      skip_choices_card: {
        text: {
          man: 'Tolvik will find the **best {{proProfession}} according to your availabilities.**',
          woman: 'Tolvik will find the **best {{proProfession}} according to your availabilities.**',
        },
        title: 'Skip and let Tolvik choose',
      },
      titles: {
        main: 'Want us to ask {{proJobWithArticle}} you already know?',
      },
    },
    recap: {
      cancellation_conditions: {
        text: {
          recurring: '**Free cancellation** up to {{hours}} hours before each session.',
          spot: '**Free cancellation** up to {{hours}} hours before the session.',
        },
        title: 'Cancellation conditions',
      },
      faq: {
        title: 'Frequently asked questions',
      },
      instant_tax_credit: {
        description: 'Your sessions at **{{priceAfterTax}}**, instead of {{price}}.',
        label: 'Save 50%',
        maintenance_mode:
          "The instant tax credit feature is currently undergoing maintenance. But don't worry, you can still activate it later from your customer account.",
        switch_label: 'Activate instant tax credit',
        title: 'Instant tax credit',
      },
      modification: {
        alert: {
          no_modification: {
            text: 'Your booking will remain the same.',
            title: 'You have not made any changes',
          },
          with_modifications: {
            text: 'Your request will be sent over to {{proName}} who can accept, refuse or offer an alternative.',
            title: {
              all_sessions: 'Modification of all your sessions',
              one_session: 'Modification of one session',
              spot: 'Modification of your session',
            },
          },
        },
        button: {
          no_changes: 'Go back to my booking',
          update: 'Confirm modifications',
        },
        toast: {
          content: {
            order: 'Your change request has been sent to {{proName}}.',
            potential: 'Your reservation has been modified.',
          },
        },
      },
      payment: {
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
        title: 'Payment details',
      },
      preauthorization_modal: {
        content: {
          text_1:
            "At Tolvik, you are charged the day after your session. When you book, we ask your bank a pre-authorisation to secure the payment. This is only an imprint, you won't be debited - although some banks may display it as such.",
          text_2:
            'Your session is cancelled? The pre-authorisation will be deleted and will disappear from your bank statement within a few days.',
        },
        title: 'Pre-authorisation payment',
      },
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
    },
    search_pros: {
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
          default: 'We are looking for the best massage therapist for you.',
          man: 'We are looking for the best massage therapist for you.',
          woman: 'We are looking for the best massage therapist for you.',
        },
      },
      titles: {
        main: 'Searching for your Tolvik pro',
      },
    },
    signup: {
      login_link: 'Log in',
      titles: {
        booking_tunnel: 'New to Tolvik? Register to continue',
      },
    },
    summary: {
      childcare: {
        back_button: 'Back to home screen',
        book: 'Organise a meeting',
        book_description: 'For a call at your convenience',
        call_me_back: 'Call me back today',
        call_me_back_description: 'For a call within the day',
        call_me_back_success: {
          description: 'We will contact you during the day at the following number: {{phoneNumber}}.',
          title: '**Noted {{firstname}}**',
        },
        contact: {
          title: 'Tolvik child care manager',
        },
        launch_research: 'Start looking for a nanny',
        launch_research_description: 'To find my nanny',
        reassurance_text: 'people with a meeting have **found their ideal nanny**, have you?',
        success_percentage: '98%',
        title: 'Almost there...',
      },
      modification: {
        modify_prestations_modal: {
          new_price: 'New price: {{price}}',
          previous_price: 'Old price: ',
          text: 'I confirm the request for modification. ',
          text_with_pro:
            'I confirm the request for modification which must be validated by {{proFirstName}}.',
          title: 'Modify appointment ',
        },
      },
      same_session_modal: {
        button: {
          next: 'Yes, book',
        },
      },
    },
  },
};

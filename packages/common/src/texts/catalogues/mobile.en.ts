/*
 * Holds the English wording of the mobile app as one nested constant of plain strings, with no
 * functions and no logic. Texts are grouped by where they show up, such as alerts, shared
 * components, modals, navigation titles and screens, and a caller reaches one by its key path. The
 * French catalogue is imported as a type only, so it sets the shape this object must have and adds
 * nothing at runtime. Values that vary are left as named placeholders inside the strings, and
 * wording that depends on a count or on gender is split into sibling keys such as one/other or
 * man/woman.
 */
import type { mobileFr } from './mobile.fr';

/**
 * The annotation makes the compiler reject a key that is missing here or absent from the French
 * catalogue, so add, rename or remove keys in both together. It compares structure, not the text
 * inside strings: a misspelt placeholder still compiles. Both {{name}} and %{name} forms occur, so
 * keep the form and name a string already uses unless the code filling it changes too. With a
 * count of 1, messages.unread_count.one reads "1 unread message". Keys under bookings.stage are
 * matched exactly, spaces and capitals included, and several share a label: 'No Pros' and 'Not
 * Honored' both give "Cancelled". Double asterisks and \n\n are part of the text.
 */
export const mobileEn: typeof mobileFr = {
  alerts: {
    email_taken_error: {
      title: 'Log in ',
      content_1: 'A Tolvik account with the email {{email}} already exists!',
      content_2: 'To continue with this email address, please log in. ',
      buttons: {
        change_email: 'Close ',
        sign_in: 'Sign in ',
      },
    },
    failed_change: {
      account_deletion: 'Error whilst deleting your account',
      booking: 'Error whilst sending your booking',
      call_back: 'Error whilst sending your call-back request',
      cancellation: 'Error whilst cancelling your booking',
      card: 'Error whilst saving your card',
      card_deletion: 'Error whilst deleting your card',
      change: 'Error whilst saving your change',
      late_pro: 'Error whilst reporting that your pro is late',
      membership_cancellation: 'Error whilst cancelling your Club Tolvik membership',
      message: 'Error whilst sending your message',
      modification: 'Error whilst changing your booking',
      new_pro: 'Error whilst asking for another pro',
      password_reset: 'Error whilst resetting your password',
      pause: 'Error whilst pausing your sessions',
      profile: 'Error whilst saving your personal information',
      proposal: 'Error whilst answering the proposal',
      tax_credit: 'Error whilst changing your instant tax credit',
      tip: 'Error whilst sending your tip',
    },
  },
  bookings: {
    stage: {
      Accepted: 'Confirmed',
      Cancelled: 'Cancelled',
      Done: 'Finished',
      'No Pros': 'Cancelled',
      'Not Honored': 'Cancelled',
      'Pro Cancellation': 'Cancelled',
      Proposed: 'Saved',
      Received: 'Saved',
    },
  },
  components: {
    administrative_documents_faq: {
      title: 'All about your certificates',
      questions: {
        what_is_it: {
          title: 'What is a tax certificate?',
          content:
            'A tax certificate sums up everything you have spent on home services with Tolvik over the year.\n\nIt entitles you to a 50% tax credit in France: half of what you paid for your sessions comes back to you.',
        },
        for_whom: {
          title: 'Who is it for?',
          content:
            "Anyone who is a tax resident in France and has booked cleaning or childcare at home. If you don't pay income tax, the credit is paid out to you.",
        },
        when: {
          title: 'When will I get my certificate?',
          content:
            'Every spring, before the French tax return season opens. You will find it right here, ready to download.',
        },
        how_to: {
          title: 'How do I claim my tax credit?',
          content:
            '1. Download your certificate.\n\n2. When you fill in your French tax return online, open the section on tax reductions and credits, then “Services à la personne”.\n\n3. Enter the amount shown on your certificate.\n\nThere is no need to attach the document: just keep it safe, in case the tax office asks for it.',
        },
        instant_tax_credit: {
          title: 'I have activated instant tax credit, what should I do?',
          content:
            'Hardly anything! You have already had your tax credit, as you only paid half the price of your sessions. The amounts are pre-filled in your tax return: simply check that they match your certificate.',
        },
        different_cleaning_pros: {
          title: 'I have had household sessions carried out by various Tolvik professionals',
          content:
            'You will get one certificate for each pro. Add up the amounts of all your certificates, then enter the total in your tax return.',
        },
        childcare: {
          title: 'I have booked childcare',
          content:
            'On top of your tax certificate, you will get a certificate every month to send to the CAF. You will find it in the CAF tab.\n\nIf the CAF pays you an allowance, remember to deduct it from the amount you enter in your tax return.',
        },
      },
    },
    basket_preview: {
      title: 'My basket ',
      down_arrow_icon_label: 'Open basket',
      up_arrow_icon_label: 'Closed basket ',
    },
    booking_list_item: {
      appointment_with: '**{{dateFormat}}** with {{proFirstName}}',
      not_confirmed_appointment: 'Desired on {{dateFormat}}',
    },
    calendar: {
      previous_month: 'Previous month',
      next_month: 'Next month',
      selected_day: 'selected',
    },
    counter_proposals: {
      pro_picture: '{{firstName}} picture',
      no_review_yet: 'New talent',
      sessions: {
        zero: '({{count}} sessions)',
        one: '({{count}} session)',
        other: '({{count}} sessions)',
      },
      proposition: {
        one: 'I can suggest you the **{{date}}**.',
        other: 'I can suggest you the:',
      },
      accept: {
        one: 'Accept this time slot',
        other: 'Accept a time slot',
      },
    },
    credit_card: {
      card_icon: 'Logo {{brand}}',
      credit_card_label: 'Bank card {{brand}}, with last digits {{last4}}',
      exp_date: 'Expiration {{expDate}}',
      remove_credit_card: 'Delete the bank card {{brand}}, finishing with {{last4}}',
    },
    download_invoices: {
      download: 'Download my invoice ',
      error: 'An error occurred whilst downloading your invoice ',
      filename: 'tolvik-invoice {{id}}',
    },
    footer: {
      cgu: 'Terms of service',
      privacy_policy: 'Privacy policy',
    },
    phone_country_picker: {
      title: 'Choose a country',
      filter: 'Search for a country',
      button: 'Change country: {{country}}',
    },
    pro_gender: {
      title: 'I wish',
      absolutely: 'Absolutely ',
      man: 'a male therapist ',
      woman: 'a female therapist',
      dont_care: 'no preference',
    },
    pro_picture: {
      photo_of: 'photo of {{firstName}}',
    },
    rate_stars: {
      full_star: 'A full star',
      half_star: 'A half star',
      empty_star: 'An empty star',
    },
    struck_out_text: {
      a11y_label: '{{text}}, crossed out',
      instead_of: '{{current}} instead of {{previous}}',
      instead_of_date: '{{current}} instead of {{previous}}',
    },
  },
  modals: {
    add_credit_card: {
      title: 'New credit card',
      add_success: 'Your new card has been added.',
    },
    delete_credit_card: {
      title: 'Delete',
      about_to_delete: 'You are about to delete your bank card.',
      delete_success: 'Your card has been removed.',
    },
    booking_cancel: {
      title: 'Why are you cancelling?',
      reason_for_cancellation: 'Reason for cancelling',
      placeholder_tell_us_more: 'Please specify the reason (5 characters minimum)',
      second_dropdown_placeholder: 'Please specify...',
      found_your_pro: 'Tell us more, so we can try and help you out.',
      uncancellable: 'You cannot cancel this order, please contact customer service',
      find_better_profile_text: 'We will find another suitable profile',
      cancel_button: 'Cancel my booking',
      cancel_loading: 'Cancelling...',
      cancel_anyway_link: "I'd rather cancel",
      change_booking_button: 'Modify my booking',
      change_pro_button: 'Continue with another pro',
      contact_pro: 'Contact {{proName}}',
      keep_booking_button: 'Keep my booking',
      keep_booking_female_button: 'Continue with a female pro',
      keep_booking_pro_button: 'Continue with {{proName}}',
      fees: {
        title: 'Cancellation fees',
        all_sessions:
          'Your next session is in {{time}}, we will apply a cancellation fee of {{fee}} to compensate the pro.',
        other_cases:
          'This session is in {{time}}, we will apply a cancellation fee of {{fee}} to compensate the pro.',
        after_start:
          'The start time of your session has passed, we will apply a cancellation fee of {{fee}} to compensate the pro.',
      },
      recurrent_order_cancel: {
        titles: {
          main: 'What do you want to cancel?',
        },
        options: {
          only_this: 'Only one session',
          all: 'All my appointments',
        },
      },
      tolvik_club: {
        alert: {
          title: 'End of Club benefits',
          content:
            'You currently benefit from Tolvik Club perks thanks to your regular cleaning booking. By cancelling, you will lose these benefits for your future bookings.',
        },
      },
      cancel_reasons: {
        unexpected_event: {
          label: 'I am no longer available',
          order: {
            change_possible_text:
              'Something came up? This can happen! You can change **the date or time** of your booking **free of charge.**',
            change_not_possible_text:
              'Something came up? You cannot edit your session anymore. **You can contact the pro directly to suggest another date.** If they accept, they can change the session for you.',
          },
          potential: {
            text: 'Something came up? This can happen! You can change **the date or time** of your booking **free of charge.**',
          },
        },
        confused_about_next_step: {
          label: 'I do not understand how this works',
          text_wanted_pro_choices: {
            zero: 'So here we are: we have received your booking request. We are currently looking for your {{proJob}}. **Your appointment will be confirmed on {{noProTime}} at the latest.** If no pro is available, we will cancel your booking free of charge. **In any case, you do not have to do anything, we take care of everything!**',
            one: 'So here we are: we have received your booking request. We are checking {{proNames}} availabilities. **Your appointment will be confirmed on {{noProTime}} at the latest.** If no pro is available, we will cancel your booking free of charge. **In any case, you do not have to do anything, we take care of everything!**',
            other:
              'So here we are: we have received your booking request. We are checking the availabilities of {{proNames}}. **Your appointment will be confirmed on {{noProTime}} at the latest.** If no pro is available, we will cancel your booking free of charge. **In any case, you do not have to do anything, we take care of everything!**',
          },
        },
        duplicate: {
          label: 'This booking is a duplicate',
        },
        wants_other_pro: {
          label: "I'm not happy with the pro",
          second_dropdown: {
            more_confortable_with_female: 'I am more comfortable with a female pro',
            other: 'Other reason',
          },
          texts: {
            more_confortable_with_female_and_pro_good_rating:
              'What about giving a male cleaner a chance? At Tolvik a third of pros are men and they have **just as many positive reviews as women.** {{proName}}, a vetted pro, is rated an average of {{averageRating}}. Let’s overcome biased ideas, cleaning is not a job only for women!',
            more_confortable_with_female_and_pro_bad_rating:
              'What about giving a male cleaner a chance? At Tolvik a third of pros are men and they have **just as many positive reviews as women.** Let’s overcome biased ideas, cleaning is not a job only for women!',
            other:
              'If you’d like, we can find you another domestic cleaner to make your home shine bright like a diamond.',
          },
        },
        asked_by_pro: {
          label: 'My pro asked me to cancel',
        },
        itc_issue: {
          label: 'I have an issue with instant tax credit',
        },
        other_solution: {
          label: "I've found another solution",
        },
        other_solution_family: {
          label: 'Friends and family',
        },
        other_solution_competitor: {
          label: 'Competitor',
        },
        other_solution_other: {
          label: 'Other',
        },
        needs_changed: {
          label: 'My requirements have changed',
        },
        too_expensive: {
          label: 'Too expensive',
        },
        simulation: {
          label: 'I just wanted a quote',
        },
        not_eligible_childcare: {
          label: 'Child not eligible (under 3 yrs)',
        },
        lack_pro_information: {
          label: 'Not enough info about the pro',
        },
        complicated_management: {
          label: "It's too complicated",
        },
        other: {
          label: 'Other',
        },
      },
    },
    change_pro: {
      cleaning: {
        title: 'Change cleaner ',
        description:
          "Warning: This change **will cancel all the sessions planned with your household help** and we'll start looking for a new household help.",
      },
      childcare: {
        title: 'Change nanny',
        description:
          "Warning: This change **will cancel all the sessions planned with your nanny** and we'll start looking for a new nanny.",
      },
    },
    modify_appointment: {
      title: 'Change of time slot',
      text: 'I confirm the changes in time slot.',
      text_with_pro: 'I confirm the changes in time slot that must be validated by %{proFirstName}',
      new_primary: 'New time slot: ',
      new_secondaries: 'Other availabilities: ',
      previous_price: 'Old price: ',
      new_price: 'New price: ',
      cancel: 'Cancel',
      confirm: 'Confirm',
    },
    push_permission_request: {
      title: 'Notifications ',
      activate: 'Enable your notifications to get the best Tolvik experience!',
      essential: 'We will contact you only for the important information:',
      alerts: 'confirmation of your appointment, message from your pro... ',
      buttons: {
        activate: 'Activate 🎉',
        later: 'Later ',
      },
    },
    rating_request: {
      title: 'Rate us ',
      header: {
        satisfied: 'Satisfied with Tolvik?',
        stars: 'Tell us with stars!',
      },
      buttons: {
        rate_now: 'Our pleasure!',
        rate_later: 'Later ',
      },
    },
    version_check: {
      title: 'A new version is available',
      update: 'Update',
      skip: 'Later',
    },
  },
  navigation: {
    administrative_documents: 'My certificates',
    appointment_cleaning_calendar: 'Date of the session',
    bookings: 'My sessions',
    booking_infos: 'Information',
    booking_messages: 'Messages',
    caf_documents: 'CAF',
    childcare_activities: 'Activities',
    childcare_allowance: 'CAF assistance',
    childcare_child_selection: 'Children to look after',
    childcare_prestations: 'Type of childcare',
    childcare_recurrent_appointment_schedules: 'Childcare schedule',
    childcare_spot_appointment: 'Childcare date',
    cleaning_frequency: 'Frequency',
    credit_cards: 'Bank cards',
    customer_selection: 'Who is it for?',
    diagnostic: 'Diagnostic',
    history: 'History',
    instant_tax_credit_webview: 'Instant tax credit',
    location_selection: 'Address',
    main_tabs: 'Home',
    messages: 'Messages',
    my_account: 'My account',
    payment: 'Payment',
    payment_methods: 'Payment methods ',
    prestation_details: 'Service details',
    recurrence_order_details: 'My session in detail',
    signup: 'Sign up',
    signup_choice: 'Sign up',
    sign_in: 'Login',
    sponsorship: 'Sponsorship',
    summary: 'Summary',
    tax_documents: 'Tax credit',
    upcoming: 'Upcoming ',
    appointment: {
      primary_title: 'My appointment',
      secondary_title: 'My other availabilities',
    },
    tabs: {
      home: 'Book',
      bookings: 'Sessions',
      messages: 'Messages ',
      my_account: 'My Account',
    },
  },
  screens: {
    sign_in: {
      connect: 'Log in',
      forgotten_password: 'Forgot your password?',
    },
    forgotten_password: {
      title: 'Reset password',
      content: "Enter your email address and we'll send you a link to choose a new password.",
      validate_button: 'Reset my password',
      back_button: 'Back to home screen',
    },
    home: {
      header_title: {
        signed_in: 'Nice to see you again',
        not_signed_in: 'We come to your place?',
      },
      notifications: {
        title: 'Notifications',
        list: 'Notifications list',
        messages: {
          title: 'New message',
          content: '%{name}, your %{title} has sent you a message !',
        },
        counter_proposal: {
          title: 'Another availability? ',
          content: '%{first_name} suggests another time',
        },
        counter_proposals: {
          title: 'Another availability? ',
          content: 'A few pros suggested another time. ',
        },
        counter_proposal_pro_cancellation_not_renew: {
          title: 'Appointment with %{pro_name}',
          content: '%{cancelled_pro_name} has had to cancel but %{pro_name} will carry out the service.',
        },
        proposal_exclusive_pro_no_response: {
          title: 'No news from %{first_name}',
          content: 'How would you like to proceed? We can contact other pros.',
        },
        order_debit_failed: {
          title: 'Your payment has failed. ',
          content: 'To maintain your appointment, please finalise payment here. ',
        },
        order_debit_preauthorization_failed: {
          title: 'pre-authorization failed',
          content: 'To go ahead with your appointment, please confirm the banking pre-authorisation here. ',
        },
        order_pro_change_applied: {
          title: 'Request modification ',
          content: 'Your %{pro_title} %{pro_name} has modified your booking. ',
        },
        order_exclusive_pro_cancellation: {
          title: '%{pro_name} is unavailable ',
          content: 'How would you like to proceed? We can contact other pros.',
        },
        order_tip: {
          title: 'So, great session?',
          content: 'Did you enjoy your appointment with {{pro_first_name}}? Let your pro know with a tip!',
        },
      },
      booking: {
        title: 'Next session',
      },
      newsfeed: {
        title: 'What’s new?',
      },
      spotlight_prestations: {
        title: 'Our clients love it',
        from: 'From {{price}}',
        price_after_tax_credit: 'From {{totalPrice}}, or {{totalPriceTaxCredit}} after tax credit',
      },
      reassurance: {
        title: 'You can trust us',
        sections: {
          how_it_work: {
            title: '**Easy and secure booking**',
            subtitle: 'How does it work?',
            modal: {
              title: 'How does it work?',
              content:
                '📱 **Choose your service** and book in a few taps in the app.\n\n💬 **We select the best pro** for you. Get ready for the session together in the Messages tab.\n\n🏠 **Your pro comes to your home.** All you have to do is enjoy!',
            },
          },
          pros: {
            title: '**Vetted pros near you**',
            subtitle: 'You deserve what’s best',
            modal: {
              title: 'The best pros near you',
              content:
                '**We vet every pro**: their identity, their experience and their qualifications.\n\nFor each session, **we choose the best one** based on their clients’ ratings and how close they are to your home.',
            },
          },
          cancellation_before_session: {
            title: '**Free cancellation**',
            subtitle: 'Up to 24hrs before the session starts',
            modal: {
              title: 'No longer available for your session?',
              content:
                '**Cancellation is free up to 24 hours before the session.**\n\nAfter that, a fee applies to compensate your pro, who kept this time slot for you.',
            },
          },
          tolvik: {
            title: '**Insured by Tolvik**',
            subtitle: 'In case of damage, you are covered',
            modal: {
              title: 'Insured by Tolvik',
              content:
                'A mishap during your session? Don’t worry, **Tolvik’s insurance covers damage** caused by a Tolvik pro at your home.',
            },
          },
        },
      },
      contact: {
        text: 'The Velmora is here for you **Ask a question**',
      },
      nps: {
        opening: {
          title: 'What do you think of the Tolvik app?',
          left_text: 'Can do better...',
          right_text: 'Love it!',
        },
        feedback: {
          title: 'How can we improve the Tolvik app?',
          placeholder: 'Your feedback matters to us',
        },
        ending_title: 'Thank you, your feedback is important to us!',
      },
    },
    bookings_list: {
      loading: 'Loading your sessions...',
      empty_list_title: 'No booking recorded!',
      empty_list_text: 'Book',
    },
    bookings_history: {
      loading: 'Loading your sessions...',
      empty_list_title: 'No booking recorded!',
      empty_list_text: 'Book',
    },
    bookings_list_not_connected: {
      title: 'Log in to see appointments',
      text: "Once you log in, you'll see upcoming bookings here..",
      login: 'Log In',
    },
    messages: {
      no_messages: 'You have no messages',
      unread_message_a11y: 'Unread message',
      unread_count: { one: '{{count}} unread message', other: '{{count}} unread messages' },
      not_connected: {
        title: 'Log in to see messages',
        text: "Once you log in, you'll see messages from Tolvik pros here.",
        login: 'Log In',
      },
    },
    booking_infos: {
      progress_card: {
        title: {
          potential: 'Request registered, now what?',
          cancel: 'Session cancelled',
          order_delivered: 'Session done',
          order_accepted: {
            free_meeting: 'Free meeting confirmed',
            no_recurrence: 'Confirmed session',
            with_recurrence: 'Next session',
          },
        },
        content: {
          order: {
            confirmed: '{{proName}} will be at your home **{{date}}.**',
            free_meeting:
              "Huray! {{proName}} has agreed to meet you. She'll be coming to your home on **{{date}}.**",
          },
          potential: {
            recurring_childcare:
              "We'll take care of everything! We'll soon be offering you the chance to meet up to three nannies matching your criteria, free of charge.",
            multiple_recurrence: {
              zero: 'We are selecting your {{proJob}}. Your sessions will be confirmed by {{date}}',
              one: 'We are checking {{proNames}} availabilities. Your sessions will be confirmed by {{date}}.',
              other:
                'We are checking the availabilities of {{proNames}}. Your sessions will be confirmed by {{date}}.',
            },
            no_recurrence: {
              zero: 'We are selecting your {{proJob}}. Your session will be confirmed by {{date}}',
              one: 'We are checking {{proNames}} availabilities. Your session will be confirmed by {{date}}.',
              other:
                'We are checking the availabilities of {{proNames}}. Your session will be confirmed by {{date}}.',
            },
          },
          cancelled: {
            cancel_without_fee: 'You will not be charged.',
            cancel_with_fee: 'You will be charged {{fee}} of cancellation fee.',
            bank_imprint:
              'If a credit card imprint appeared on your bank statement, it will disappear in a few days.',
            no_pros:
              'We are sorry, no pro was available in your area. You will not be charged. Next time, add several time slots to your booking: you will be more likely to find a pro.',
            not_honored_1:
              '{{proName}} was not able to make it. We are doing everything we can to make sure this does not happen again.',
            not_honored_2: 'You will not be charged.',
          },
        },
        primary_button: {
          pro_late: '{{proName}} is late, what should I do?',
          open_sat_survey: 'Rate my session',
        },
        secondary_button: {
          show_details: 'Get ready for my session',
          give_tip: 'Tip {{proName}}',
        },
        link: {
          show_details: 'More info',
          report_issue: 'Report an issue',
        },
        alert: {
          report_issue:
            "We are sorry that everything didn't go as planned. **We will come back to you as soon as possible. Please click on the next notification you receive.**",
        },
      },
      cancel: {
        title: 'Cancellation conditions',
        text: '**Free cancellation** up to {{hours}} hours before the session.',
        order_recurrence_text: {
          spot: '**Free cancellation** up to {{hours}} hours before the session.',
          recurring: '**Free cancellation** up to {{hours}} hours before each session.',
          all_sessions: '**Free cancellation** up to {{hours}} hours before each session.',
        },
        button: 'Cancel my session',
        order_recurrence_button: {
          spot: 'Cancel my session',
          recurring: 'Cancel one or all my sessions',
          all_sessions: 'Cancel all my sessions',
        },
      },
      booking_basket: {
        title: {
          request: 'My request',
          spot: 'My session in details',
          recurrent: 'My sessions in details',
        },
      },
      cleaning: {
        modify_link: {
          spot: 'Edit my session',
          recurring: 'Edit one or all my sessions',
          all: 'Edit all my sessions',
        },
      },
      modify_cleaning_orders_modal: {
        title: 'What do you want to change?',
        actions: {
          one_session: 'Only one session',
          all_my_sessions: 'All my sessions',
        },
      },
      modification_button_disabled: 'Modification requested ',
      only_pro_no_response: 'My usual pro is taking time to answer',
      switched_to_preferred_pro_alert:
        "Your request to change has been received, we'll get back to you **soon with a new profile.**",
      counter_proposals: {
        title: {
          one: 'Different time slot suggestion',
          other: 'Different time slots suggestions',
        },
        success_message:
          "You have accepted {{proName}}'s suggested time slot, your appointment will be on the {{newAppointment}}.",
        modals: {
          accept: {
            title: 'Accept a time slot',
            warning_another_day: 'Please note that {{proName}} suggests a different day from your request.',
          },
          refuse: {
            title: 'What do you want to do next?',
            no_exclusive_pro: {
              add_disponibility: {
                title: 'Add availabilities to my booking',
                content: 'We will send your new availabilities to the pros.',
              },
              accept_other_pros: {
                title: 'Waiting for other pros to respond',
                content: "We will send you your {{proJob}}'s profile by {{noProTime}}.",
              },
              no_more_propositions: {
                title: 'No more offers different from my selected times',
                content: 'I don’t have any flexibility on my selected time slots',
              },
            },
            one_exclusive_pro: {
              add_disponibility: {
                title: 'Add availability',
                content: 'We will send the new availabilities to {{proName}}.',
              },
              accept_other_pros: {
                title: 'Offer to other pros',
                content: {
                  man: "We'll find the best {{proJob}} for you based on your availabilities.",
                  woman: "We'll find the best {{proJob}} for you based on your availabilities.",
                },
              },
              cancel: {
                title: 'Cancel my booking',
                content: 'No hard feelings ;)',
              },
            },
            multiple_exclusive_pros: {
              add_disponibility: {
                title: 'Add availability',
                content: {
                  man: 'We will send the new availabilities to the {{proJob}} you have selected.',
                  woman: 'We will send the new availabilities to the {{proJob}} you have selected.',
                },
              },
              accept_other_pros: {
                title: 'Offer to other pros',
                content: {
                  man: "We'll find the best {{proJob}} for you based on your availabilities.",
                  woman: "We'll find the best {{proJob}} for you based on your availabilities.",
                },
              },
              wait: {
                title: 'Wait...',
                content: "We will get back to you with your {{proJob}}'s profile by {{noProTime}}.",
              },
            },
          },
        },
        refuse_success: {
          accept_other_pros:
            'We will contact other Tolvik pros for you. We will send you the profile of your {{proJob}} **before {{noProTime}}.**',
          cancel: 'We have cancelled this {{universe}} session. See you soon!',
          wait: 'Noted, we’ll get back to you soon.',
          no_more_proposition: {
            man: 'Noted, you will not receive any more offers that differ from your booking request. As soon as a {{proJob}} accepts, we’ll send you their profile.',
            woman:
              'Noted, you will not receive any more offers that differ from your booking request. As soon as a {{proJob}} accepts, we send you their profile.',
          },
        },
      },
      counter_proposal_obsolete_modal: {
        title: "This proposal isn't available anymore",
        content:
          "The agenda of your pro filled up in the meantime. **We're still searching for {{one}} {{proJob}} for you.**",
        primary_button: 'Got you',
      },
      pro: {
        pro_profile: 'Your pro',
        contact: 'Contact {{proName}}',
        new_talent: 'New talent',
        about_me: {
          title: 'About me',
          content:
            "Hi, my name is {{proName}}, and I will be your {{proJob}}. Don't hesitate to contact me to get ready for the session. See you soon!",
        },
        orders_done: {
          default: '({{ordersCount}} sessions)',
          average_pro: '{{ordersCount}} sessions done',
        },
        change_pro: {
          cleaning: 'Change cleaner',
          childcare: 'Change nanny',
        },
        more_info: {
          profile: 'See profile',
          send_message: 'Send message',
        },
        reviews: {
          show_button: 'Show recent reviews',
          hide_button: 'Hide reviews',
        },
        pro_review: {
          full_star: 'A full star',
          half_star: 'A half star',
          empty_star: 'An empty star',
        },
        reassurance: {
          verified: {
            beauty: 'Vetted and background checked',
            childcare: 'Vetted and background checked',
            cleaning: 'Vetted and background checked',
            haircut: 'Vetted and background checked',
            massage: 'Vetted and background checked',
            sports_coaching: 'Vetted and background checked',
          },
          cleaning_charter: 'Signed the Tolvik charter',
          tolvik: {
            man: 'Insured with Tolvik',
            woman: 'Insured with Tolvik',
          },
          find_out_more_button: 'Find out more',
          modal: {
            title: 'You are in good hands',
            pro_img_alt: 'A pro with a medal',
            vetted_profile: {
              title: 'Vetted profiles',
              content: {
                beauty:
                  'We always check who is coming to your home. We conduct a thorough background check and check for their diplomas. Every pro is vetted, tested for their skills.',
                childcare:
                  'We always check who is coming to your home. We conduct a thorough background check. Every pro is vetted and tested for their skills.',
                cleaning:
                  'We always check who is coming to your home. We conduct a thorough background check. Every pro is vetted and tested for their skills.',
                haircut:
                  'We always check who is coming to your home. We conduct a thorough background check and check for their diplomas. Every pro is vetted, tested for their skills.',
                massage:
                  'We always check who is coming to your home. We conduct a thorough background check and check for their diplomas. Every pro is vetted, tested for their skills.',
                sports_coaching:
                  'We always check who is coming to your home. We conduct a thorough background check and check for their diplomas. Every pro is vetted, tested for their skills.',
              },
            },
            cleaning_charter: {
              title: 'The Tolvik charter',
              content:
                'Tolvik pros have agreed to respect our charter. It states our quality requirements as well as respect for clients.',
              button: 'Read the charter.',
            },
            insurance: {
              tolvik: {
                title: 'Insurance included via Tolvik',
                content:
                  'An issue during your session? Don’t worry, Tolvik covers damages caused by a Tolvik pro at your home.',
              },
            },
          },
        },
      },
      late_pro: {
        modal: {
          title: '{{proName}} is late',
          content: {
            line_1:
              'We apologise on behalf of {{proName}} about the delay. Most of the time this is due to public transport or parking issues.',
            line_2: "**Do you want to report {{proName}}'s delay? We will contact {{pronoun}} directly.**",
            line_3:
              "In case of report, we will contact {{proName}}. If {{proName}} does not contact you, we will come back to you within 20 mins to confirm your pro's arrival and avoid undue billing.",
          },
          button: {
            primary: 'Report',
            secondary: 'Cancel',
          },
        },
        success:
          "We received your report, we will contact {{proName}} immediately. We will come back to you in 20 minutes to confirm your pro's arrival.",
      },
      give_tip: {
        modal: {
          title: 'Give a tip',
          did_you_enjoy: 'Did you enjoy your session?',
          no_commission: '(100% of your tip amount will go to {{proName}})',
          button: 'Send to {{proName}}',
          toggle: {
            predefined: 'Choose another amount',
            custom: 'Choose a pre-defined amount',
          },
        },
        success:
          'Wow, have we already told you that you are amazing? Your tip of {{amount}} has been transferred to {{proName}}, thank you!',
        error: 'You can only tip up to 24 hours after your session.',
      },
      instant_tax_credit: {
        title: 'Instant tax credit',
        text: 'Only pay **{{amount}},** that is 50% of price.',
        link: 'Learn more',
        activate_button: 'Activate instant tax credit',
        deactivate_button: 'Deactivate instant tax credit',
        modal: {
          title: 'Deactivate instant tax credit ?',
          text_childcare:
            'You will no longer benefit from the immediate tax credit advance for future sessions and will be charged {{amount}} each week.',
          text_cleaning_recurring:
            'You will no longer benefit from the immediate tax credit advance from now on. You will be charged {{amount}} the day after your session.',
          text_cleaning_spot:
            'You will no longer benefit from the immediate tax credit advance and will be charged {{amount}} the day after the session.',
          deactivate_button: 'Deactivate',
        },
        alert: {
          account_created: {
            title: 'Account Instant tax credit created.',
            text_childcare:
              'Reminder: **finish the activation of the account with the URSSAF.** You can then ignore this message.  Your payments will be automatically validated on the URSSAF website.',
            text_cleaning:
              'Reminder: **finish the activation of the account with the URSSAF.** You can then ignore this message.  Your payments will be automatically validated on the URSSAF website **72 hours after the session.**',
            link: 'How to complete the activation?',
          },
          account_activated: {
            text_childcare:
              'Instant tax credit **activated.** Your payments will be automatically validated on the URSSAF website.',
            text_cleaning:
              'Instant tax credit **activated.** Your payments will be automatically validated on the URSSAF website **72h after the session.**',
          },
          activation_error: {
            text_1: 'Error during activation: {{errors}}',
            text_2: 'If the error persists, please write to us at {{supportEmail}} and attach a screenshot.',
          },
          order_has_not_debited_orders_or_is_cancelled: {
            instant_tax_credit_deactivated: 'You have not activated Instant tax credit for this session.',
          },
        },
      },
      pause_recurrence: {
        title: 'Put on hold my booking',
        text: 'Enjoy your time off.',
        button: 'Put on hold',
        already_paused_alert:
          'Your sessions are put on hold **from {{startDate}} to {{endDate}}.** You can only pause one booking at a time.',
        info_modal: {
          title: 'Put on hold',
          paragraph_1: 'You can pause your cleaning sessions free of charge for up to 2 months.',
          paragraph_2:
            'When you come back, your sessions will resume at the same time slots, with the same pro.',
        },
      },
      proposal_exclusive_pro_no_response_modal: {
        title: '{{proName}} is unavailable ',
        header: 'Unfortunately **{{proName}} is unavailable** at the times that you have chosen',
        which_action: 'How do you wish to proceed?',
        actions: {
          contact_other_pros: 'Contact other pros ',
          cancel_my_booking: 'Cancel my booking',
        },
      },
      recurrence_orders: {
        next_recurrences: {
          title: 'My upcoming sessions',
          button: {
            show_more: 'Show more sessions',
            show_less: 'Show less sessions',
          },
        },
      },
      faq: {
        title: 'Frequently asked questions',
        questions: {
          autopilot: {
            question: 'How does Tolvik choose my pro?',
            answer:
              'We compare the pros available near you: their clients’ ratings and loyalty, the share of bookings they honour and how far they are from your home. We then offer your session to the best match.',
          },
          no_pro: {
            question: "What happens if Tolvik doesn't find a pro?",
            answer:
              'Your booking is cancelled automatically, and so is the card imprint. You will not be charged and we will let you know by email.',
          },
          when_confirmed: {
            question: 'When will my booking be confirmed?',
            answer:
              'As soon as a pro accepts your session, and by {{noProTime}} at the latest. You will then be able to chat with your pro.',
          },
          when_payment: {
            question: 'When will the payment occur?',
            answer:
              'You will be charged the day after your session. A card imprint may show on your bank statement before that: it is not a payment and it will disappear on its own.',
          },
          itc: {
            question: 'Can I benefit from tax credit?',
            answer:
              'Yes, if you are a tax resident in France and have already filed a tax return there. You then get back 50% of the price of your sessions.',
          },
          communicate_potential: {
            question: 'How can I chat with my pro?',
            answer:
              'The chat opens as soon as your booking is confirmed. You can then write to your pro to get ready for the session.',
          },
          communicate_order: {
            question: 'How can I chat with {{proName}}?',
            answer:
              'Open the Messages tab of this booking: {{proName}} will get your message on the Tolvik Pro app.',
          },
          no_show: {
            question: "{{proName}} didn't come, what can I do?",
            answer:
              'We are sorry about that. Please answer the satisfaction survey you received after the time of the session: it is the quickest way for our team to get back to you.',
          },
          dissatisfied: {
            question: "I'm not satisfied by {{proName}}, what can I do?",
            answer:
              'After the session, you will receive a satisfaction survey by email and notification. Tell us what went wrong and we will get back to you.',
          },
          tip: {
            question: 'Can I give a tip?',
            answer:
              'Of course! Once the session is over, you can tip {{proName}} from this page. Tolvik takes no commission.',
          },
          tip_itc: {
            question: 'Can I give a tip?',
            answer:
              'Of course! Once the session is over, you can tip {{proName}} from this page. The full amount goes to your pro.',
          },
          wellness_changed: {
            question: 'Prestations have been added or removed, how can I edit my booking?',
            answer:
              'Up to 4 hours before the session, you can change your services from this page.\n\nAfter that, {{proName}} can do it from the Tolvik Pro app. You will get a notification to accept or turn down the change.',
          },
          cleaning_changed: {
            question: 'The duration of the session changed, how can I edit it?',
            answer:
              'Up to 4 hours before the session, you can change its duration from this page.\n\nAfter that, your pro can do it from the Tolvik Pro app. You will then just have to accept the change.',
          },
          where_invoice: {
            question: 'Where can I find my invoice?',
            answer: 'On this page, in the details of your session, as soon as the payment has gone through.',
          },
        },
      },
    },
    booking_pro_details: {
      about_pro_section: {
        title: 'About',
        location: '📍 {{distanceKm}}km from your home',
        age: '🎂 {{age}} years old',
        language: '💬 {{language}}',
      },
      intro: {
        title: 'Recommended',
        label: {
          childcare: 'Super nanny',
        },
        manager: {
          childcare: {
            first_name: '{{childcareManager}}',
            title: 'Childcare manager',
          },
        },
      },
      guarantees: {
        title: {
          man: 'His guarantees',
          woman: 'Her guarantees',
        },
        list: {
          licensed: {
            man: 'Licensed for childcare',
            woman: 'Licensed for childcare',
          },
          declared: {
            man: 'Declared “Service à la Personne”',
            woman: 'Declared “Service à la Personne”',
          },
          assessed: {
            man: 'Assessed during a situational interview',
            woman: 'Assessed during a situational interview',
          },
          no_criminal_record: {
            man: 'Has a clean criminal record',
            woman: 'Has a clean criminal record',
          },
          insured: {
            man: 'Insured by Tolvik',
            woman: 'Insured by Tolvik',
          },
        },
      },
    },
    booking_status_details: {
      title: {
        potential: "Your booking is now confirmed, what's next? ",
        order: 'Our tips for a successful session',
      },
      content: {
        potential: {
          alert:
            'Payment occurs the day after your session. A credit card imprint might appear on your bank statement, rest assured the debit will always happen the day after your session.',
          paragraph_1: {
            default: {
              title: '1 - We are selecting your {{pro}}',
              text: "We're contacting the best pros close to your place to check their availabilities.",
            },
            preferred: {
              title: '1 - We are contacting {{pros}}',
              text: {
                zero: '{{ifPronoun}} are not available, we will select another pro for you.',
                one: '{{ifPronoun}} is not available, we will select another pro for you.',
                other: '{{ifPronoun}} are not available, we will select another pro for you.',
              },
            },
            exclusive: {
              title: '1 - We are contacting {{pros}}',
              text: {
                zero: '{{ifPronoun}} are not available, you can ask for another pro or cancel your appointment.',
                one: '{{ifPronoun}} is not available, you can ask for another pro or cancel your appointment.',
                other:
                  '{{ifPronoun}} are not available, you can ask for another pro or cancel your appointment.',
              },
            },
          },
          paragraph_2: {
            title: '2 - Your appointment is confirmed',
            text: "You'll receive your pro's profile and can send them a message to get ready for the session.",
          },
          paragraph_3: {
            title: '3 - Enjoy your session',
            text: "Now it's time to relax!",
          },
        },
        order: {
          alert:
            'A credit card imprint might appear on your bank account but rest assured the debit will always happen the day after your session.',
          paragraph_1: {
            title: '1 - Before the session',
            text: {
              beauty: 'Contact {{proName}} to let {{pronoun}} know your needs.',
              cleaning: 'Contact {{proName}} to let {{pronoun}} know your needs. {{additionalPhrase}}',
              haircut: 'Contact {{proName}} to let {{pronoun}} know your needs.',
              massage: 'Contact {{proName}} to let {{pronoun}} know your needs.',
              sports_coaching: 'Contact {{proName}} to let {{pronoun}} know your needs.',
            },
            cleaning_extra: 'You can also fill-in the document below.',
            contact_pro_button: 'Contact {{proName}}',
            download_document_button: 'Download the info document',
          },
          paragraph_2: {
            title: '2 - The day of the session',
            text: {
              beauty:
                'Settle into a quiet, well-lit room, close to a power socket. Have a clean towel and a comfortable seat ready.',
              haircut:
                'Have a chair, a towel and a power socket close at hand. If your session includes a shampoo, make sure a sink or the shower is free.',
              massage:
                'Choose a quiet, warm room with enough space to walk around the massage table (about 2 by 3 metres). Have two clean towels ready.',
              sports_coaching:
                'Get in a spacious area of your home and make sure your have a steady wifi if your session is online. Up to 2 people can join the session for free. Beyond that, an additional cost of {{surchargePerPerson}}/person will be applied. Remember to let your coach know how many people will attend the session before the session.',
              cleaning: {
                description: {
                  cleaning: 'For a successful and respectful cleaning, please read',
                  link: 'our cleaning code of conduct.',
                  key_points: 'Here are the key points:',
                },
                bullet_points: {
                  cleaning: {
                    expectations: 'I explain my priorities and expectations at the start of the session.',
                    preparation: 'I tidy up the rooms to be cleaned before the session.',
                    material: 'I provide clean equipment in good working order.',
                    products: 'I provide cleaning products.',
                  },
                },
              },
            },
          },
          paragraph_3: {
            title: '3 - After your session',
            text: 'Tell us how your session went: your review helps your pro and other clients. And if you loved it, you can leave a tip!',
          },
        },
      },
    },
    celebration_order: {
      appointment_with: '{{universe}} session confirmed with {{proFirstName}} on {{date}}',
      button: 'Go to my booking',
      subtitle: {
        beauty: 'I feel pretty, oh so pretty!',
        childcare: 'Mary Poppins can put her umbrella away!',
        cleaning: 'Just whistle while we work!',
        haircut: 'Mamma mia, hair we go again!',
        massage: 'Relax, take it easy!',
        sports_coaching: "You've got the eye of the tiger!",
      },
    },
    pause_recurrence_pick_date_range: {
      title: 'Select the pause date and the resume date',
      introduction: 'You can put on hold your regular cleaning session for up to 2 months.',
    },
    pause_recurrence_confirmation: {
      title: 'Confirm you want to pause your cleaning session',
      introduction:
        'Your booking will be on hold from **{{startDate}} to {{endDate}}.** Your cleaning sessions will resume as per usual with {{proName}} at your usual time slots.',
      textarea: {
        placeholder: 'Please specify why you want to put your cleaning sessions on hold',
      },
      submit_button: 'Confirm',
      alert: {
        information: {
          fees: 'You are going to put on hold a session that starts in less than 24 hours. A **cancellation fee** of {{fees}} will apply to this session to compensate your pro.',
        },
        success: {
          content: 'Pause confirmed.',
        },
        error: {
          title: 'Error',
        },
      },
    },
    menu: {
      titles: {
        services: 'Tolvik',
        parameters: 'Parameters',
        help: 'Assistance',
      },
      items: {
        membership_management: 'The Tolvik Club',
        sponsorship: 'Sponsorship',
        gift_card: 'Give a gift card',
        payment_methods: 'Payment methods',
        personal_information: 'Personal information',
        administrative_documents: 'My certificates',
        help_center: 'Help centre',
        contact_us: 'Contact us',
        rating: 'Rate Tolvik',
      },
      disconnect: 'Log out',
      alerts: {
        membership_delete_success: 'Your Club Tolvik membership has been cancelled.',
      },
    },
    customer_profile: {
      title: 'Personal information',
      error: 'We were unable to save your change. Form contains errors.',
      pending_order_alert: 'You cannot change your address because you have an ongoing booking.',
      inputs: {
        address_details: {
          placeholder_optional: 'Address details (optional)',
        },
      },
      modal: {
        title: 'Modifications request',
        content: 'You have made some modifications. Do you want to confirm them?',
      },
      menu: {
        delete_account: 'Delete my account',
      },
    },
    account_delete_confirmation: {
      title: 'Do you want to leave us?',
      message:
        'Deleting your account will erase your personal information, your addresses and your booking history. You will no longer be able to download your invoices or certificates.',
      upcoming_sessions: 'Cancel your upcoming sessions first: you will not be able to do it afterwards.',
      cancel_button: 'Stay',
      delete_button: 'Delete permanently',
      deleted: 'Your account has been deleted.',
      modal: {
        title: 'Your account will be permanently deleted',
        content: 'You will not be able to recover your account. Do you really want to delete it?',
        ok: 'Okay, got it',
        error_title: 'Account deletion not possible',
      },
    },
    credit_cards: {
      add: 'Add a bank card',
      no_card_yet: 'No saved bank card',
      exp_date: '{{exp_month}}/{{exp_year}}',
    },
    tax_documents: {
      no_documents: 'Your certificates will appear here when they are available.',
    },
    caf_documents: {
      no_documents: 'Your certificates will appear here when they are available.',
    },
    sponsorship: {
      title: '{{sponsorshipAmount}} for your friends',
      explanation: "{{sponsorshipAmount}} off your friends' 1rst order.",
      share: 'Share your code: ',
      share_button: 'Share',
      modal: {
        title: 'Who would you like to recommend?',
        tolvik_logo: 'The Tolvik logo',
        tolvik_share:
          'Hello, discover Tolvik with my code %{code}: %{sponsorshipAmount} off your first beauty, massage or hair service on %{website}. See you soon!',
        image_label: 'A photo of {{proName}}',
        prestation: {
          one: '1 session at your place',
          other: '%{count} sessions at your place',
        },
        pro_share:
          'Hello, I recommend %{firstName}, %{jobs} Tolvik. Book on %{url}, %{sponsorshipAmount} off your first service with the code %{code}. See you soon!',
        share_button: 'Share',
      },
    },
    membership_management: {
      title: 'Member since {{date}}',
      tolvik_club_alt: 'The Tolvik Club',
      subtitle: {
        paid: 'The subscription that saves you time and money. {{pricePerMonth}}, no commitment, cancellable at any time.',
        recurrent:
          'You book a regular cleaning session. To thank you, we are offering you a subscription to the Tolvik Club (worth {{pricePerMonth}}). Enjoy!',
      },
      buttons: {
        manage_subscription: 'Manage my subscription',
        cancel_subscription: 'Cancel my subscription',
      },
      errors: {
        cancel_subscription: {
          title: 'An error has occurred',
        },
      },
      modals: {
        cancel_subscription: {
          title: '⚠️ You will lose your discounts on your future sessions',
          content:
            'By cancelling your Club membership, you will immediately lose your benefits and discounts for all your upcoming sessions. No further charges will occur for your membership.',
          button: 'Cancel my Club membership',
        },
      },
      faq: {
        title: 'Frequently asked questions',
        what_is_tolvik_club: {
          question: 'What is the Tolvik Club?',
          answer:
            'The Tolvik Club is our subscription programme. It gives you discounts on all our services, along with exclusive offers.',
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
        what_happens_on_cancel: {
          question: 'What happens if I cancel my regular cleaning session?',
          answer:
            "If you cancel your regular cleaning, your Tolvik Club subscription and its benefits end too. You'll get them back as soon as you book regular cleaning again.",
        },
      },
    },
  },
};

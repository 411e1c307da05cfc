import type { TextTree } from '../translate';

export const mobileEn: TextTree = {
  alerts: {
    email_taken_error: {
      buttons: {
        change_email: 'Close ',
        sign_in: 'Sign in ',
      },
      content_1: 'A Tolvik account with the email {{email}} already exists!',
      content_2: 'To continue with this email address, please log in. ',
      title: 'Log in ',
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
      questions: {
        different_cleaning_pros: {
          title: 'I have had household sessions carried out by various Tolvik professionals',
        },
      },
    },
    basket_preview: {
      down_arrow_icon_label: 'Open basket',
      up_arrow_icon_label: 'Closed basket ',
    },
    booking_list_item: {
      appointment_with: '**{{dateFormat}}** with {{proFirstName}}',
      not_confirmed_appointment: 'Desired on {{dateFormat}}',
    },
    counter_proposals: {
      accept: {
        one: 'Accept this time slot',
        other: 'Accept a time slot',
      },
      no_review_yet: 'New talent',
      pro_picture: '{{firstName}} picture',
      proposition: {
        one: 'I can suggest you the **{{date}}**.',
        other: 'I can suggest you the:',
      },
      sessions: {
        one: '({{count}} session)',
        other: '({{count}} sessions)',
        zero: '({{count}} sessions)',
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
    pro_gender: {
      absolutely: 'Absolutely ',
      dont_care: 'no preference',
      man: 'a male therapist ',
      title: 'I wish',
      woman: 'a female therapist',
    },
    pro_picture: {
      photo_of: 'photo of {{firstName}}',
    },
  },
  modals: {
    add_credit_card: {
      add_success: 'Your new card has been added.',
      title: 'New credit card',
    },
    booking_cancel: {
      cancel_button: 'Cancel my booking',
      cancel_reasons: {
        asked_by_pro: {
          label: 'My pro asked me to cancel',
        },
        complicated_management: {
          label: "It's too complicated",
        },
        confused_about_next_step: {
          label: 'I do not understand how this works',
          text_wanted_pro_choices: {
            one: 'So here we are: we have received your booking request. We are checking {{proNames}} availabilities. **Your appointment will be confirmed on {{noProTime}} at the latest.** If no pro is available, we will cancel your booking free of charge. **In any case, you do not have to do anything, we take care of everything!**',
            other:
              'So here we are: we have received your booking request. We are checking the availabilities of {{proNames}}. **Your appointment will be confirmed on {{noProTime}} at the latest.** If no pro is available, we will cancel your booking free of charge. **In any case, you do not have to do anything, we take care of everything!**',
            zero: 'So here we are: we have received your booking request. We are currently looking for your {{proJob}}. **Your appointment will be confirmed on {{noProTime}} at the latest.** If no pro is available, we will cancel your booking free of charge. **In any case, you do not have to do anything, we take care of everything!**',
          },
        },
        duplicate: {
          label: 'This booking is a duplicate',
        },
        itc_issue: {
          label: 'I have an issue with instant tax credit',
        },
        lack_pro_information: {
          label: 'Not enough info about the pro',
        },
        needs_changed: {
          label: 'My requirements have changed',
        },
        not_eligible_childcare: {
          label: 'Child not eligible (under 3 yrs)',
        },
        other: {
          label: 'Other',
        },
        other_solution: {
          label: "I've found another solution",
        },
        other_solution_competitor: {
          label: 'Competitor',
        },
        other_solution_family: {
          label: 'Friends and family',
        },
        other_solution_other: {
          label: 'Other',
        },
        simulation: {
          label: 'I just wanted a quote',
        },
        too_expensive: {
          label: 'Too expensive',
        },
        unexpected_event: {
          label: 'I am no longer available',
          order: {
            change_not_possible_text:
              'Something came up? You cannot edit your session anymore. **You can contact the pro directly to suggest another date.** If they accept, they can change the session for you.',
            change_possible_text:
              'Something came up? This can happen! You can change **the date or time** of your booking **free of charge.**',
          },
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
            other:
              'If you’d like, we can find you another domestic cleaner to make your home shine bright like a diamond.',
          },
        },
      },
      change_booking_button: 'Modify my booking',
      change_pro_button: 'Continue with another pro',
      contact_pro: 'Contact {{proName}}',
      fees: {
        all_sessions:
          'Your next session is in {{time}}, we will apply a cancellation fee of {{fee}} to compensate the pro.',
        other_cases:
          'This session is in {{time}}, we will apply a cancellation fee of {{fee}} to compensate the pro.',
        title: 'Cancellation fees',
      },
      keep_booking_button: 'Keep my booking',
      keep_booking_female_button: 'Continue with a female pro',
      keep_booking_pro_button: 'Continue with {{proName}}',
      recurrent_order_cancel: {
        options: {
          all: 'All my appointments',
          only_this: 'Only one session',
        },
      },
      second_dropdown_placeholder: 'Please specify...',
      tolvik_club: {
        alert: {
          content:
            'You currently benefit from Tolvik Club perks thanks to your regular cleaning booking. By cancelling, you will lose these benefits for your future bookings.',
          title: 'End of Club benefits',
        },
      },
      uncancellable: 'You cannot cancel this order, please contact customer service',
    },
    change_pro: {
      cleaning: {
        description:
          "Warning: This change **will cancel all the sessions planned with your household help** and we'll start looking for a new household help.",
        title: 'Change cleaner ',
      },
    },
    delete_credit_card: {
      about_to_delete: 'You are about to delete your bank card.',
      delete_success: 'Your card has been removed.',
      title: 'Delete',
    },
    modify_appointment: {
      new_price: 'New price: ',
      text_with_pro: 'I confirm the changes in time slot that must be validated by %{proFirstName}',
    },
    push_permission_request: {
      activate: 'Enable your notifications to get the best Tolvik experience!',
      alerts: 'confirmation of your appointment, message from your pro... ',
      buttons: {
        activate: 'Activate 🎉',
        later: 'Later ',
      },
      essential: 'We will contact you only for the important information:',
      title: 'Notifications ',
    },
    rating_request: {
      buttons: {
        rate_later: 'Later ',
        rate_now: 'Our pleasure!',
      },
      header: {
        satisfied: 'Satisfied with Tolvik?',
        stars: 'Tell us with stars!',
      },
      title: 'Rate us ',
    },
  },
  navigation: {
    administrative_documents: 'My certificates',
    booking_infos: 'Information',
    booking_messages: 'Messages',
    bookings: 'My sessions',
    caf_documents: 'CAF',
    credit_cards: 'Bank cards',
    diagnostic: 'Diagnostic',
    history: 'History',
    instant_tax_credit_webview: 'Instant tax credit',
    messages: 'Messages',
    my_account: 'My account',
    payment_methods: 'Payment methods ',
    recurrence_order_details: 'My session in detail',
    sponsorship: 'Sponsorship',
    tabs: {
      bookings: 'Sessions',
      home: 'Book',
      messages: 'Messages ',
      my_account: 'My Account',
    },
    tax_documents: 'Tax credit',
    upcoming: 'Upcoming ',
  },
  screens: {
    account_delete_confirmation: {
      delete_button: 'Delete permanently',
      modal: {
        error_title: 'Account deletion not possible',
        title: 'Your account will be permanently deleted',
      },
      title: 'Do you want to leave us?',
    },
    booking_infos: {
      cancel: {
        button: 'Cancel my session',
        order_recurrence_button: {
          all_sessions: 'Cancel all my sessions',
          recurring: 'Cancel one or all my sessions',
          spot: 'Cancel my session',
        },
        order_recurrence_text: {
          all_sessions: '**Free cancellation** up to {{hours}} hours before each session.',
          recurring: '**Free cancellation** up to {{hours}} hours before each session.',
          spot: '**Free cancellation** up to {{hours}} hours before the session.',
        },
        text: '**Free cancellation** up to {{hours}} hours before the session.',
      },
      cleaning: {
        modify_link: {
          all: 'Edit all my sessions',
          recurring: 'Edit one or all my sessions',
          spot: 'Edit my session',
        },
      },
      counter_proposal_obsolete_modal: {
        content:
          "The agenda of your pro filled up in the meantime. **We're still searching for {{one}} {{proJob}} for you.**",
        primary_button: 'Got you',
      },
      counter_proposals: {
        modals: {
          accept: {
            warning_another_day: 'Please note that {{proName}} suggests a different day from your request.',
          },
          refuse: {
            multiple_exclusive_pros: {
              accept_other_pros: {
                content: {
                  man: "We'll find the best {{proJob}} for you based on your availabilities.",
                  woman: "We'll find the best {{proJob}} for you based on your availabilities.",
                },
              },
              add_disponibility: {
                content: {
                  man: 'We will send the new availabilities to the {{proJob}} you have selected.',
                  woman: 'We will send the new availabilities to the {{proJob}} you have selected.',
                },
              },
              wait: {
                content: "We will get back to you with your {{proJob}}'s profile by {{noProTime}}.",
              },
            },
            no_exclusive_pro: {
              accept_other_pros: {
                content: "We will send you your {{proJob}}'s profile by {{noProTime}}.",
              },
            },
            one_exclusive_pro: {
              accept_other_pros: {
                content: {
                  man: "We'll find the best {{proJob}} for you based on your availabilities.",
                  woman: "We'll find the best {{proJob}} for you based on your availabilities.",
                },
                title: 'Offer to other pros',
              },
              add_disponibility: {
                content: 'We will send the new availabilities to {{proName}}.',
              },
              cancel: {
                content: 'No hard feelings ;)',
              },
            },
            title: 'What do you want to do next?',
          },
        },
        refuse_success: {
          accept_other_pros:
            'We will contact other Tolvik pros for you. We will send you the profile of your {{proJob}} **before {{noProTime}}.**',
          cancel: 'We have cancelled this {{universe}} session. See you soon!',
          no_more_proposition: {
            man: 'Noted, you will not receive any more offers that differ from your booking request. As soon as a {{proJob}} accepts, we’ll send you their profile.',
            woman:
              'Noted, you will not receive any more offers that differ from your booking request. As soon as a {{proJob}} accepts, we send you their profile.',
          },
          wait: 'Noted, we’ll get back to you soon.',
        },
        success_message:
          "You have accepted {{proName}}'s suggested time slot, your appointment will be on the {{newAppointment}}.",
        title: {
          one: 'Different time slot suggestion',
          other: 'Different time slots suggestions',
        },
      },
      faq: {
        title: 'Frequently asked questions',
      },
      give_tip: {
        error: 'You can only tip up to 24 hours after your session.',
        modal: {
          button: 'Send to {{proName}}',
          did_you_enjoy: 'Did you enjoy your session?',
          no_commission: '(100% of your tip amount will go to {{proName}})',
          title: 'Give a tip',
          toggle: {
            custom: 'Choose a pre-defined amount',
            predefined: 'Choose another amount',
          },
        },
        success:
          'Wow, have we already told you that you are amazing? Your tip of {{amount}} has been transferred to {{proName}}, thank you!',
      },
      instant_tax_credit: {
        activate_button: 'Activate instant tax credit',
        alert: {
          account_activated: {
            text_childcare:
              'Instant tax credit **activated.** Your payments will be automatically validated on the URSSAF website.**',
            text_cleaning:
              'Instant tax credit **activated.** Your payments will be automatically validated on the URSSAF website **72h after the session.**',
          },
          account_created: {
            link: 'How to complete the activation?',
            text_cleaning:
              'Reminder: **finish the activation of the account with the URSSAF.** You can then ignore this message.  Your payments will be automatically validated on the URSSAF website **72 hours after the session.**',
            title: 'Account Instant tax credit created.',
          },
          activation_error: {
            text_1: 'Error during activation: {{errors}}',
          },
          order_has_not_debited_orders_or_is_cancelled: {
            instant_tax_credit_deactivated: 'You have not activated Instant tax credit for this session.',
          },
        },
        deactivate_button: 'Deactivate instant tax credit',
        link: 'Learn more',
        modal: {
          deactivate_button: 'Deactivate',
          text_childcare:
            'You will no longer benefit from the immediate tax credit advance for future sessions and will be charged {{amount}} each week.',
          text_cleaning_recurring:
            'You will no longer benefit from the immediate tax credit advance from now on. You will be charged {{amount}} the day after your session.',
          text_cleaning_spot:
            'You will no longer benefit from the immediate tax credit advance and will be charged {{amount}} the day after the session.',
          title: 'Deactivate instant tax credit ?',
        },
        text: 'Only pay **{{amount}},** that is 50% of price.',
        title: 'Instant tax credit',
      },
      late_pro: {
        modal: {
          button: {
            primary: 'Report',
            secondary: 'Cancel',
          },
          content: {
            line_1:
              'We apologise on behalf of {{proName}} about the delay. Most of the time this is due to public transport or parking issues.',
            line_2: "**Do you want to report {{proName}}'s delay? We will contact {{pronoun}} directly.**",
            line_3:
              "In case of report, we will contact {{proName}}. If {{proName}} does not contact you, we will come back to you within 20 mins to confirm your pro's arrival and avoid undue billing.",
          },
          title: '{{proName}} is late',
        },
        success:
          "We received your report, we will contact {{proName}} immediately. We will come back to you in 20 minutes to confirm your pro's arrival.",
      },
      modification_button_disabled: 'Modification requested ',
      modify_cleaning_orders_modal: {
        actions: {
          all_my_sessions: 'All my sessions',
          one_session: 'Only one session',
        },
      },
      pause_recurrence: {
        already_paused_alert:
          'Your sessions are put on hold **from {{startDate}} to {{endDate}}.** You can only pause one booking at a time.',
        button: 'Put on hold',
        info_modal: {
          paragraph_1: 'You can pause your cleaning sessions free of charge for up to 2 months.',
          title: 'Put on hold',
        },
        text: 'Enjoy your time off.',
        title: 'Put on hold my booking',
      },
      pro: {
        about_me: {
          content:
            "Hi, my name is {{proName}}, and I will be your {{proJob}}. Don't hesitate to contact me to get ready for the session. See you soon!",
          title: 'About me',
        },
        change_pro: {
          childcare: 'Change nanny',
          cleaning: 'Change cleaner',
        },
        contact: 'Contact {{proName}}',
        more_info: {
          profile: 'See profile',
          send_message: 'Send message',
        },
        new_talent: 'New talent',
        orders_done: {
          average_pro: '{{ordersCount}} sessions done',
          default: '({{ordersCount}} sessions)',
        },
        pro_profile: 'Your pro',
        pro_review: {
          empty_star: 'An empty star',
          full_star: 'A full star',
          half_star: 'A half star',
        },
        reassurance: {
          cleaning_charter: 'Signed the Tolvik charter',
          find_out_more_button: 'Find out more',
          modal: {
            cleaning_charter: {
              button: 'Read the charter.',
              content:
                'Tolvik pros have agreed to respect our charter. It states our quality requirements as well as respect for clients.',
              title: 'The Tolvik charter',
            },
            insurance: {
              tolvik: {
                content:
                  'An issue during your session? Don’t worry, Tolvik covers damages caused by a Tolvik pro at your home.',
                title: 'Insurance included via Tolvik',
              },
            },
            pro_img_alt: 'A pro with a medal',
            title: 'You are in good hands',
            vetted_profile: {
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
              title: 'Vetted profiles',
            },
          },
          tolvik: {
            man: 'Insured with Tolvik',
            woman: 'Insured with Tolvik',
          },
          verified: {
            beauty: 'Vetted and background checked',
            childcare: 'Vetted and background checked',
            cleaning: 'Vetted and background checked',
            haircut: 'Vetted and background checked',
            massage: 'Vetted and background checked',
            sports_coaching: 'Vetted and background checked',
          },
        },
        reviews: {
          hide_button: 'Hide reviews',
          show_button: 'Show recent reviews',
        },
      },
      progress_card: {
        alert: {
          report_issue:
            "We are sorry that everything didn't go as planned. **We will come back to you as soon as possible. Please click on the next notification you receive.**",
        },
        content: {
          cancelled: {
            bank_imprint:
              'If a credit card imprint appeared on your bank statement, it will disappear in a few days.',
            cancel_with_fee: 'You will be charged {{fee}} of cancellation fee.',
            cancel_without_fee: 'You will not be charged.',
            not_honored_1:
              '{{proName}} was not able to make it. We are doing everything we can to make sure this does not happen again.',
            not_honored_2: 'You will not be charged.',
          },
          order: {
            confirmed: '{{proName}} will be at your home **{{date}}.**',
            free_meeting:
              "Huray! {{proName}} has agreed to meet you. She'll be coming to your home on **{{date}}.**",
          },
          potential: {
            no_recurrence: {
              one: 'We are checking {{proNames}} availabilities. Your session will be confirmed by {{date}}.',
              other:
                'We are checking the availabilities of {{proNames}}. Your session will be confirmed by {{date}}.',
              zero: 'We are selecting your {{proJob}}. Your session will be confirmed by {{date}}',
            },
          },
        },
        link: {
          report_issue: 'Report an issue',
          show_details: 'More info',
        },
        primary_button: {
          open_sat_survey: 'Rate my session',
          pro_late: '{{proName}} is late, what should I do?',
        },
        secondary_button: {
          give_tip: 'Tip {{proName}}',
          show_details: 'Get ready for my session',
        },
        title: {
          cancel: 'Session cancelled',
          order_accepted: {
            free_meeting: 'Free meeting confirmed',
            no_recurrence: 'Confirmed session',
            with_recurrence: 'Next session',
          },
          order_delivered: 'Session done',
          potential: 'Request registered, now what?',
        },
      },
      proposal_exclusive_pro_no_response_modal: {
        actions: {
          cancel_my_booking: 'Cancel my booking',
          contact_other_pros: 'Contact other pros ',
        },
        header: 'Unfortunately **{{proName}} is unavailable** at the times that you have chosen',
        title: '{{proName}} is unavailable ',
        which_action: 'How do you wish to proceed?',
      },
      recurrence_orders: {
        next_recurrences: {
          button: {
            show_less: 'Show less sessions',
            show_more: 'Show more sessions',
          },
          title: 'My upcoming sessions',
        },
      },
      switched_to_preferred_pro_alert:
        "Your request to change has been received, we'll get back to you **soon with a new profile.**",
    },
    booking_pro_details: {
      about_pro_section: {
        age: '🎂 {{age}} years old',
        language: '💬 {{language}}',
        location: '📍 {{distanceKm}}km from your home',
        title: 'About',
      },
      guarantees: {
        list: {
          assessed: {
            man: 'Assessed during a situational interview',
          },
          declared: {
            man: 'Declared “Service à la Personne”',
          },
          insured: {
            man: 'Insured by Tolvik',
            woman: 'Insured by Tolvik',
          },
          licensed: {
            man: 'Licensed for childcare',
            woman: 'Licensed for childcare',
          },
          no_criminal_record: {
            man: 'Has a clean criminal record',
            woman: 'Has a clean criminal record',
          },
        },
        title: {
          man: 'His guarantees',
          woman: 'Her guarantees',
        },
      },
      intro: {
        label: {
          childcare: 'Super nanny',
        },
        manager: {
          childcare: {
            title: 'Childcare manager',
          },
        },
        title: 'Recommended',
      },
    },
    booking_status_details: {
      content: {
        order: {
          alert:
            'A credit card imprint might appear on your bank account but rest assured the debit will always happen the day after your session.',
          paragraph_1: {
            cleaning_extra: 'You can also fill-in the document below.',
            contact_pro_button: 'Contact {{proName}}',
            download_document_button: 'Download the info document',
            text: {
              beauty: 'Contact {{proName}} to let {{pronoun}} know your needs.',
              cleaning: 'Contact {{proName}} to let {{pronoun}} know your needs. {{additionalPhrase}}',
              haircut: 'Contact {{proName}} to let {{pronoun}} know your needs.',
              massage: 'Contact {{proName}} to let {{pronoun}} know your needs.',
              sports_coaching: 'Contact {{proName}} to let {{pronoun}} know your needs.',
            },
            title: '1 - Before the session',
          },
          paragraph_2: {
            text: {
              cleaning: {
                bullet_points: {
                  cleaning: {
                    products: 'I provide cleaning products.',
                  },
                },
                description: {
                  cleaning: 'For a successful and respectful cleaning, please read',
                  key_points: 'Here are the key points:',
                  link: 'our cleaning code of conduct.',
                },
              },
              sports_coaching:
                'Get in a spacious area of your home and make sure your have a steady wifi if your session is online. Up to 2 people can join the session for free. Beyond that, an additional cost of {{surchargePerPerson}}/person will be applied. Remember to let your coach know how many people will attend the session before the session.',
            },
            title: '2 - The day of the session',
          },
          paragraph_3: {
            title: '3 - After your session',
          },
        },
        potential: {
          alert:
            'Payment occurs the day after your session. A credit card imprint might appear on your bank statement, rest assured the debit will always happen the day after your session.',
          paragraph_1: {
            default: {
              text: "We're contacting the best pros close to your place to check their availabilities.",
              title: '1 - We are selecting your {{pro}}',
            },
            exclusive: {
              title: '1 - We are contacting {{pros}}',
            },
            preferred: {
              text: {
                one: '{{ifPronoun}} is not available, we will select another pro for you.',
                other: '{{ifPronoun}} are not available, we will select another pro for you.',
                zero: '{{ifPronoun}} are not available, we will select another pro for you.',
              },
              title: '1 - We are contacting {{pros}}',
            },
          },
          paragraph_2: {
            title: '2 - Your appointment is confirmed',
          },
          paragraph_3: {
            text: "Now it's time to relax!",
            title: '3 - Enjoy your session',
          },
        },
      },
      title: {
        order: 'Our tips for a successful session',
        potential: "Your booking is now confirmed, what's next? ",
      },
    },
    bookings_history: {
      empty_list_title: 'No booking recorded!',
      loading: 'Loading your sessions...',
    },
    bookings_list: {
      empty_list_text: 'Book',
      empty_list_title: 'No booking recorded!',
      loading: 'Loading your sessions...',
    },
    bookings_list_not_connected: {
      login: 'Log In',
      text: "Once you log in, you'll see upcoming bookings here..",
    },
    caf_documents: {
      no_documents: 'Your certificates will appear here when they are available.',
    },
    celebration_order: {
      appointment_with: '{{universe}} session confirmed with {{proFirstName}} on {{date}}',
      button: 'Go to my booking',
    },
    credit_cards: {
      add: 'Add a bank card',
      exp_date: '{{exp_month}}/{{exp_year}}',
      no_card_yet: 'No saved bank card',
    },
    customer_profile: {
      error: 'We were unable to save your change. Form contains errors.',
      modal: {
        content: 'You have made some modifications. Do you want to confirm them?',
        title: 'Modifications request',
      },
      pending_order_alert: 'You cannot change your address because you have an ongoing booking.',
    },
    forgotten_password: {
      title: 'Reset password',
    },
    home: {
      booking: {
        title: 'Next session',
      },
      contact: {
        text: 'The Velmora is here for you **Ask a question**',
      },
      header_title: {
        not_signed_in: 'We come to your place?',
        signed_in: 'Nice to see you again',
      },
      newsfeed: {
        title: 'What’s new?',
      },
      notifications: {
        counter_proposal: {
          content: '%{first_name} suggests another time',
          title: 'Another availability? ',
        },
        counter_proposal_pro_cancellation_not_renew: {
          content: '%{cancelled_pro_name} has had to cancel but %{pro_name} will carry out the service.',
          title: 'Appointment with %{pro_name}',
        },
        counter_proposals: {
          content: 'A few pros suggested another time. ',
          title: 'Another availability? ',
        },
        list: 'Notifications list',
        messages: {
          content: '%{name}, your %{title} has sent you a message !',
          title: 'New message',
        },
        order_debit_failed: {
          content: 'To maintain your appointment, please finalise payment here. ',
          title: 'Your payment has failed. ',
        },
        order_debit_preauthorization_failed: {
          content: 'To go ahead with your appointment, please confirm the banking pre-authorisation here. ',
          title: 'pre-authorization failed',
        },
        order_exclusive_pro_cancellation: {
          content: 'How would you like to proceed? We can contact other pros.',
          title: '%{pro_name} is unavailable ',
        },
        order_pro_change_applied: {
          content: 'Your %{pro_title} %{pro_name} has modified your booking. ',
          title: 'Request modification ',
        },
        order_tip: {
          content: 'Did you enjoy your appointment with {{pro_first_name}}? Let your pro know with a tip!',
          title: 'So, great session?',
        },
        proposal_exclusive_pro_no_response: {
          content: 'How would you like to proceed? We can contact other pros.',
          title: 'No news from %{first_name}',
        },
        title: 'Notifications',
      },
      nps: {
        ending_title: 'Thank you, your feedback is important to us!',
        feedback: {
          placeholder: 'Your feedback matters to us',
          title: 'How can we improve the Tolvik app?',
        },
        opening: {
          left_text: 'Can do better...',
          right_text: 'Love it!',
          title: 'What do you think of the Tolvik app?',
        },
      },
      reassurance: {
        sections: {
          cancellation_before_session: {
            modal: {
              title: 'No longer available for your session?',
            },
            subtitle: 'Up to 24hrs before the session starts',
            title: '**Free cancellation**',
          },
          how_it_work: {
            modal: {
              title: 'How does it work?',
            },
            subtitle: 'How does it work?',
            title: '**Easy and secure booking**',
          },
          pros: {
            modal: {
              title: 'The best pros near you',
            },
            subtitle: 'You deserve what’s best',
            title: '**Vetted pros near you**',
          },
          tolvik: {
            modal: {
              title: 'Insured by Tolvik',
            },
            subtitle: 'In case of damage, you are covered',
            title: '**Insured by Tolvik**',
          },
        },
        title: 'You can trust us',
      },
      spotlight_prestations: {
        from: 'From {{price}}',
        price_after_tax_credit: 'From {{totalPrice}}, or {{totalPriceTaxCredit}} after tax credit',
        title: 'Our clients love it',
      },
    },
    membership_management: {
      buttons: {
        cancel_subscription: 'Cancel my subscription',
        manage_subscription: 'Manage my subscription',
      },
      errors: {
        cancel_subscription: {
          title: 'An error has occurred',
        },
      },
      faq: {
        how_cancel_tolvik_club: {
          question: 'How can I cancel my Tolvik Club subscription?',
        },
        title: 'Frequently asked questions',
        what_happens_on_cancel: {
          question: 'What happens if I cancel my regular cleaning session?',
        },
        what_is_tolvik_club: {
          question: 'What is the Tolvik Club?',
        },
        when_monthly_payment: {
          question: 'When will the monthly payment be made?',
        },
      },
      modals: {
        cancel_subscription: {
          button: 'Cancel my Club membership',
          content:
            'By cancelling your Club membership, you will immediately lose your benefits and discounts for all your upcoming sessions. No further charges will occur for your membership.',
          title: '⚠️ You will lose your discounts on your future sessions',
        },
      },
      subtitle: {
        paid: 'The subscription that saves you time and money. {{pricePerMonth}}, no commitment, cancellable at any time.',
        recurrent:
          'You book a regular cleaning session. To thank you, we are offering you a subscription to the Tolvik Club (worth {{pricePerMonth}}). Enjoy!',
      },
      title: 'Member since {{date}}',
      tolvik_club_alt: 'The Tolvik Club',
    },
    menu: {
      alerts: {
        membership_delete_success: 'Your Club Tolvik membership has been cancelled.',
      },
      items: {
        membership_management: 'The Tolvik Club',
        payment_methods: 'Payment methods',
        rating: 'Rate Tolvik',
      },
      titles: {
        help: 'Assistance',
        parameters: 'Parameters',
        services: 'Tolvik',
      },
    },
    messages: {
      no_messages: 'You have no messages',
      not_connected: {
        login: 'Log In',
        text: "Once you log in, you'll see messages from Tolvik pros here.",
        title: 'Log in to see messages',
      },
      unread_message_a11y: 'Unread message',
    },
    pause_recurrence_confirmation: {
      alert: {
        error: {
          title: 'Error',
        },
        information: {
          fees: 'You are going to put on hold a session that starts in less than 24 hours. A **cancellation fee** of {{fees}} will apply to this session to compensate your pro.',
        },
        success: {
          content: 'Pause confirmed.',
        },
      },
      introduction:
        'Your booking will be on hold from **{{startDate}} to {{endDate}}.** Your cleaning sessions will resume as per usual with {{proName}} at your usual time slots.',
      submit_button: 'Confirm',
      textarea: {
        placeholder: 'Please specify why you want to put your cleaning sessions on hold',
      },
      title: 'Confirm you want to pause your cleaning session',
    },
    pause_recurrence_pick_date_range: {
      introduction: 'You can put on hold your regular cleaning session for up to 2 months.',
      title: 'Select the pause date and the resume date',
    },
    sponsorship: {
      explanation: "{{sponsorshipAmount}} off your friends' 1rst order.",
      modal: {
        image_label: 'A photo of {{proName}}',
        prestation: {
          one: '1 session at your place',
          other: '%{count} sessions at your place',
        },
        pro_share:
          'Hello, I recommend %{firstName}, %{jobs} Tolvik. Book on %{url}, %{sponsorshipAmount} off your first service with the code %{code}. See you soon!',
        title: 'Who would you like to recommend?',
        tolvik_logo: 'The Tolvik logo',
      },
      share: 'Share your code: ',
      title: '{{sponsorshipAmount}} for your friends',
    },
    tax_documents: {
      no_documents: 'Your certificates will appear here when they are available.',
    },
  },
};

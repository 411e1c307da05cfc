import type { TextTree } from '../translate';

export const mobileFr: TextTree = {
  alerts: {
    email_taken_error: {
      buttons: {
        change_email: 'Fermer',
        sign_in: 'Connexion',
      },
      content_1: "Un compte Tolvik avec l'adresse email {{email}} existe déjà !",
      content_2: 'Pour continuer avec cette adresse email, veuillez vous connecter.',
      title: 'Connectez-vous',
    },
  },
  bookings: {
    stage: {
      Accepted: 'Confirmé',
      Cancelled: 'Annulé',
      Done: 'Terminé',
      'No Pros': 'Annulé',
      'Not Honored': 'Annulé',
      'Pro Cancellation': 'Annulé',
      Proposed: 'Enregistré',
      Received: 'Enregistré',
    },
  },
  components: {
    administrative_documents_faq: {
      questions: {
        different_cleaning_pros: {
          title: "J'ai eu des sessions ménages réalisées par différents pros Tolvik",
        },
      },
    },
    booking_list_item: {
      appointment_with: '**{{dateFormat}}** avec {{proFirstName}}',
      not_confirmed_appointment: 'Souhaité le {{dateFormat}}',
    },
    counter_proposals: {
      accept: {
        one: 'Accepter cet horaire',
        other: 'Accepter un horaire',
      },
      pro_picture: 'Photo de {{firstName}}',
      proposition: {
        one: 'Je vous propose le **{{date}}**.',
        other: 'Je vous propose :',
      },
      sessions: {
        one: '({{count}} session)',
        other: '({{count}} sessions)',
        zero: '({{count}} session)',
      },
    },
    credit_card: {
      card_icon: 'Logo {{brand}}',
      credit_card_label: 'Carte bancaire {{brand}}, se terminant par {{last4}}',
      exp_date: 'Expiration {{expDate}}',
      remove_credit_card: 'Supprimer la carte bancaire {{brand}}, se terminant par {{last4}}',
    },
    download_invoices: {
      download: 'Télécharger ma facture',
      error: 'Une erreur est survenue lors du téléchargement de votre facture',
      filename: 'tolvik-facture-{{id}}',
    },
    pro_gender: {
      dont_care: "Peu m'importe",
      man: 'Un masseur',
      title: 'Je souhaite',
      woman: 'Une masseuse',
    },
    pro_picture: {
      photo_of: '{{firstName}} en photo',
    },
  },
  modals: {
    booking_cancel: {
      cancel_reasons: {
        asked_by_pro: {
          label: "Mon pro me demande d'annuler",
        },
        complicated_management: {
          label: "C'est trop compliqué",
        },
        confused_about_next_step: {
          label: 'Je ne comprends pas le fonctionnement',
          text_wanted_pro_choices: {
            one: "Voilà où nous en sommes : nous avons enregistré votre réservation. Nous vérifions les disponibilités de {{proNames}}. **Votre rendez-vous sera confirmé au plus tard {{noProTime}}.** Si aucun pro n’est disponible, nous annulerons automatiquement et sans frais votre réservation. **Dans tous les cas, rien à faire de votre côté, on s'occupe de tout !**",
            other:
              "Voilà où nous en sommes : nous avons enregistré votre réservation. Nous vérifions les disponibilités de {{proNames}}. **Votre rendez-vous sera confirmé au plus tard {{noProTime}}.** Si aucun pro n’est disponible, nous annulerons automatiquement et sans frais votre réservation. **Dans tous les cas, rien à faire de votre côté, on s'occupe de tout !**",
            zero: "Voilà où nous en sommes : nous avons enregistré votre réservation. Nous choisissons votre {{proJob}}. **Votre rendez-vous sera confirmé au plus tard {{noProTime}}.** Si aucun pro n’est disponible, nous annulerons automatiquement et sans frais votre réservation. **Dans tous les cas, rien à faire de votre côté, on s'occupe de tout !**",
          },
        },
        duplicate: {
          label: 'Cette réservation est un doublon',
        },
        itc_issue: {
          label: 'Problème avec le crédit d’impôt',
        },
        lack_pro_information: {
          label: "Pas assez d'infos sur le pro",
        },
        needs_changed: {
          label: 'Mes besoins ont changé',
        },
        not_eligible_childcare: {
          label: 'Enfant non éligible (moins de 3 ans)',
        },
        other: {
          label: 'Autre motif',
        },
        other_solution: {
          label: "J'ai trouvé une autre solution",
        },
        other_solution_competitor: {
          label: 'Concurrent',
        },
        other_solution_family: {
          label: 'Entourage (amis, famille, ...)',
        },
        other_solution_other: {
          label: 'Autre',
        },
        simulation: {
          label: 'Je souhaitais seulement un devis',
        },
        too_expensive: {
          label: 'Le prix est trop élevé',
        },
        unexpected_event: {
          label: 'Je ne suis plus disponible',
        },
        wants_other_pro: {
          label: 'Le pro ne me convient pas',
          second_dropdown: {
            more_confortable_with_female: 'Je préfère une pro femme',
            other: 'Autre motif',
          },
          texts: {
            more_confortable_with_female_and_pro_good_rating:
              "Et si vous donniez une chance à un homme de ménage ? Chez Tolvik, un tiers des pros sont des hommes, et **ils ont autant d'avis favorables que les femmes.** {{proName}}, pro ménage vérifié, est noté en moyenne {{averageRating}} par ses clients. Aidez-nous à lutter contre les idées reçues, le ménage n'est pas un métier réservé aux femmes !",
          },
        },
      },
      contact_pro: 'Contacter {{proName}}',
      fees: {
        all_sessions:
          "Votre prochaine session étant dans {{time}}, nous appliquerons des frais d'annulation de {{fee}} pour dédommager le pro.",
        other_cases:
          "Cette session étant dans {{time}}, nous appliquerons des frais d'annulation de {{fee}} pour dédommager le pro.",
        title: "Frais d'annulation",
      },
      keep_booking_pro_button: 'Maintenir avec {{proName}}',
      recurrent_order_cancel: {
        options: {
          all: 'Toutes mes sessions',
          only_this: 'Une seule session',
        },
      },
      tolvik_club: {
        alert: {
          content:
            'Vous bénéficiez actuellement des avantages Club grâce à votre réservation ménage régulier. En annulant, vous perdrez ces avantages pour vos réservations futures.',
          title: 'Fin des avantages Club',
        },
      },
      uncancellable: 'Vous ne pouvez pas annuler cette commande, merci de contacter le service client',
    },
    change_pro: {
      cleaning: {
        description:
          "Attention : Le changement **annulera toutes les sessions prévues avec votre aide ménagère** et lancera la recherche d'une nouvelle aide ménagère.",
        title: "Changement d'aide ménagère",
      },
    },
    modify_appointment: {
      new_price: 'Nouveau prix : ',
      text_with_pro: 'Je confirme la demande de modification horaire à valider par %{proFirstName}.',
    },
    push_permission_request: {
      activate: 'Activez les notifications pour une meilleure expérience Tolvik !',
    },
    rating_request: {
      header: {
        satisfied: 'Satisfait de Tolvik ?',
      },
    },
  },
  navigation: {
    administrative_documents: 'Mes attestations',
    booking_infos: 'Informations',
    booking_messages: 'Messages',
    bookings: 'Mes sessions',
    caf_documents: 'CAF',
    credit_cards: 'Cartes bancaires',
    diagnostic: 'Diagnostic',
    history: 'Historique',
    messages: 'Messages',
    my_account: 'Mon compte',
    payment_methods: 'Moyens de paiement',
    recurrence_order_details: 'Ma session en détails',
    sponsorship: 'Parrainage',
    tabs: {
      bookings: 'Sessions',
      home: 'Réserver',
      messages: 'Messages',
      my_account: 'Compte',
    },
    tax_documents: "Crédit d'impôt",
    upcoming: 'A venir',
  },
  screens: {
    account_delete_confirmation: {
      delete_button: 'Supprimer définitivement',
      modal: {
        error_title: 'Suppression impossible',
        title: 'La suppression est définitive',
      },
      title: 'Vous souhaitez nous quitter ?',
    },
    booking_infos: {
      cancel: {
        button: 'Annuler ma session',
        order_recurrence_button: {
          all_sessions: 'Annuler toutes mes sessions',
          recurring: 'Annuler une ou toutes mes sessions',
          spot: 'Annuler ma session',
        },
        order_recurrence_text: {
          all_sessions: "**Annulation gratuite** jusqu'à {{hours}}h avant chaque session.",
          recurring: "**Annulation gratuite** jusqu'à {{hours}}h avant chaque session.",
          spot: "**Annulation gratuite** jusqu'à {{hours}}h avant votre session.",
        },
        text: "**Annulation gratuite** jusqu'à {{hours}}h avant votre session.",
      },
      cleaning: {
        modify_link: {
          all: 'Modifier toutes mes sessions',
          recurring: 'Modifier une ou toutes mes sessions',
          spot: 'Modifier ma session',
        },
      },
      counter_proposal_obsolete_modal: {
        content:
          "L'agenda de votre pro s'est rempli entre temps. **Nous continuons à chercher {{one}} {{proJob}} pour vous.**",
      },
      counter_proposals: {
        modals: {
          accept: {
            warning_another_day: 'Attention {{proName}} vous propose un jour différent de votre demande.',
          },
          refuse: {
            multiple_exclusive_pros: {
              accept_other_pros: {
                content: {
                  man: 'On trouvera le meilleur {{proJob}} pour vous selon vos dispos.',
                  woman: 'On trouvera la meilleure {{proJob}} pour vous selon vos dispos.',
                },
              },
              add_disponibility: {
                content: {
                  man: 'Nous les enverrons aux {{proJob}} que vous avez sélectionnés.',
                  woman: 'Nous les enverrons aux {{proJob}} que vous avez sélectionnées.',
                },
              },
              wait: {
                content:
                  'Nous reviendrons vers vous avec le profil de votre {{proJob}} avant le {{noProTime}}.',
              },
            },
            no_exclusive_pro: {
              accept_other_pros: {
                content: 'Nous vous enverrons le profil de votre {{proJob}} avant le {{noProTime}}.',
              },
            },
            one_exclusive_pro: {
              accept_other_pros: {
                content: {
                  man: 'On trouvera le meilleur {{proJob}} pour vous selon vos dispos.',
                  woman: 'On trouvera la meilleure {{proJob}} pour vous selon vos dispos.',
                },
                title: "Proposer à d'autres pros",
              },
              add_disponibility: {
                content: 'Nous les enverrons à {{proName}}.',
              },
              cancel: {
                content: 'Sans rancune ;)',
              },
            },
            title: 'Que souhaitez-vous faire ensuite ?',
          },
        },
        refuse_success: {
          accept_other_pros:
            'Nous contactons d’autres pros Tolvik pour vous. On vous envoie le profil de votre {{proJob}} **avant {{noProTime}}.**',
          cancel: 'Nous avons bien annulé cette session {{universe}}. À très vite !',
          no_more_proposition: {
            man: "C'est noté, vous ne recevrez plus de propositions différentes de votre réservation. Dès qu'un {{proJob}} accepte, on vous envoie son profil.",
            woman:
              "C'est noté, vous ne recevrez plus de propositions différentes de votre réservation. Dès qu'une {{proJob}} accepte, on vous envoie son profil.",
          },
        },
        success_message:
          'Vous avez accepté la proposition horaire de {{proName}}, votre session aura donc lieu le {{newAppointment}}.',
        title: {
          one: 'Autre horaire proposé',
          other: 'Autres horaires proposés',
        },
      },
      give_tip: {
        error:
          "Vous ne pouvez donner un pourboire que jusqu'à 24h après votre session, ce n'est que partie remise.",
        modal: {
          button: 'Envoyer à {{proName}}',
          no_commission: '(100% du montant sera versé à {{proName}})',
          toggle: {
            custom: 'Choisir un montant prédéfini',
            predefined: 'Choisir un autre montant',
          },
        },
        success:
          'Wow, on vous a déjà dit que vous étiez formidable ? Votre pourboire de {{amount}} a été envoyé à {{proName}}, merci pour {{gender}} !',
      },
      instant_tax_credit: {
        alert: {
          account_activated: {
            text_childcare:
              "Avance immédiate de crédit d'impôt **activée.** Vos paiements seront validés automatiquement sur le site de l'URSSAF.",
            text_cleaning:
              "Avance immédiate de crédit d'impôt **activée.** Vos paiements seront validés automatiquement sur le site de l'URSSAF **72h après la session.**",
          },
          account_created: {
            text_cleaning:
              "Rappel : **finalisez l'activation du compte auprès de l'URSSAF.** Vous pouvez ensuite ignorer ce message. Vos paiements seront validés automatiquement sur le site de l'URSSAF **72h après la session.**",
            title: 'Compte avance immédiate créé.',
          },
          activation_error: {
            text_1: "Erreur pendant l'activation : {{errors}}",
          },
          order_has_not_debited_orders_or_is_cancelled: {
            instant_tax_credit_deactivated:
              "Vous n'avez pas activé l'avance immédiate de crédit d'impôt pour cette session.",
          },
        },
        modal: {
          text_childcare:
            "Vous ne bénéficierez plus de l'avance immédiate de crédit d'impôt pour vos sessions à venir et serez prélevé de {{amount}} chaque semaine.",
          text_cleaning_recurring:
            "Vous ne bénéficierez plus de l'avance immédiate de crédit d'impôt pour toutes vos sessions à venir et serez prélevé de {{amount}} le lendemain de chaque session.",
          text_cleaning_spot:
            "Vous ne bénéficierez plus de l'avance immédiate de crédit d'impôt et serez prélevé de {{amount}} le lendemain de la session.",
          title: "Désactiver l'avance immédiate ?",
        },
        text: 'Payez uniquement **{{amount}},** soit 50% du prix.',
      },
      late_pro: {
        modal: {
          button: {
            primary: 'Alerter du retard',
            secondary: 'Attendre',
          },
          content: {
            line_1:
              'Nous sommes désolés du désagrément. Généralement, il s’agit de petits problèmes de transports ou de stationnement.',
            line_2:
              '**Souhaitez-vous nous indiquer son retard afin que nous prenions contact avec {{pronoun}} ?**',
            line_3:
              'Nous écrirons alors à {{proName}} pour lui demander de vous contacter et nous reviendrons vers vous dans 20 minutes pour confirmer son arrivée et éviter toute facturation indûe.',
          },
          title: '{{proName}} est en retard',
        },
        success:
          'Votre signalement a bien été enregistré, nous contactons {{proName}} immédiatement et revenons vers vous dans une vingtaine de minutes pour confirmer son arrivée.',
      },
      pause_recurrence: {
        already_paused_alert:
          "Vos sessions seront en pause **du {{startDate}} au {{endDate}}.** Vous ne pouvez prévoir qu'une seule pause à la fois.",
      },
      pro: {
        about_me: {
          content:
            "Bonjour, je m'appelle {{proName}} et je serai votre {{proJob}}. N'hésitez pas à me contacter pour préparer la session. À très vite !",
        },
        change_pro: {
          childcare: 'Changer de nounou',
          cleaning: "Changer d'aide ménagère",
        },
        contact: 'Contacter {{proName}}',
        orders_done: {
          average_pro: 'Déjà {{ordersCount}} sessions réalisées',
          default: '({{ordersCount}} sessions)',
        },
        reassurance: {
          cleaning_charter: 'Signataire de la charte Tolvik',
          modal: {
            cleaning_charter: {
              content:
                "Les pros Tolvik s'engagent à respecter notre charte. Elle regroupe nos exigences de qualité de service, mais aussi de respect des clients.",
              title: 'La charte Tolvik',
            },
            insurance: {
              tolvik: {
                content:
                  "Un pépin pendant votre session ? Pas de panique ! L'assurance Tolvik couvre les dommages corporels, matériels et immatériels, causés chez vous par les pros Tolvik.",
                title: 'Assurance Tolvik incluse',
              },
            },
            vetted_profile: {
              content: {
                beauty:
                  "Nous contrôlons toujours qui vient chez vous. Nous vérifions l'identité de chaque pro, ainsi que leurs diplômes et compétences professionnelles.",
                childcare:
                  "Nous contrôlons toujours qui vient chez vous. Nous vérifions l'identité de chaque pro, ainsi que leurs compétences professionnelles.",
                cleaning:
                  "Nous contrôlons toujours qui vient chez vous. Nous vérifions l'identité de chaque pro, ainsi que leurs compétences professionnelles.",
                haircut:
                  "Nous contrôlons toujours qui vient chez vous. Nous vérifions l'identité de chaque pro, ainsi que leurs diplômes et compétences professionnelles.",
                massage:
                  "Nous contrôlons toujours qui vient chez vous. Nous vérifions l'identité de chaque pro, ainsi que leurs diplômes et compétences professionnelles.",
                sports_coaching:
                  "Nous contrôlons toujours qui vient chez vous. Nous vérifions l'identité de chaque pro, ainsi que leurs diplômes et compétences professionnelles.",
              },
            },
          },
          tolvik: {
            man: 'Assuré avec Tolvik',
            woman: 'Assurée avec Tolvik',
          },
          verified: {
            beauty: 'Identité et diplômes vérifiés',
            childcare: 'Identité et compétences vérifiées',
            cleaning: 'Identité et compétences vérifiées',
            haircut: 'Identité et diplômes vérifiés',
            massage: 'Identité et diplômes vérifiés',
            sports_coaching: 'Identité et diplômes vérifiés',
          },
        },
      },
      progress_card: {
        alert: {
          report_issue:
            'Nous sommes navrés que tout ne se soit pas parfaitement passé, ** nous revenons vers vous très vite. Cliquez sur la prochaine notification que vous recevrez.**',
        },
        content: {
          cancelled: {
            cancel_with_fee: "Vos frais d'annulation s'élèvent à {{fee}}.",
            not_honored_1:
              "{{proName}} n'a pas pu honorer son rendez-vous. Nous mettons tout en oeuvre pour que cela ne se reproduise pas.",
          },
          order: {
            confirmed: '{{proName}} viendra chez vous **{{date}}.**',
            free_meeting:
              'Bingo ! {{proName}} a accepté de vous rencontrer. Elle viendra chez vous **{{date}}.**',
          },
          potential: {
            no_recurrence: {
              one: 'Nous vérifions les disponibilités de {{proNames}}. Votre session sera confirmée au plus tard {{date}}.',
              other:
                'Nous vérifions les disponibilités de {{proNames}}. Votre session sera confirmée au plus tard {{date}}.',
              zero: 'Nous choisissons votre {{proJob}}. Votre session sera confirmée au plus tard {{date}}.',
            },
          },
        },
        primary_button: {
          pro_late: '{{proName}} est en retard, que faire ?',
        },
        secondary_button: {
          give_tip: 'Donner un pourboire à {{proName}}',
        },
        title: {
          order_accepted: {
            free_meeting: 'Rencontre gratuite confirmée',
            no_recurrence: 'Session confirmée',
            with_recurrence: 'Prochaine session',
          },
          potential: 'Demande enregistrée, et maintenant ?',
        },
      },
      proposal_exclusive_pro_no_response_modal: {
        header: "Malheureusement **{{proName}} n'est pas disponible** aux horaires que vous avez choisi.",
        title: '{{proName}} est indisponible',
      },
      switched_to_preferred_pro_alert:
        'Votre demande de changement a bien été prise en compte, nous reviendrons **bientôt vers vous avec un nouveau profil.**',
    },
    booking_pro_details: {
      about_pro_section: {
        age: '🎂 {{age}} ans',
        language: '💬 {{language}}',
        location: '📍 {{distanceKm}}km de chez vous',
      },
      guarantees: {
        list: {
          assessed: {
            man: "Évalué lors d'un entretien de mise en situation",
          },
          declared: {
            man: 'Déclaré Service à la Personne',
          },
          insured: {
            man: 'Assuré par Tolvik',
            woman: 'Assurée par Tolvik',
          },
          licensed: {
            man: "Agréé pour la garde d'enfants",
            woman: "Agréée pour la garde d'enfants",
          },
          no_criminal_record: {
            man: 'Possède un casier judiciaire vierge',
            woman: 'Possède un casier judiciaire vierge',
          },
        },
        title: {
          man: 'Ses garanties',
          woman: 'Ses garanties',
        },
      },
      intro: {
        label: {
          childcare: 'Super nounou',
        },
        manager: {
          childcare: {
            title: "Responsable garde d'enfant",
          },
        },
        title: 'On recommande',
      },
    },
    booking_status_details: {
      content: {
        order: {
          alert:
            'Une empreinte bancaire pourra apparaître sur votre compte, mais le prélèvement a toujours lieu le lendemain de la session.',
          paragraph_1: {
            cleaning_extra: 'Vous pouvez aussi préparer la fiche de liaison pour le jour de la session.',
            contact_pro_button: 'Contacter {{proName}}',
            text: {
              beauty: 'Contactez {{proName}} et précisez-lui votre besoin.',
              cleaning: 'Contactez {{proName}} et précisez-lui votre besoin. {{additionalPhrase}}',
              haircut: 'Contactez {{proName}} et précisez-lui votre besoin.',
              massage: 'Contactez {{proName}} et précisez-lui votre besoin.',
              sports_coaching: 'Contactez {{proName}} et précisez-lui votre besoin.',
            },
            title: '1 - Avant la session',
          },
          paragraph_2: {
            text: {
              cleaning: {
                description: {
                  cleaning: 'Pour un ménage réussi et respectueux des personnes, consultez',
                  link: 'notre charte ménage.',
                },
              },
              sports_coaching:
                'Choisissez un espace spacieux et assurez-vous d’avoir une bonne connexion internet si la session a lieu en visio. 2 personnes peuvent se joindre à vous gratuitement. Au delà, un supplément de {{surchargePerPerson}}/personne sera appliqué. Pensez à prévenir votre coach avant la session.',
            },
            title: '2 - Le jour de la session',
          },
          paragraph_3: {
            title: '3 - Après la session',
          },
        },
        potential: {
          alert:
            'Une empreinte bancaire pourra apparaître sur votre compte, mais le prélèvement a toujours lieu le lendemain de la session.',
          paragraph_1: {
            default: {
              text: 'Nous contactons les meilleurs pros près de chez vous pour vérifier leurs disponibilités.',
              title: '1 - Nous choisissons votre {{pro}}',
            },
            exclusive: {
              title: '1 - Nous contactons {{pros}}',
            },
            preferred: {
              text: {
                one: '{{ifPronoun}} est indisponible, nous choisirons un autre pro pour vous.',
                other: '{{ifPronoun}} sont indisponibles, nous choisirons un autre pro pour vous.',
                zero: '{{ifPronoun}} sont indisponibles, nous choisirons un autre pro pour vous.',
              },
              title: '1 - Nous contactons {{pros}}',
            },
          },
          paragraph_3: {
            text: 'Bonne session Tolvik ! Le prélèvement aura lieu le lendemain de la session.',
          },
        },
      },
      title: {
        order: 'Nos conseils pour une session réussie',
        potential: 'Votre réservation est enregistrée, et maintenant ?',
      },
    },
    bookings_history: {
      empty_list_title: 'Aucune réservation enregistrée !',
      loading: 'Chargement des sessions...',
    },
    bookings_list: {
      empty_list_title: 'Aucune réservation enregistrée !',
      loading: 'Chargement des sessions...',
    },
    bookings_list_not_connected: {
      text: 'Vos rendez-vous à venir apparaîtront ici.',
    },
    caf_documents: {
      no_documents: "Vos attestations apparaîtront ici lorsqu'elles seront disponibles.",
    },
    celebration_order: {
      appointment_with: 'Session {{universe}} confirmée avec {{proFirstName}} le {{date}}',
      button: 'Voir ma réservation',
    },
    credit_cards: {
      exp_date: '{{exp_month}}/{{exp_year}}',
    },
    customer_profile: {
      error: 'Enregistrement impossible, le formulaire comporte des erreurs.',
      modal: {
        content: 'Vous avez effectué des modifications, souhaitez-vous les enregistrer ?',
        title: 'Modifications en cours',
      },
      pending_order_alert:
        'Vous ne pouvez pas modifier votre adresse car vous avez une réservation en cours.',
    },
    forgotten_password: {
      title: 'Mot de passe oublié',
    },
    home: {
      contact: {
        text: 'Le Velmora vous répond. **Posez une question**',
      },
      header_title: {
        not_signed_in: 'On vient chez vous ?',
        signed_in: 'Ravis de vous revoir',
      },
      notifications: {
        counter_proposal: {
          content: '%{first_name} vous propose un autre horaire',
          title: 'Une autre disponibilité ?',
        },
        counter_proposal_pro_cancellation_not_renew: {
          content: '%{cancelled_pro_name} a dû annuler mais %{pro_name} réalisera la prestation.',
          title: 'RDV avec %{pro_name}',
        },
        counter_proposals: {
          content: 'Plusieurs professionnels vous proposent un autre horaire.',
          title: 'Une autre disponibilité ?',
        },
        messages: {
          content: '%{name}, votre %{title} vous a envoyé un message !',
          title: 'Nouveau message',
        },
        order_debit_failed: {
          content: 'Pour maintenir votre RDV, merci de finaliser le paiement ici.',
          title: 'Votre paiement a échoué',
        },
        order_debit_preauthorization_failed: {
          content: 'Pour maintenir votre RDV, merci de valider la pré-autorisation bancaire ici.',
          title: 'échec de pré-autorisation',
        },
        order_exclusive_pro_cancellation: {
          content: "Que souhaitez-vous faire ? Nous pouvons contacter d'autres professionnels.",
          title: '%{pro_name} est indisponible',
        },
        order_pro_change_applied: {
          content: 'Votre %{pro_title} %{pro_name} a modifié votre réservation.',
          title: 'Demande de modification',
        },
        order_tip: {
          content: 'Vous avez aimé votre session avec {{pro_first_name}} ? Dites-lui avec un pourboire !',
          title: 'Alors, super session ?',
        },
        proposal_exclusive_pro_no_response: {
          content: "Que souhaitez-vous faire ? Nous pouvons contacter d'autres professionnels.",
          title: 'Pas de nouvelles de %{first_name}',
        },
      },
      nps: {
        ending_title: "Merci, votre avis nous aide à améliorer l'app Tolvik !",
        opening: {
          title: 'Que pensez-vous de votre app Tolvik ?',
        },
      },
      reassurance: {
        sections: {
          cancellation_before_session: {
            subtitle: 'Jusqu’à 24h avant la session',
            title: '**Annulation sans frais**',
          },
          how_it_work: {
            subtitle: 'Découvrez le mode d’emploi',
            title: '**Réservation simple et sécurisée**',
          },
          pros: {
            title: '**Des pros certifiés proches de chez vous**',
          },
          tolvik: {
            modal: {
              title: 'Assurance Tolvik incluse',
            },
            subtitle: 'Vous êtes couvert en cas de pépin',
            title: '**Assurance Tolvik incluse**',
          },
        },
        title: 'Faites-nous confiance',
      },
      spotlight_prestations: {
        from: 'À partir de {{price}}',
        price_after_tax_credit:
          "A partir de {{totalPrice}}, soit {{totalPriceTaxCredit}} après crédit d'impôt",
      },
    },
    membership_management: {
      errors: {
        cancel_subscription: {
          title: 'Une erreur est survenue',
        },
      },
      modals: {
        cancel_subscription: {
          button: 'Annuler mon abonnement Club',
          content:
            "En annulant votre abonnement Club, vous perdrez immédiatement vos avantages et réductions pour toutes vos sessions à venir. Aucun prélèvement n'aura lieu pour votre abonnement.",
          title: '⚠️ Vous perdrez vos réductions sur vos futures sessions',
        },
      },
      subtitle: {
        paid: "L'abonnement qui fait gagner du temps et de l’argent. {{pricePerMonth}}, sans engagement, résiliable à tout moment.",
        recurrent:
          "Vous réservez du ménage régulier. Pour vous remercier, on vous offre l'abonnement au Club Tolvik (d'une valeur de {{pricePerMonth}}). Profitez-en !",
      },
      title: 'Membre depuis {{date}}',
      tolvik_club_alt: 'Le Club Tolvik',
    },
    menu: {
      alerts: {
        membership_delete_success: 'Votre abonnement au Club Tolvik a été annulé.',
      },
      items: {
        membership_management: 'Le Club Tolvik',
        rating: 'Noter Tolvik',
      },
      titles: {
        help: 'Assistance',
        parameters: 'Paramètres',
        services: 'Tolvik',
      },
    },
    messages: {
      not_connected: {
        text: 'Vos échanges avec les pros Tolvik apparaîtront ici.',
        title: 'Connectez-vous pour consulter vos messages',
      },
    },
    pause_recurrence_confirmation: {
      alert: {
        error: {
          title: 'Erreur',
        },
        information: {
          fees: "Vous allez mettre en pause une session qui débute dans moins de 24h. Pour dédommager votre pro, **des frais d'annulation de {{fees}}** s'appliquent sur cette session.",
        },
        success: {
          content: 'Mise en pause enregistrée.',
        },
      },
      introduction:
        'Votre réservation sera mise en pause **du {{startDate}} au {{endDate}}.** Vos sessions ménage reprendront ensuite avec {{proName}} à vos créneaux habituels.',
    },
    sponsorship: {
      explanation: '{{sponsorshipAmount}} de réduction pour vos amis sur leur 1ère commande.',
      modal: {
        image_label: 'Une photo de {{proName}}',
        prestation: {
          one: '1 prestation chez vous',
          other: '%{count} prestations chez vous',
        },
        pro_share:
          'Bonjour, je vous recommande %{firstName}, %{jobs} Tolvik. Réservez sur %{url} , %{sponsorshipAmount} offerts sur votre 1ère prestation avec le code %{code}. À bientôt !',
        title: 'Qui souhaitez-vous recommander ?',
        tolvik_logo: 'Le logo de Tolvik',
      },
      share: 'Partagez votre code :',
      title: '{{sponsorshipAmount}} pour vos amis',
    },
    tax_documents: {
      no_documents: "Vos attestations apparaîtront ici lorsqu'elles seront disponibles.",
    },
  },
};

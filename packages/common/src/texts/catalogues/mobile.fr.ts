/**
 * Holds the French wording of a mobile booking app as one nested constant, grouped by alerts,
 * booking stages, components, modals, navigation and screens, with no logic of its own. Text is
 * found by key path, so renaming a key breaks lookups while rewording a value doesn't; without `as
 * const`, TypeScript infers the values as plain `string`. Placeholders come in two forms, {{name}}
 * and %{name}, which aren't interchangeable, and their names must survive rewording. Sibling keys
 * such as zero/one/other or man/woman carry variants of one message, and ** pairs mark emphasis.
 * Distinct stages may share a label: 'No Pros' and 'Not Honored' both give 'Annulé'.
 */
export const mobileFr = {
  alerts: {
    email_taken_error: {
      title: 'Connectez-vous',
      content_1: "Un compte Tolvik avec l'adresse email {{email}} existe déjà !",
      content_2: 'Pour continuer avec cette adresse email, veuillez vous connecter.',
      buttons: {
        change_email: 'Fermer',
        sign_in: 'Connexion',
      },
    },
    failed_change: {
      account_deletion: 'Erreur lors de la suppression de votre compte',
      booking: "Erreur lors de l'envoi de votre réservation",
      call_back: "Erreur lors de l'envoi de votre demande de rappel",
      cancellation: "Erreur lors de l'annulation de votre réservation",
      card: "Erreur lors de l'enregistrement de votre carte",
      card_deletion: 'Erreur lors de la suppression de votre carte',
      change: "Erreur lors de l'enregistrement de votre modification",
      late_pro: 'Erreur lors du signalement du retard de votre pro',
      membership_cancellation: "Erreur lors de l'annulation de votre abonnement Club Tolvik",
      message: "Erreur lors de l'envoi de votre message",
      modification: 'Erreur lors de la modification de votre réservation',
      new_pro: "Erreur lors de votre demande d'un autre pro",
      password_reset: 'Erreur lors de la réinitialisation de votre mot de passe',
      pause: 'Erreur lors de la mise en pause de vos sessions',
      profile: "Erreur lors de l'enregistrement de vos informations personnelles",
      proposal: "Erreur lors de l'envoi de votre réponse à la proposition",
      tax_credit: 'Erreur lors de la modification de votre avance immédiate',
      tip: "Erreur lors de l'envoi de votre pourboire",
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
      title: 'Tout savoir sur vos attestations',
      questions: {
        what_is_it: {
          title: "Qu'est-ce qu'une attestation fiscale ?",
          content:
            "L'attestation fiscale récapitule tout ce que vous avez dépensé en services à la personne avec Tolvik sur l'année.\n\nElle vous permet d'obtenir un crédit d'impôt de 50%. Par exemple, une heure de ménage à {{pricePerHour}} vous revient à {{pricePerHourAfterInstantTaxCredit}}.",
        },
        for_whom: {
          title: 'Qui peut en bénéficier ?',
          content:
            "Toutes les personnes domiciliées fiscalement en France qui ont réservé du ménage ou de la garde d'enfants à domicile. Vous ne payez pas d'impôt ? Le crédit d'impôt vous est alors remboursé.",
        },
        when: {
          title: 'Quand vais-je recevoir mon attestation ?',
          content:
            "Chaque année au printemps, avant l'ouverture de la déclaration de revenus. Vous la retrouverez ici, prête à télécharger.",
        },
        how_to: {
          title: "Comment obtenir mon crédit d'impôt ?",
          content:
            "1. Téléchargez votre attestation.\n\n2. Lors de votre déclaration de revenus en ligne, ouvrez la rubrique des réductions et crédits d'impôt, puis « Services à la personne ».\n\n3. Reportez-y le montant indiqué sur votre attestation.\n\nInutile de joindre le document : conservez-le, l'administration peut vous le demander.",
        },
        instant_tax_credit: {
          title: "J'ai activé l'avance immédiate, que dois-je faire ?",
          content:
            "Presque rien ! Vous avez déjà profité de votre crédit d'impôt en ne payant que la moitié de vos sessions. Les montants sont préremplis dans votre déclaration de revenus : vérifiez simplement qu'ils correspondent à votre attestation.",
        },
        different_cleaning_pros: {
          title: "J'ai eu des sessions ménages réalisées par différents pros Tolvik",
          content:
            'Vous recevez une attestation par pro. Additionnez les montants de toutes vos attestations, puis reportez le total dans votre déclaration de revenus.',
        },
        childcare: {
          title: "J'ai réservé de la garde d'enfants",
          content:
            "En plus de votre attestation fiscale, vous recevez chaque mois une attestation à transmettre à la CAF. Vous la trouverez dans l'onglet CAF.\n\nSi la CAF vous verse une aide, pensez à la déduire du montant que vous déclarez aux impôts.",
        },
      },
    },
    basket_preview: {
      title: 'Mon panier',
      down_arrow_icon_label: 'Panier ouvert',
      up_arrow_icon_label: 'Panier fermé',
    },
    booking_list_item: {
      appointment_with: '**{{dateFormat}}** avec {{proFirstName}}',
      not_confirmed_appointment: 'Souhaité le {{dateFormat}}',
    },
    calendar: {
      previous_month: 'Mois précédent',
      next_month: 'Mois suivant',
      selected_day: 'sélectionné',
    },
    counter_proposals: {
      pro_picture: 'Photo de {{firstName}}',
      no_review_yet: 'Nouveau talent',
      sessions: {
        zero: '({{count}} session)',
        one: '({{count}} session)',
        other: '({{count}} sessions)',
      },
      proposition: {
        one: 'Je vous propose le **{{date}}**.',
        other: 'Je vous propose :',
      },
      accept: {
        one: 'Accepter cet horaire',
        other: 'Accepter un horaire',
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
    footer: {
      cgu: "Conditions générales d'utilisation",
      privacy_policy: 'Politique de confidentialité',
    },
    phone_country_picker: {
      title: 'Choisissez un pays',
      filter: 'Rechercher un pays',
      button: 'Changer de pays : {{country}}',
    },
    pro_gender: {
      title: 'Je souhaite',
      absolutely: 'Absolument',
      man: 'Un masseur',
      woman: 'Une masseuse',
      dont_care: "Peu m'importe",
    },
    pro_picture: {
      photo_of: '{{firstName}} en photo',
    },
    rate_stars: {
      full_star: 'Une étoile pleine',
      half_star: 'Une demi-étoile',
      empty_star: 'Une étoile vide',
    },
    struck_out_text: {
      a11y_label: '{{text}}, barré',
      instead_of: '{{current}} au lieu de {{previous}}',
      instead_of_date: '{{current}} au lieu du {{previous}}',
    },
  },
  modals: {
    add_credit_card: {
      title: 'Nouvelle carte bancaire',
      add_success: 'Votre nouvelle carte a bien été ajoutée.',
    },
    delete_credit_card: {
      title: 'Supprimer la carte',
      about_to_delete: 'Vous êtes sur le point de supprimer votre carte bancaire.',
      delete_success: 'Votre carte a bien été supprimée.',
    },
    booking_cancel: {
      title: 'Pourquoi annulez-vous ?',
      reason_for_cancellation: "Motif d'annulation",
      placeholder_tell_us_more: 'Précisez le motif (5 caractères minimum)',
      second_dropdown_placeholder: 'Précisez...',
      found_your_pro: 'Dites-nous en plus, nous pouvons peut-être vous aider.',
      uncancellable: 'Vous ne pouvez pas annuler cette commande, merci de contacter le service client',
      find_better_profile_text: 'Nous chercherons un autre profil qui vous convienne',
      cancel_button: 'Annuler ma réservation',
      cancel_loading: 'Annulation en cours...',
      cancel_anyway_link: 'Je préfère annuler',
      change_booking_button: 'Modifier ma réservation',
      change_pro_button: 'Continuer avec un autre pro',
      contact_pro: 'Contacter {{proName}}',
      keep_booking_button: 'Maintenir ma réservation',
      keep_booking_female_button: 'Continuer avec une pro femme',
      keep_booking_pro_button: 'Maintenir avec {{proName}}',
      fees: {
        title: "Frais d'annulation",
        all_sessions:
          "Votre prochaine session étant dans {{time}}, nous appliquerons des frais d'annulation de {{fee}} pour dédommager le pro.",
        other_cases:
          "Cette session étant dans {{time}}, nous appliquerons des frais d'annulation de {{fee}} pour dédommager le pro.",
        after_start:
          "L'heure de votre session étant passée, nous appliquerons des frais d'annulation de {{fee}} pour dédommager le pro.",
      },
      recurrent_order_cancel: {
        titles: {
          main: 'Que souhaitez-vous annuler ?',
        },
        options: {
          only_this: 'Une seule session',
          all: 'Toutes mes sessions',
        },
      },
      tolvik_club: {
        alert: {
          title: 'Fin des avantages Club',
          content:
            'Vous bénéficiez actuellement des avantages Club grâce à votre réservation ménage régulier. En annulant, vous perdrez ces avantages pour vos réservations futures.',
        },
      },
      cancel_reasons: {
        unexpected_event: {
          label: 'Je ne suis plus disponible',
          order: {
            change_possible_text:
              "Un imprévu ? Ça arrive ! Vous pouvez modifier **la date ou l'heure** de votre réservation **sans frais.**",
            change_not_possible_text:
              "Un imprévu ? Vous ne pouvez plus modifier votre session. **Contactez directement votre pro pour lui proposer une autre date.** S'il accepte, il pourra modifier la session pour vous.",
          },
          potential: {
            text: "Un imprévu ? Ça arrive ! Vous pouvez modifier **la date ou l'heure** de votre réservation **sans frais.**",
          },
        },
        confused_about_next_step: {
          label: 'Je ne comprends pas le fonctionnement',
          text_wanted_pro_choices: {
            zero: "Voilà où nous en sommes : nous avons enregistré votre réservation. Nous choisissons votre {{proJob}}. **Votre rendez-vous sera confirmé au plus tard {{noProTime}}.** Si aucun pro n’est disponible, nous annulerons automatiquement et sans frais votre réservation. **Dans tous les cas, rien à faire de votre côté, on s'occupe de tout !**",
            one: "Voilà où nous en sommes : nous avons enregistré votre réservation. Nous vérifions les disponibilités de {{proNames}}. **Votre rendez-vous sera confirmé au plus tard {{noProTime}}.** Si aucun pro n’est disponible, nous annulerons automatiquement et sans frais votre réservation. **Dans tous les cas, rien à faire de votre côté, on s'occupe de tout !**",
            other:
              "Voilà où nous en sommes : nous avons enregistré votre réservation. Nous vérifions les disponibilités de {{proNames}}. **Votre rendez-vous sera confirmé au plus tard {{noProTime}}.** Si aucun pro n’est disponible, nous annulerons automatiquement et sans frais votre réservation. **Dans tous les cas, rien à faire de votre côté, on s'occupe de tout !**",
          },
        },
        duplicate: {
          label: 'Cette réservation est un doublon',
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
            more_confortable_with_female_and_pro_bad_rating:
              "Et si vous donniez une chance à un homme de ménage ? Chez Tolvik, un tiers des pros sont des hommes, et **ils ont autant d'avis favorables que les femmes.** Aidez-nous à lutter contre les idées reçues, le ménage n'est pas un métier réservé aux femmes !",
            other:
              'Si vous le souhaitez, nous pouvons vous trouver une autre aide ménagère pour que votre intérieur brille de mille feux.',
          },
        },
        asked_by_pro: {
          label: "Mon pro me demande d'annuler",
        },
        itc_issue: {
          label: 'Problème avec le crédit d’impôt',
        },
        other_solution: {
          label: "J'ai trouvé une autre solution",
        },
        other_solution_family: {
          label: 'Entourage (amis, famille, ...)',
        },
        other_solution_competitor: {
          label: 'Concurrent',
        },
        other_solution_other: {
          label: 'Autre',
        },
        needs_changed: {
          label: 'Mes besoins ont changé',
        },
        too_expensive: {
          label: 'Le prix est trop élevé',
        },
        simulation: {
          label: 'Je souhaitais seulement un devis',
        },
        not_eligible_childcare: {
          label: 'Enfant non éligible (moins de 3 ans)',
        },
        lack_pro_information: {
          label: "Pas assez d'infos sur le pro",
        },
        complicated_management: {
          label: "C'est trop compliqué",
        },
        other: {
          label: 'Autre motif',
        },
      },
    },
    change_pro: {
      cleaning: {
        title: "Changement d'aide ménagère",
        description:
          "Attention : Le changement **annulera toutes les sessions prévues avec votre aide ménagère** et lancera la recherche d'une nouvelle aide ménagère.",
      },
      childcare: {
        title: 'Changement de nounou',
        description:
          "Attention : Le changement **annulera toutes les sessions prévues avec votre nounou** et lancera la recherche d'une nouvelle nounou.",
      },
    },
    modify_appointment: {
      title: 'Modification horaire',
      text: 'Je confirme la demande de modification horaire.',
      text_with_pro: 'Je confirme la demande de modification horaire à valider par %{proFirstName}.',
      new_primary: 'Nouvel horaire : ',
      new_secondaries: 'Autres disponibilités : ',
      previous_price: 'Ancien prix : ',
      new_price: 'Nouveau prix : ',
      cancel: 'Annuler',
      confirm: 'Confirmer',
    },
    push_permission_request: {
      title: 'Notifications',
      activate: 'Activez les notifications pour une meilleure expérience Tolvik !',
      essential: "Nous vous écrirons uniquement pour l'essentiel :",
      alerts: 'confirmation de votre rendez-vous, message de votre pro...',
      buttons: {
        activate: 'Activer 🎉',
        later: 'Plus tard',
      },
    },
    rating_request: {
      title: 'Notez-nous',
      header: {
        satisfied: 'Satisfait de Tolvik ?',
        stars: 'Dites-le avec des étoiles !',
      },
      buttons: {
        rate_now: 'Avec plaisir !',
        rate_later: 'Plus tard',
      },
    },
    version_check: {
      title: 'Une nouvelle version est disponible',
      update: 'Mettre à jour',
      skip: 'Plus tard',
    },
  },
  navigation: {
    administrative_documents: 'Mes attestations',
    appointment_cleaning_calendar: 'Date de la session',
    bookings: 'Mes sessions',
    booking_infos: 'Informations',
    booking_messages: 'Messages',
    caf_documents: 'CAF',
    childcare_activities: 'Activités',
    childcare_allowance: 'Aides de la CAF',
    childcare_child_selection: 'Enfants à garder',
    childcare_prestations: 'Type de garde',
    childcare_recurrent_appointment_schedules: 'Planning de garde',
    childcare_spot_appointment: 'Date de la garde',
    cleaning_frequency: 'Fréquence',
    credit_cards: 'Cartes bancaires',
    customer_selection: 'Bénéficiaire',
    diagnostic: 'Diagnostic',
    history: 'Historique',
    instant_tax_credit_webview: 'Avance immédiate',
    location_selection: 'Adresse',
    main_tabs: 'Accueil',
    messages: 'Messages',
    my_account: 'Mon compte',
    payment: 'Paiement',
    payment_methods: 'Moyens de paiement',
    prestation_details: 'Détails du service',
    recurrence_order_details: 'Ma session en détails',
    signup: 'Inscription',
    signup_choice: 'Inscription',
    sign_in: 'Connexion',
    sponsorship: 'Parrainage',
    summary: 'Récapitulatif',
    tax_documents: "Crédit d'impôt",
    upcoming: 'A venir',
    appointment: {
      primary_title: 'Mon rendez-vous',
      secondary_title: 'Mes autres disponibilités',
    },
    tabs: {
      home: 'Réserver',
      bookings: 'Sessions',
      messages: 'Messages',
      my_account: 'Compte',
    },
  },
  screens: {
    sign_in: {
      connect: 'Me connecter',
      forgotten_password: 'Mot de passe oublié ?',
    },
    forgotten_password: {
      title: 'Mot de passe oublié',
      content:
        'Entrez votre adresse email, nous vous enverrons un lien pour choisir un nouveau mot de passe.',
      validate_button: 'Réinitialiser mon mot de passe',
      back_button: "Revenir à l'accueil",
    },
    home: {
      header_title: {
        signed_in: 'Ravis de vous revoir',
        not_signed_in: 'On vient chez vous ?',
      },
      notifications: {
        title: 'Notifications',
        list: 'Liste des notifications',
        messages: {
          title: 'Nouveau message',
          content: '%{name}, votre %{title} vous a envoyé un message !',
        },
        counter_proposal: {
          title: 'Une autre disponibilité ?',
          content: '%{first_name} vous propose un autre horaire',
        },
        counter_proposals: {
          title: 'Une autre disponibilité ?',
          content: 'Plusieurs professionnels vous proposent un autre horaire.',
        },
        counter_proposal_pro_cancellation_not_renew: {
          title: 'RDV avec %{pro_name}',
          content: '%{cancelled_pro_name} a dû annuler mais %{pro_name} réalisera la prestation.',
        },
        proposal_exclusive_pro_no_response: {
          title: 'Pas de nouvelles de %{first_name}',
          content: "Que souhaitez-vous faire ? Nous pouvons contacter d'autres professionnels.",
        },
        order_debit_failed: {
          title: 'Votre paiement a échoué',
          content: 'Pour maintenir votre RDV, merci de finaliser le paiement ici.',
        },
        order_debit_preauthorization_failed: {
          title: 'échec de pré-autorisation',
          content: 'Pour maintenir votre RDV, merci de valider la pré-autorisation bancaire ici.',
        },
        order_pro_change_applied: {
          title: 'Demande de modification',
          content: 'Votre %{pro_title} %{pro_name} a modifié votre réservation.',
        },
        order_exclusive_pro_cancellation: {
          title: '%{pro_name} est indisponible',
          content: "Que souhaitez-vous faire ? Nous pouvons contacter d'autres professionnels.",
        },
        order_tip: {
          title: 'Alors, super session ?',
          content: 'Vous avez aimé votre session avec {{pro_first_name}} ? Dites-lui avec un pourboire !',
        },
      },
      booking: {
        title: 'Prochaine session',
      },
      newsfeed: {
        title: "L'actu du moment",
      },
      spotlight_prestations: {
        title: 'Nos clients adorent',
        from: 'À partir de {{price}}',
        price_after_tax_credit:
          "A partir de {{totalPrice}}, soit {{totalPriceTaxCredit}} après crédit d'impôt",
      },
      reassurance: {
        title: 'Faites-nous confiance',
        sections: {
          how_it_work: {
            title: '**Réservation simple et sécurisée**',
            subtitle: 'Découvrez le mode d’emploi',
            modal: {
              title: 'Comment ça marche ?',
              content:
                "📱 **Choisissez votre service** et réservez en quelques clics dans l'app.\n\n💬 **Nous sélectionnons le meilleur pro** pour vous. Préparez la session avec lui dans l'onglet Messages.\n\n🏠 **Votre pro vient chez vous.** Il ne vous reste plus qu'à profiter !",
            },
          },
          pros: {
            title: '**Des pros certifiés proches de chez vous**',
            subtitle: 'Vous méritez ce qui se fait de mieux',
            modal: {
              title: 'Les meilleurs pros près de chez vous',
              content:
                '**Nous vérifions chaque pro** : son identité, son expérience et ses diplômes.\n\nPour chaque session, **nous choisissons le meilleur** selon les notes de ses clients et la distance qui le sépare de chez vous.',
            },
          },
          cancellation_before_session: {
            title: '**Annulation sans frais**',
            subtitle: 'Jusqu’à 24h avant la session',
            modal: {
              title: 'Plus disponible pour votre session ?',
              content:
                "**L'annulation est gratuite jusqu'à 24h avant la session.**\n\nAu-delà, des frais s'appliquent pour dédommager votre pro, qui vous avait réservé ce créneau.",
            },
          },
          tolvik: {
            title: '**Assurance Tolvik incluse**',
            subtitle: 'Vous êtes couvert en cas de pépin',
            modal: {
              title: 'Assurance Tolvik incluse',
              content:
                "Un pépin pendant votre session ? Pas de panique ! **L'assurance Tolvik couvre les dommages** causés chez vous par les pros Tolvik.",
            },
          },
        },
      },
      contact: {
        text: 'Le Velmora vous répond. **Posez une question**',
      },
      nps: {
        opening: {
          title: 'Que pensez-vous de votre app Tolvik ?',
          left_text: 'Peut mieux faire...',
          right_text: "Je l'adore !",
        },
        feedback: {
          title: "Comment améliorer l'app Tolvik ?",
          placeholder: 'Votre avis compte pour nous',
        },
        ending_title: "Merci, votre avis nous aide à améliorer l'app Tolvik !",
      },
    },
    bookings_list: {
      loading: 'Chargement des sessions...',
      empty_list_title: 'Aucune réservation enregistrée !',
      empty_list_text: 'Réserver',
    },
    bookings_history: {
      loading: 'Chargement des sessions...',
      empty_list_title: 'Aucune réservation enregistrée !',
      empty_list_text: 'Réserver',
    },
    bookings_list_not_connected: {
      title: 'Connectez-vous pour consulter vos rendez-vous',
      text: 'Vos rendez-vous à venir apparaîtront ici.',
      login: 'Me connecter',
    },
    messages: {
      no_messages: "Vous n'avez aucun message",
      unread_message_a11y: 'Message non lu',
      unread_count: { one: '{{count}} message non lu', other: '{{count}} messages non lus' },
      not_connected: {
        title: 'Connectez-vous pour consulter vos messages',
        text: 'Vos échanges avec les pros Tolvik apparaîtront ici.',
        login: 'Me connecter',
      },
    },
    booking_infos: {
      progress_card: {
        title: {
          potential: 'Demande enregistrée, et maintenant ?',
          cancel: 'Session annulée',
          order_delivered: 'Session terminée',
          order_accepted: {
            free_meeting: 'Rencontre gratuite confirmée',
            no_recurrence: 'Session confirmée',
            with_recurrence: 'Prochaine session',
          },
        },
        content: {
          order: {
            confirmed: '{{proName}} viendra chez vous **{{date}}.**',
            free_meeting:
              'Bingo ! {{proName}} a accepté de vous rencontrer. Elle viendra chez vous **{{date}}.**',
          },
          potential: {
            recurring_childcare:
              "On s'occupe de tout ! Nous vous proposerons bientôt de rencontrer gratuitement jusqu'à trois nounous qui correspondent à vos critères.",
            multiple_recurrence: {
              zero: 'Nous choisissons votre {{proJob}}. Vos sessions seront confirmées au plus tard {{date}}.',
              one: 'Nous vérifions les disponibilités de {{proNames}}. Vos sessions seront confirmées au plus tard {{date}}.',
              other:
                'Nous vérifions les disponibilités de {{proNames}}. Vos sessions seront confirmées au plus tard {{date}}.',
            },
            no_recurrence: {
              zero: 'Nous choisissons votre {{proJob}}. Votre session sera confirmée au plus tard {{date}}.',
              one: 'Nous vérifions les disponibilités de {{proNames}}. Votre session sera confirmée au plus tard {{date}}.',
              other:
                'Nous vérifions les disponibilités de {{proNames}}. Votre session sera confirmée au plus tard {{date}}.',
            },
          },
          cancelled: {
            cancel_without_fee: 'Vous ne paierez rien.',
            cancel_with_fee: "Vos frais d'annulation s'élèvent à {{fee}}.",
            bank_imprint:
              "Si une empreinte bancaire est apparue sur votre compte, elle disparaîtra d'ici quelques jours.",
            no_pros:
              "Nous sommes désolés, aucun pro n'était disponible près de chez vous. Vous ne paierez rien. La prochaine fois, ajoutez plusieurs créneaux à votre réservation : vous aurez plus de chances de trouver votre pro.",
            not_honored_1:
              "{{proName}} n'a pas pu honorer son rendez-vous. Nous mettons tout en oeuvre pour que cela ne se reproduise pas.",
            not_honored_2: 'Vous ne paierez rien.',
          },
        },
        primary_button: {
          pro_late: '{{proName}} est en retard, que faire ?',
          open_sat_survey: 'Noter ma session',
        },
        secondary_button: {
          show_details: 'Préparer ma session',
          give_tip: 'Donner un pourboire à {{proName}}',
        },
        link: {
          show_details: "Plus d'infos",
          report_issue: 'Signaler un problème',
        },
        alert: {
          report_issue:
            'Nous sommes navrés que tout ne se soit pas parfaitement passé, ** nous revenons vers vous très vite. Cliquez sur la prochaine notification que vous recevrez.**',
        },
      },
      cancel: {
        title: "Conditions d'annulation",
        text: "**Annulation gratuite** jusqu'à {{hours}}h avant votre session.",
        order_recurrence_text: {
          spot: "**Annulation gratuite** jusqu'à {{hours}}h avant votre session.",
          recurring: "**Annulation gratuite** jusqu'à {{hours}}h avant chaque session.",
          all_sessions: "**Annulation gratuite** jusqu'à {{hours}}h avant chaque session.",
        },
        button: 'Annuler ma session',
        order_recurrence_button: {
          spot: 'Annuler ma session',
          recurring: 'Annuler une ou toutes mes sessions',
          all_sessions: 'Annuler toutes mes sessions',
        },
      },
      booking_basket: {
        title: {
          request: 'Ma demande',
          spot: 'Ma session en détails',
          recurrent: 'Mes sessions en détails',
        },
      },
      cleaning: {
        modify_link: {
          spot: 'Modifier ma session',
          recurring: 'Modifier une ou toutes mes sessions',
          all: 'Modifier toutes mes sessions',
        },
      },
      modify_cleaning_orders_modal: {
        title: 'Que souhaitez-vous modifier ?',
        actions: {
          one_session: 'Une seule session',
          all_my_sessions: 'Toutes mes sessions',
        },
      },
      modification_button_disabled: 'Modification demandée',
      only_pro_no_response: 'Mon pro habituel tarde à me répondre',
      switched_to_preferred_pro_alert:
        'Votre demande de changement a bien été prise en compte, nous reviendrons **bientôt vers vous avec un nouveau profil.**',
      counter_proposals: {
        title: {
          one: 'Autre horaire proposé',
          other: 'Autres horaires proposés',
        },
        success_message:
          'Vous avez accepté la proposition horaire de {{proName}}, votre session aura donc lieu le {{newAppointment}}.',
        modals: {
          accept: {
            title: 'Accepter un horaire',
            warning_another_day: 'Attention {{proName}} vous propose un jour différent de votre demande.',
          },
          refuse: {
            title: 'Que souhaitez-vous faire ensuite ?',
            no_exclusive_pro: {
              add_disponibility: {
                title: 'Ajouter des disponibilités à ma réservation',
                content: 'Nous enverrons vos nouvelles disponibilités aux pros.',
              },
              accept_other_pros: {
                title: "Attendre la réponse d'autres pros",
                content: 'Nous vous enverrons le profil de votre {{proJob}} avant le {{noProTime}}.',
              },
              no_more_propositions: {
                title: 'Ne plus recevoir de propositions différentes de mes horaires',
                content: 'Je suis disponible uniquement sur les créneaux choisis',
              },
            },
            one_exclusive_pro: {
              add_disponibility: {
                title: 'Ajouter des disponibilités',
                content: 'Nous les enverrons à {{proName}}.',
              },
              accept_other_pros: {
                title: "Proposer à d'autres pros",
                content: {
                  man: 'On trouvera le meilleur {{proJob}} pour vous selon vos dispos.',
                  woman: 'On trouvera la meilleure {{proJob}} pour vous selon vos dispos.',
                },
              },
              cancel: {
                title: 'Annuler ma réservation',
                content: 'Sans rancune ;)',
              },
            },
            multiple_exclusive_pros: {
              add_disponibility: {
                title: 'Ajouter des disponibilités',
                content: {
                  man: 'Nous les enverrons aux {{proJob}} que vous avez sélectionnés.',
                  woman: 'Nous les enverrons aux {{proJob}} que vous avez sélectionnées.',
                },
              },
              accept_other_pros: {
                title: "Proposer à d'autres pros",
                content: {
                  man: 'On trouvera le meilleur {{proJob}} pour vous selon vos dispos.',
                  woman: 'On trouvera la meilleure {{proJob}} pour vous selon vos dispos.',
                },
              },
              wait: {
                title: 'Patienter...',
                content:
                  'Nous reviendrons vers vous avec le profil de votre {{proJob}} avant le {{noProTime}}.',
              },
            },
          },
        },
        refuse_success: {
          accept_other_pros:
            'Nous contactons d’autres pros Tolvik pour vous. On vous envoie le profil de votre {{proJob}} **avant {{noProTime}}.**',
          cancel: 'Nous avons bien annulé cette session {{universe}}. À très vite !',
          wait: "C'est noté, nous revenons vers vous très vite.",
          no_more_proposition: {
            man: "C'est noté, vous ne recevrez plus de propositions différentes de votre réservation. Dès qu'un {{proJob}} accepte, on vous envoie son profil.",
            woman:
              "C'est noté, vous ne recevrez plus de propositions différentes de votre réservation. Dès qu'une {{proJob}} accepte, on vous envoie son profil.",
          },
        },
      },
      counter_proposal_obsolete_modal: {
        title: "Cette proposition n'est plus disponible",
        content:
          "L'agenda de votre pro s'est rempli entre temps. **Nous continuons à chercher {{one}} {{proJob}} pour vous.**",
        primary_button: "J'ai compris",
      },
      pro: {
        pro_profile: 'Votre pro',
        contact: 'Contacter {{proName}}',
        new_talent: 'Nouveau talent',
        about_me: {
          title: 'À propos de moi',
          content:
            "Bonjour, je m'appelle {{proName}} et je serai votre {{proJob}}. N'hésitez pas à me contacter pour préparer la session. À très vite !",
        },
        orders_done: {
          default: '({{ordersCount}} sessions)',
          average_pro: 'Déjà {{ordersCount}} sessions réalisées',
        },
        change_pro: {
          cleaning: "Changer d'aide ménagère",
          childcare: 'Changer de nounou',
        },
        more_info: {
          profile: 'Voir le profil',
          send_message: 'Envoyer un message',
        },
        reviews: {
          show_button: 'Voir les avis récents',
          hide_button: 'Masquer les avis',
        },
        pro_review: {
          full_star: 'Une étoile pleine',
          half_star: 'Une demi-étoile',
          empty_star: 'Une étoile vide',
        },
        reassurance: {
          verified: {
            beauty: 'Identité et diplômes vérifiés',
            childcare: 'Identité et compétences vérifiées',
            cleaning: 'Identité et compétences vérifiées',
            haircut: 'Identité et diplômes vérifiés',
            massage: 'Identité et diplômes vérifiés',
            sports_coaching: 'Identité et diplômes vérifiés',
          },
          cleaning_charter: 'Signataire de la charte Tolvik',
          tolvik: {
            man: 'Assuré avec Tolvik',
            woman: 'Assurée avec Tolvik',
          },
          find_out_more_button: 'En savoir plus',
          modal: {
            title: 'Vous êtes entre de bonnes mains',
            pro_img_alt: 'Un pro avec une médaille',
            vetted_profile: {
              title: 'Profils vérifiés',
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
            cleaning_charter: {
              title: 'La charte Tolvik',
              content:
                "Les pros Tolvik s'engagent à respecter notre charte. Elle regroupe nos exigences de qualité de service, mais aussi de respect des clients.",
              button: 'Lire la charte.',
            },
            insurance: {
              tolvik: {
                title: 'Assurance Tolvik incluse',
                content:
                  "Un pépin pendant votre session ? Pas de panique ! L'assurance Tolvik couvre les dommages corporels, matériels et immatériels, causés chez vous par les pros Tolvik.",
              },
            },
          },
        },
      },
      late_pro: {
        modal: {
          title: '{{proName}} est en retard',
          content: {
            line_1:
              'Nous sommes désolés du désagrément. Généralement, il s’agit de petits problèmes de transports ou de stationnement.',
            line_2:
              '**Souhaitez-vous nous indiquer son retard afin que nous prenions contact avec {{pronoun}} ?**',
            line_3:
              'Nous écrirons alors à {{proName}} pour lui demander de vous contacter et nous reviendrons vers vous dans 20 minutes pour confirmer son arrivée et éviter toute facturation indûe.',
          },
          button: {
            primary: 'Alerter du retard',
            secondary: 'Attendre',
          },
        },
        success:
          'Votre signalement a bien été enregistré, nous contactons {{proName}} immédiatement et revenons vers vous dans une vingtaine de minutes pour confirmer son arrivée.',
      },
      give_tip: {
        modal: {
          title: 'Donner un pourboire',
          did_you_enjoy: 'Vous avez aimé votre session ?',
          no_commission: '(100% du montant sera versé à {{proName}})',
          button: 'Envoyer à {{proName}}',
          toggle: {
            predefined: 'Choisir un autre montant',
            custom: 'Choisir un montant prédéfini',
          },
        },
        success:
          'Wow, on vous a déjà dit que vous étiez formidable ? Votre pourboire de {{amount}} a été envoyé à {{proName}}, merci pour {{gender}} !',
        error:
          "Vous ne pouvez donner un pourboire que jusqu'à 24h après votre session, ce n'est que partie remise.",
      },
      instant_tax_credit: {
        title: "Avance immédiate de crédit d'impôt",
        text: 'Payez uniquement **{{amount}},** soit 50% du prix.',
        link: 'En savoir plus',
        activate_button: "Activer l'avance immédiate",
        deactivate_button: "Désactiver l'avance immédiate",
        modal: {
          title: "Désactiver l'avance immédiate ?",
          text_childcare:
            "Vous ne bénéficierez plus de l'avance immédiate de crédit d'impôt pour vos sessions à venir et serez prélevé de {{amount}} chaque semaine.",
          text_cleaning_recurring:
            "Vous ne bénéficierez plus de l'avance immédiate de crédit d'impôt pour toutes vos sessions à venir et serez prélevé de {{amount}} le lendemain de chaque session.",
          text_cleaning_spot:
            "Vous ne bénéficierez plus de l'avance immédiate de crédit d'impôt et serez prélevé de {{amount}} le lendemain de la session.",
          deactivate_button: 'Désactiver',
        },
        alert: {
          account_created: {
            title: 'Compte avance immédiate créé.',
            text_childcare:
              "Rappel : **finalisez l'activation du compte auprès de l'URSSAF.** Vous pouvez ensuite ignorer ce message. Vos paiements seront validés automatiquement sur le site de l'URSSAF.",
            text_cleaning:
              "Rappel : **finalisez l'activation du compte auprès de l'URSSAF.** Vous pouvez ensuite ignorer ce message. Vos paiements seront validés automatiquement sur le site de l'URSSAF **72h après la session.**",
            link: "Comment finaliser l'activation ?",
          },
          account_activated: {
            text_childcare:
              "Avance immédiate de crédit d'impôt **activée.** Vos paiements seront validés automatiquement sur le site de l'URSSAF.",
            text_cleaning:
              "Avance immédiate de crédit d'impôt **activée.** Vos paiements seront validés automatiquement sur le site de l'URSSAF **72h après la session.**",
          },
          activation_error: {
            text_1: "Erreur pendant l'activation : {{errors}}",
            text_2: "Si l'erreur persiste, écrivez-nous à {{supportEmail}} en joignant une capture d'écran.",
          },
          order_has_not_debited_orders_or_is_cancelled: {
            instant_tax_credit_deactivated:
              "Vous n'avez pas activé l'avance immédiate de crédit d'impôt pour cette session.",
          },
        },
      },
      pause_recurrence: {
        title: 'Mettre en pause ma réservation',
        text: "Profitez de vos vacances l'esprit léger.",
        button: 'Mettre en pause',
        already_paused_alert:
          "Vos sessions seront en pause **du {{startDate}} au {{endDate}}.** Vous ne pouvez prévoir qu'une seule pause à la fois.",
        info_modal: {
          title: 'Mettre en pause',
          paragraph_1:
            'Vous pouvez mettre en pause vos sessions ménage gratuitement, pendant 2 mois maximum.',
          paragraph_2: 'À votre retour, vos sessions reprennent aux mêmes créneaux, avec le même pro.',
        },
      },
      proposal_exclusive_pro_no_response_modal: {
        title: '{{proName}} est indisponible',
        header: "Malheureusement **{{proName}} n'est pas disponible** aux horaires que vous avez choisi.",
        which_action: 'Que souhaitez-vous faire ?',
        actions: {
          contact_other_pros: "Contacter d'autres pros",
          cancel_my_booking: 'Annuler ma réservation',
        },
      },
      recurrence_orders: {
        next_recurrences: {
          title: 'Mes prochaines sessions',
          button: {
            show_more: 'Voir plus de sessions',
            show_less: 'Voir moins de sessions',
          },
        },
      },
      faq: {
        title: 'Questions fréquentes',
        questions: {
          autopilot: {
            question: 'Comment Tolvik choisit-il mon pro ?',
            answer:
              "Nous comparons les pros disponibles près de chez vous : les notes et la fidélité de leurs clients, la part de réservations honorées et la distance jusqu'à votre domicile. Nous proposons votre session au meilleur d'entre eux.",
          },
          no_pro: {
            question: 'Que se passe-t-il si Tolvik ne trouve pas de pro ?',
            answer:
              "Votre réservation est annulée automatiquement, tout comme l'empreinte bancaire. Vous ne payez rien et nous vous prévenons par email.",
          },
          when_confirmed: {
            question: 'Quand ma réservation sera-t-elle confirmée ?',
            answer:
              "Dès qu'un pro accepte votre session, et au plus tard {{noProTime}}. Vous pourrez alors échanger avec votre pro par message.",
          },
          when_payment: {
            question: 'Quand a lieu le paiement ?',
            answer:
              "Le prélèvement a lieu le lendemain de la session. Avant cela, une empreinte bancaire peut apparaître sur votre compte : ce n'est pas un débit, elle disparaîtra d'elle-même.",
          },
          itc: {
            question: "Puis-je bénéficier du crédit d'impôt ?",
            answer:
              'Oui, si votre domicile fiscal est en France et que vous y avez déjà fait une déclaration de revenus. Vous récupérez alors 50% du prix de vos sessions.',
          },
          communicate_potential: {
            question: 'Comment échanger avec mon pro ?',
            answer:
              "La messagerie s'ouvre dès que votre réservation est confirmée. Vous pourrez alors écrire à votre pro pour préparer la session.",
          },
          communicate_order: {
            question: 'Comment échanger avec {{proName}} ?',
            answer:
              "Ouvrez l'onglet Messages de cette réservation : {{proName}} recevra votre message sur son app Tolvik Pro.",
          },
          no_show: {
            question: '{{proName}} a manqué notre rendez-vous, que faire ?',
            answer:
              "Nous en sommes désolés. Répondez au questionnaire de satisfaction que vous avez reçu après l'heure de la session : c'est le moyen le plus rapide d'être recontacté par notre équipe.",
          },
          dissatisfied: {
            question: "Ma session avec {{proName}} ne m'a pas plu, que faire ?",
            answer:
              'Après la session, vous recevez un questionnaire de satisfaction par email et par notification. Dites-nous ce qui ne vous a pas plu, nous reviendrons vers vous.',
          },
          tip: {
            question: 'Puis-je donner un pourboire ?',
            answer:
              'Bien sûr ! Une fois la session terminée, vous pouvez donner un pourboire à {{proName}} depuis cette page. Tolvik ne prend aucune commission.',
          },
          tip_itc: {
            question: 'Puis-je donner un pourboire ?',
            answer:
              'Bien sûr ! Une fois la session terminée, vous pouvez donner un pourboire à {{proName}} depuis cette page. Le montant lui est entièrement reversé.',
          },
          wellness_changed: {
            question: 'Des services ont été ajoutés ou retirés, comment modifier ma réservation ?',
            answer:
              "Jusqu'à 4h avant la session, vous pouvez modifier vos services depuis cette page.\n\nEnsuite, {{proName}} peut le faire depuis l'app Tolvik Pro. Vous recevrez une notification pour accepter ou refuser le changement.",
          },
          cleaning_changed: {
            question: 'La durée de la session a changé, comment la modifier ?',
            answer:
              "Jusqu'à 4h avant la session, vous pouvez modifier sa durée depuis cette page.\n\nEnsuite, {{proName}} peut le faire depuis l'app Tolvik Pro. Il ne vous restera plus qu'à accepter le changement.",
          },
          where_invoice: {
            question: 'Où trouver ma facture ?',
            answer: 'Sur cette page, dans le détail de votre session, dès que le prélèvement a eu lieu.',
          },
        },
      },
    },
    booking_pro_details: {
      about_pro_section: {
        title: 'À propos',
        location: '📍 {{distanceKm}}km de chez vous',
        age: '🎂 {{age}} ans',
        language: '💬 {{language}}',
      },
      intro: {
        title: 'On recommande',
        label: {
          childcare: 'Super nounou',
        },
        manager: {
          childcare: {
            first_name: '{{childcareManager}}',
            title: "Responsable garde d'enfant",
          },
        },
      },
      guarantees: {
        title: {
          man: 'Ses garanties',
          woman: 'Ses garanties',
        },
        list: {
          licensed: {
            man: "Agréé pour la garde d'enfants",
            woman: "Agréée pour la garde d'enfants",
          },
          declared: {
            man: 'Déclaré Service à la Personne',
            woman: 'Déclarée Service à la Personne',
          },
          assessed: {
            man: "Évalué lors d'un entretien de mise en situation",
            woman: "Évaluée lors d'un entretien de mise en situation",
          },
          no_criminal_record: {
            man: 'Possède un casier judiciaire vierge',
            woman: 'Possède un casier judiciaire vierge',
          },
          insured: {
            man: 'Assuré par Tolvik',
            woman: 'Assurée par Tolvik',
          },
        },
      },
    },
    booking_status_details: {
      title: {
        potential: 'Votre réservation est enregistrée, et maintenant ?',
        order: 'Nos conseils pour une session réussie',
      },
      content: {
        potential: {
          alert:
            'Une empreinte bancaire pourra apparaître sur votre compte, mais le prélèvement a toujours lieu le lendemain de la session.',
          paragraph_1: {
            default: {
              title: '1 - Nous choisissons votre {{pro}}',
              text: 'Nous contactons les meilleurs pros près de chez vous pour vérifier leurs disponibilités.',
            },
            preferred: {
              title: '1 - Nous contactons {{pros}}',
              text: {
                zero: '{{ifPronoun}} sont indisponibles, nous choisirons un autre pro pour vous.',
                one: '{{ifPronoun}} est indisponible, nous choisirons un autre pro pour vous.',
                other: '{{ifPronoun}} sont indisponibles, nous choisirons un autre pro pour vous.',
              },
            },
            exclusive: {
              title: '1 - Nous contactons {{pros}}',
              text: {
                zero: '{{ifPronoun}} sont indisponibles, vous pourrez demander un autre pro ou annuler votre rendez-vous.',
                one: '{{ifPronoun}} est indisponible, vous pourrez demander un autre pro ou annuler votre rendez-vous.',
                other:
                  '{{ifPronoun}} sont indisponibles, vous pourrez demander un autre pro ou annuler votre rendez-vous.',
              },
            },
          },
          paragraph_2: {
            title: '2 - Votre rendez-vous est confirmé',
            text: 'Vous recevez le profil de votre pro et pouvez lui écrire pour préparer la session.',
          },
          paragraph_3: {
            title: '3 - Profitez de votre session',
            text: 'Bonne session Tolvik ! Le prélèvement aura lieu le lendemain de la session.',
          },
        },
        order: {
          alert:
            'Une empreinte bancaire pourra apparaître sur votre compte, mais le prélèvement a toujours lieu le lendemain de la session.',
          paragraph_1: {
            title: '1 - Avant la session',
            text: {
              beauty: 'Contactez {{proName}} et précisez-lui votre besoin.',
              cleaning: 'Contactez {{proName}} et précisez-lui votre besoin. {{additionalPhrase}}',
              haircut: 'Contactez {{proName}} et précisez-lui votre besoin.',
              massage: 'Contactez {{proName}} et précisez-lui votre besoin.',
              sports_coaching: 'Contactez {{proName}} et précisez-lui votre besoin.',
            },
            cleaning_extra: 'Vous pouvez aussi préparer la fiche de liaison pour le jour de la session.',
            contact_pro_button: 'Contacter {{proName}}',
            download_document_button: 'Télécharger la fiche de liaison',
          },
          paragraph_2: {
            title: '2 - Le jour de la session',
            text: {
              beauty:
                "Installez-vous dans une pièce calme et bien éclairée, près d'une prise électrique. Prévoyez une serviette propre et un siège confortable.",
              haircut:
                "Prévoyez une chaise, une serviette et une prise électrique à proximité. Si vous avez prévu un shampoing, libérez l'accès à un lavabo ou à la douche.",
              massage:
                "Choisissez une pièce calme et bien chauffée, avec assez d'espace pour tourner autour de la table de massage (environ 2 m sur 3). Prévoyez deux serviettes propres.",
              sports_coaching:
                'Choisissez un espace spacieux et assurez-vous d’avoir une bonne connexion internet si la session a lieu en visio. 2 personnes peuvent se joindre à vous gratuitement. Au delà, un supplément de {{surchargePerPerson}}/personne sera appliqué. Pensez à prévenir votre coach avant la session.',
              cleaning: {
                description: {
                  cleaning: 'Pour un ménage réussi et respectueux des personnes, consultez',
                  link: 'notre charte ménage.',
                  key_points: 'En voici les points clés :',
                },
                bullet_points: {
                  cleaning: {
                    expectations: "J'explique mes priorités et mes attentes dès le début de la session.",
                    preparation: 'Je range les pièces à nettoyer avant la session.',
                    material: 'Je fournis du matériel propre et en bon état.',
                    products: "Je fournis les produits d'entretien.",
                  },
                },
              },
            },
          },
          paragraph_3: {
            title: '3 - Après la session',
            text: "Dites-nous comment s'est passée votre session : votre avis aide votre pro et les autres clients. Et si vous avez adoré, vous pouvez laisser un pourboire !",
          },
        },
      },
    },
    celebration_order: {
      appointment_with: 'Session {{universe}} confirmée avec {{proFirstName}} le {{date}}',
      button: 'Voir ma réservation',
      subtitle: {
        beauty: 'Miroir, mon beau miroir... vous connaissez déjà la réponse !',
        childcare: 'Mary Poppins peut ranger son parapluie !',
        cleaning: 'Siffler en travaillant ? Sifflez, on travaille pour vous !',
        haircut: "Edward aux mains d'argent n'a qu'à bien se tenir !",
        massage: 'Libérées, délivrées : vos épaules vous disent merci !',
        sports_coaching: "L'œil du tigre, c'est vous !",
      },
    },
    pause_recurrence_pick_date_range: {
      title: 'Sélectionnez la date de pause et la date de reprise',
      introduction: 'Vous pouvez mettre en pause votre ménage régulier pendant 2 mois maximum.',
    },
    pause_recurrence_confirmation: {
      title: 'Confirmez la mise en pause de votre ménage',
      introduction:
        'Votre réservation sera mise en pause **du {{startDate}} au {{endDate}}.** Vos sessions ménage reprendront ensuite avec {{proName}} à vos créneaux habituels.',
      textarea: {
        placeholder: 'Précisez pourquoi vous souhaitez mettre en pause vos sessions ménage',
      },
      submit_button: 'Confirmer',
      alert: {
        information: {
          fees: "Vous allez mettre en pause une session qui débute dans moins de 24h. Pour dédommager votre pro, **des frais d'annulation de {{fees}}** s'appliquent sur cette session.",
        },
        success: {
          content: 'Mise en pause enregistrée.',
        },
        error: {
          title: 'Erreur',
        },
      },
    },
    menu: {
      titles: {
        services: 'Tolvik',
        parameters: 'Paramètres',
        help: 'Assistance',
      },
      items: {
        membership_management: 'Le Club Tolvik',
        sponsorship: 'Parrainage',
        gift_card: 'Offrir une carte cadeau',
        payment_methods: 'Moyens de paiement',
        personal_information: 'Informations personnelles',
        administrative_documents: 'Mes attestations',
        help_center: "Centre d'aide",
        contact_us: 'Nous contacter',
        rating: 'Noter Tolvik',
      },
      disconnect: 'Me déconnecter',
      alerts: {
        membership_delete_success: 'Votre abonnement au Club Tolvik a été annulé.',
      },
    },
    customer_profile: {
      title: 'Informations personnelles',
      error: 'Enregistrement impossible, le formulaire comporte des erreurs.',
      pending_order_alert:
        'Vous ne pouvez pas modifier votre adresse car vous avez une réservation en cours.',
      inputs: {
        address_details: {
          placeholder_optional: "Complément d'adresse (optionnel)",
        },
      },
      modal: {
        title: 'Modifications en cours',
        content: 'Vous avez effectué des modifications, souhaitez-vous les enregistrer ?',
      },
      menu: {
        delete_account: 'Supprimer mon compte',
      },
    },
    account_delete_confirmation: {
      title: 'Vous souhaitez nous quitter ?',
      message:
        'La suppression de votre compte effacera vos informations personnelles, vos adresses et votre historique de réservations. Vous ne pourrez plus télécharger vos factures ni vos attestations.',
      upcoming_sessions: "Annulez d'abord vos sessions à venir : vous ne pourrez plus le faire ensuite.",
      cancel_button: 'Rester',
      delete_button: 'Supprimer définitivement',
      deleted: 'Votre compte a été supprimé.',
      modal: {
        title: 'La suppression est définitive',
        content: 'Vous ne pourrez pas récupérer votre compte. Voulez-vous vraiment le supprimer ?',
        ok: "Ok, j'ai compris",
        error_title: 'Suppression impossible',
      },
    },
    credit_cards: {
      add: 'Ajouter une carte bancaire',
      no_card_yet: 'Aucune carte bancaire enregistrée',
      exp_date: '{{exp_month}}/{{exp_year}}',
    },
    tax_documents: {
      no_documents: "Vos attestations apparaîtront ici lorsqu'elles seront disponibles.",
    },
    caf_documents: {
      no_documents: "Vos attestations apparaîtront ici lorsqu'elles seront disponibles.",
    },
    sponsorship: {
      title: '{{sponsorshipAmount}} pour vos amis',
      explanation: '{{sponsorshipAmount}} de réduction pour vos amis sur leur 1ère commande.',
      share: 'Partagez votre code :',
      share_button: 'Partager',
      modal: {
        title: 'Qui souhaitez-vous recommander ?',
        tolvik_logo: 'Le logo de Tolvik',
        tolvik_share:
          'Bonjour, découvrez Tolvik avec mon code %{code} : %{sponsorshipAmount} offerts sur votre 1ère prestation beauté, massage, coiffure ou ménage sur %{website}. À bientôt !',
        image_label: 'Une photo de {{proName}}',
        prestation: {
          one: '1 prestation chez vous',
          other: '%{count} prestations chez vous',
        },
        pro_share:
          'Bonjour, je vous recommande %{firstName}, %{jobs} Tolvik. Réservez sur %{url} , %{sponsorshipAmount} offerts sur votre 1ère prestation avec le code %{code}. À bientôt !',
        share_button: 'Partager',
      },
    },
    membership_management: {
      title: 'Membre depuis {{date}}',
      tolvik_club_alt: 'Le Club Tolvik',
      subtitle: {
        paid: "L'abonnement qui fait gagner du temps et de l’argent. {{pricePerMonth}}, sans engagement, résiliable à tout moment.",
        recurrent:
          "Vous réservez du ménage régulier. Pour vous remercier, on vous offre l'abonnement au Club Tolvik (d'une valeur de {{pricePerMonth}}). Profitez-en !",
      },
      buttons: {
        manage_subscription: 'Gérer mon abonnement',
        cancel_subscription: 'Annuler mon abonnement',
      },
      errors: {
        cancel_subscription: {
          title: 'Une erreur est survenue',
        },
      },
      modals: {
        cancel_subscription: {
          title: '⚠️ Vous perdrez vos réductions sur vos futures sessions',
          content:
            "En annulant votre abonnement Club, vous perdrez immédiatement vos avantages et réductions pour toutes vos sessions à venir. Aucun prélèvement n'aura lieu pour votre abonnement.",
          button: 'Annuler mon abonnement Club',
        },
      },
      faq: {
        title: 'Questions fréquentes',
        what_is_tolvik_club: {
          question: 'Qu’est-ce que le Club Tolvik ?',
          answer:
            "Le Club Tolvik est notre programme d'abonnement. Il vous donne droit à des réductions sur tous nos services et à des offres exclusives.",
        },
        when_monthly_payment: {
          question: 'Quand a lieu le prélèvement mensuel ?',
          answer:
            "Le premier prélèvement a lieu le lendemain de votre session, en même temps que le paiement de celle-ci. Si la session n'a pas lieu, rien n'est prélevé. Les prélèvements suivants ont lieu tous les mois.",
        },
        how_cancel_tolvik_club: {
          question: 'Comment annuler mon abonnement au Club Tolvik ?',
          answer:
            "Vous pouvez annuler votre abonnement à tout moment depuis votre espace client. Le mois déjà prélevé n'est pas remboursé, mais vous gardez vos avantages jusqu'à son terme. Ensuite, vous n'êtes plus prélevé.",
        },
        what_happens_on_cancel: {
          question: "Que se passe-t-il si j'annule mon ménage régulier ?",
          answer:
            'Si vous annulez votre ménage régulier, votre abonnement au Club Tolvik et ses avantages prennent fin. Vous les retrouvez dès que vous réservez un nouveau ménage régulier.',
        },
      },
    },
  },
};

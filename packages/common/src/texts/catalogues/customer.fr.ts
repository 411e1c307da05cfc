import type { TextTree } from '../translate';

export const customerFr: TextTree = {
  basket: {
    after_tax_credit: "Après crédit d'impôt",
    appointment_surcharge: {
      after_8pm: 'Suppl. après 20h',
      before_8am: 'Suppl. avant 8h',
      holiday: 'Suppl. jour férié',
      sunday: 'Suppl. dimanche',
      title: 'Supplément',
    },
    childcare: {
      children_info: {
        content: {
          age: {
            between_3_and_6: 'entre 3 et 6 ans',
            more_than_6: '6 ans ou plus',
          },
          text: 'Le plus jeune a {{age}}',
        },
        title: {
          count: {
            '1': '1 enfant',
            '2': '2 enfants',
            '3': '3 enfants',
            '4': '4 enfants ou plus',
          },
          text: '{{children}} à garder',
        },
      },
      criteria: {
        one: '{{count}} critère demandé',
        other: '{{count}} critères demandés',
      },
      prestation: {
        babysitting_day: 'Garde ponctuelle journée',
        babysitting_night: 'Garde ponctuelle soirée',
        recurring_childcare: 'Garde régulière',
      },
      prestation_with_duration: {
        babysitting_day: 'Garde ponctuelle journée {{duration}}',
        babysitting_night: 'Garde ponctuelle soirée {{duration}}',
        recurring_childcare: 'Garde régulière {{duration}}/semaine',
      },
      pro_earns: 'Votre nounou perçoit {{pricePerHour}}',
      recurring_prestation_subtitle: "{{pricePerHour}} avant crédit d'impôt",
      recurring_schedules: {
        slot: '{{startsAt}} à {{endsAt}}',
        subtitle: 'À partir de {{month}}',
        title: '{{duration}} par semaine',
      },
      total_monthly: '{{total}}/mois',
      total_price_tax_credit: 'Crédit d’impôt 50%',
    },
    cleaning: {
      appointment_hour: {
        recurring_subtitle: {
          one: '{{count}} autre horaire',
          other: '{{count}} autres horaires',
          zero: 'Pas d’autres horaires sélectionnés.',
        },
      },
      modal: {
        alert_promo_code: {
          after_choosing_frequency:
            "Votre code promo est valable uniquement pour le premier rendez-vous de votre ménage régulier. Ce code promo ne s'appliquera plus à partir de votre deuxième rendez-vous.",
          title: 'Promo applicable seulement à votre 1er rdv',
        },
      },
      services: {
        accordion_subtitle: "avant crédit d'impôt",
        duration: 'Pendant {{duration}}',
        frequency: {
          recurrent: {
            biweekly: '1 fois toutes les deux semaines',
            every_4_weeks: '1 fois par mois',
            several: '{{weeklyRecurrence}} fois par semaine',
            weekly: '1 fois par semaine',
          },
          spot: '1 seule fois',
        },
        tax: {
          label: "Crédit d'impôt 50%",
          modal: {
            content: {
              third_paragraph:
                'Lors de votre déclaration de revenus, déclarez le montant des sessions ménage Tolvik achetées durant l’année. Ces dépenses sont retenues dans la limite de {{limit}}, majorée de {{augment}} par enfant à charge. La limite majorée ne peut pas excéder {{augmentWithLimit}}.',
            },
          },
        },
      },
    },
    membership: {
      card: {
        money_saved_with_services: {
          with_requested_membership: {
            text_1: 'Vous économisez',
            text_2: 'avec',
            text_3: '. Bravo ! {{pricePerMonth}}, annulez à tout moment.',
          },
          with_user_who_already_has_membership: {
            text_1: 'Vous économisez',
            text_2: 'avec le Club Tolvik. Bravo !',
          },
          without_membership: {
            text_1: 'Économisez',
            text_2: 'avec',
            text_3: '. {{pricePerMonth}}, annulez à tout moment.',
          },
        },
        money_saved_without_services: {
          with_requested_membership: {
            text_1: 'Vous économisez',
            text_2: 'avec',
            text_3: '. Bravo ! {{pricePerMonth}}, annulez à tout moment.',
          },
          with_user_who_already_has_membership: {
            text_1: 'Vous économisez',
            text_2: 'avec le Club Tolvik. Bravo !',
          },
          without_membership: {
            text_1: 'Économisez',
            text_2: 'avec',
            text_3: '. Essayez pour {{pricePerMonth}}, annulez à tout moment.',
          },
        },
        more_info_link: {
          the_tolvik_club: 'le Club Tolvik',
          tolvik_club: 'Club Tolvik',
        },
        reductions: {
          happy: '🥳',
        },
      },
      label_full: 'Club Tolvik',
      reduction_wellness: '-25%',
      reductions: 'Réductions',
    },
    min_price: 'Suppl. panier minimum',
    previous_pros: {
      text: {
        if_possible: '{{proNames}} si possible.',
        only: {
          multiple: '{{proNames}}. Si ces pros sont indisponibles, nous reviendrons vers vous.',
          single: 'Si {{pro}} n’est pas disponible, nous reviendrons vers vous.',
        },
      },
      title: {
        if_possible: {
          one: '{{count}} pro sélectionné',
          other: '{{count}} pros sélectionnés',
        },
        only: {
          multiple: '{{count}} pros sélectionnés',
          single: 'Seulement avec {{pro}}',
        },
      },
    },
    primary_appointment: {
      not_selected_yet: {
        text: 'Choisissez votre horaire favori pour votre session {{universe}}.',
        universe: {
          beauty: 'beauté',
          cleaning: 'ménage',
          haircut: 'coiffure',
          massage: 'massage',
          sports_coaching: 'coach sportif',
        },
      },
    },
    reductions: 'Promotions',
    secondary_appointment: {
      one: '{{count}} autre disponibilité',
      other: '{{count}} autres disponibilités',
      zero: 'Pas d’autres disponibilités',
    },
    service_fee_included: 'Frais de service inclus',
    services: {
      title: {
        one: '{{count}} service',
        other: '{{count}} services',
        zero: 'Vos services',
      },
      title_massage_man: {
        one: '{{count}} service avec un masseur',
        other: '{{count}} services avec un masseur',
        zero: 'Vos services avec un masseur',
      },
      title_massage_woman: {
        one: '{{count}} service avec une masseuse',
        other: '{{count}} services avec une masseuse',
        zero: 'Vos services avec une masseuse',
      },
    },
    surcharge: {
      title: {
        one: 'Supplément',
        other: 'Suppléments',
        zero: 'Supplément',
      },
    },
    total_duration: 'pour {{duration}}',
  },
  components: {
    booking_preview: {
      appointment: {
        order: '**{{formattedDate}}**',
        potential: 'Session souhaitée le **{{formattedDate}}**',
        recurrent: {
          childcare_potential: 'À partir de **{{startingDate}}**',
          order: 'Prochaine session : **{{formattedDate}}**',
          potential: '1ère session souhaitée **{{formattedDate}}**',
        },
      },
      button: {
        free_meeting: 'Voir ma rencontre gratuite',
        multiple: 'Voir mes sessions',
        potential: 'Voir ma demande',
        single: 'Voir ma session',
      },
      pro: 'Avec {{proFirstName}}',
      status: {
        order: {
          free_meeting: 'Rencontre gratuite confirmée',
          recurring: 'Sessions confirmées',
          spot: 'Session confirmée',
        },
        potential: 'Demande en cours',
      },
    },
    cancellation_modal: {
      item_0: "**Entre 24 et 8h avant** : frais d'annulation forfaitaires de {{fees}}.",
      item_1: "**Entre 8 et 4h avant** : frais d'annulation forfaitaires de {{fees}}.",
      item_2:
        "**Entre 4 et 2h avant** : frais d'annulation forfaitaires de {{fees}} pour un maximum de 50% du prix total de la session.",
      item_3:
        "**Entre 2h et l'heure de la session** : frais d'annulation forfaitaires de {{fees}} pour un maximum de 80% du prix total de la session.",
      item_4:
        "**Annulation après l'heure du rendez-vous prévu, ou en cas d'absence 30 minutes après l'heure du rendez-vous** : 100% du montant initialement prévu pour un maximum de {{fees}}.",
      paragraph_2:
        "**Une urgence ? Besoin d'annuler la session ?** L'annulation est gratuite jusqu'à {{orderCancellableWithoutFeesHours}}h avant votre session. Au delà de {{orderCancellableWithoutFeesHours}}h avant, des frais d'annulation pourront vous être facturés pour dédommager votre pro.",
      title: "Conditions d'annulation",
    },
    caption_pro: {
      text: {
        one: '{{pro}} est dispo',
        other: 'Vos pros sont dispos',
        zero: 'Vos pros sont dispos',
      },
    },
    exclusive_to_preferred_modal: {
      buttons: {
        no: 'Non, revenir',
        yes: 'Oui !',
      },
      content: {
        multiple:
          "**Les pros sélectionnés ne sont pas disponibles,** souhaitez-vous que l'on propose à d'autres {{proProfession}} ?",
        single:
          "**{{firstNames}} n'est pas disponible,** souhaitez-vous que l'on propose à d'autres {{proProfession}} ?",
      },
      title: "On propose à d'autres {{proProfession}} ?",
    },
    prestation_details: {
      add_button: 'Ajouter au panier',
      included: 'Matériel inclus',
      info_title: 'Le coin infos',
      remove_button: 'Retirer du panier',
    },
    previous_pro: {
      remove_pro_modal: {
        content: 'Nous ne solliciterons plus jamais ce pro pour vos sessions Tolvik.',
        remove_button: 'Retirer',
        title: 'Retirer définitivement {{firstName}} ?',
      },
    },
    promo_code: {
      success: 'Code {{code}} appliqué 🎉',
    },
  },
  inputs: {
    promo_code: {
      errors: {
        too_short: 'Le code promotion est invalide',
      },
      placeholder: 'Votre code promo',
    },
  },
  modals: {
    instant_tax_credit: {
      content: {
        childcare: {
          payment:
            '**Comment se passe le paiement ?** Toutes les démarches de paiements se passent sur le site de l’URSSAF. Une fois par semaine, vous recevrez un email pour déclencher votre paiement des sessions de la semaine précédente.',
        },
        cleaning: {
          payment:
            '**Comment se passe le paiement ?** Toutes les démarches de paiements se passent sur le site de l’URSSAF. 72h après la session, vous recevrez un email pour déclencher votre paiement.',
        },
      },
      title: "Avance immédiate de crédit d'impôt",
    },
    membership_paywall: {
      advantages: {
        masterclass: '**1 masterclass surprise / mois** (méditation, automassage, ...)',
        reduction_sessions: {
          fr: '**-25% sur vos sessions** coiffure, beauté, massage et coach sportif',
          uk: '**-25% sur vos sessions** coiffure, beauté et massage',
        },
      },
      buttons: {
        accept_membership: 'Essayer pour {{pricePerMonth}}',
        refuse_membership: 'Continuer sans le Club',
      },
      cancellable_membership: 'Annulez à tout moment.',
      faq: {
        how_cancel_tolvik_club: {
          question: 'Comment annuler mon abonnement au Club Tolvik ?',
        },
        title: 'Questions fréquentes',
        what_if_cancelling_recurrence: {
          question: "Que se passe-t-il si j'annule mon ménage régulier ?",
        },
        what_is_tolvik_club: {
          question: 'Qu’est-ce que le Club Tolvik ?',
        },
        when_active_subscription: {
          question: 'Quand mon abonnement sera-t-il actif ?',
        },
        when_active_subscription_recurring: {
          question: 'Quand mon abonnement sera-t-il actif ?',
        },
        when_monthly_payment: {
          question: 'Quand a lieu le prélèvement mensuel ?',
        },
      },
      title: {
        for_free: "On vous l'offre !",
        with_membership_reduction: 'Économisez {{reduction}} sur cette session !',
        without_membership_reduction: "Rentable dès {{price}} d'achat !",
      },
    },
    secondary_appointment: {
      buttons: {
        no: 'Non, continuer',
        yes: 'Oui, en ajouter',
      },
      content: 'Plus vous ajoutez de créneaux, plus il nous sera facile de trouver le pro idéal pour vous.',
    },
  },
  screens: {
    activities: {
      modal: {
        buttonText: "J'ai compris",
      },
    },
    appointment_hour: {
      caption: {
        nearby_pros: {
          multiple_pros: '**Horaire éco-responsable,** vos pros sont à côté',
          one_pro: '**Horaire éco-responsable,** {{pro}} est à côté',
        },
      },
      hours_list: {
        no_available_hours:
          "**Aucun pro n'est disponible {{date}} autour de chez vous.** Veuillez sélectionner un autre jour.",
      },
      titles: {
        spot: 'Quelles sont vos disponibilités le {{date}} ?',
      },
    },
    categories: {
      man_woman_massage: {
        content:
          'Les massages proposés sur Tolvik sont des massages bien-être. Le client devra impérativement conserver des sous-vêtements pendant la prestation.',
        title: 'Charte de bonne conduite',
        warning: 'Tout comportement déplacé mettra immédiatement fin à la prestation sans dédommagement.',
      },
      several_massages: {
        title: 'Information massages duos',
      },
      sports_coaching: {
        at_home_and_visio_modal: {
          text: 'Oups, vous ne pouvez pas réserver des services coach sportif à domicile et des services coach sportif en visio lors de la même session. Veuillez réserver deux sessions différentes dans ce cas-là.',
        },
        at_home_not_available_modal: {
          button: 'Okay',
          text_1:
            "Le coach sportif à domicile n'est pas (encore) disponible dans votre secteur, malgré le développement rapide de notre réseau de pros.",
          text_2:
            'Cependant, le coach sportif en visio est disponible dans toute la France. Réservez vite votre super coach !',
        },
      },
    },
    childcare_allowance: {
      allowance: '{{amount}}/mois',
      caf_allowance: "d'aide totale de la CAF (CMG).",
      estimation: 'Nous estimons ',
      no_allowance_message: {
        childcare_caf_allowance_min_hours_by_month:
          'Le nombre d’heures mensuelles sélectionné (inférieur à 16h/mois) ne vous permet pas d’être éligible aux aides de la CAF.',
      },
      titles: {
        no_allowance: 'Pour information',
      },
      your_revenues: 'Vos ressources en {{year}} :',
    },
    childcare_child_selection: {
      too_young_child_has: 'Mon plus jeune a moins de 3 ans',
      too_young_message: "Malheureusement, Tolvik n'est agréé que pour les enfants de plus de 3 ans.",
      too_young_title: 'Un peu de patience...',
    },
    childcare_prestations: {
      recurring_childcare: {
        title: 'Garde régulière',
      },
      recurring_shared_childcare: {
        title: 'Autres types de garde',
      },
      recurring_shared_modal: {
        content:
          'La garde partagée entre co-familles et la garde alternée entre deux domiciles ne sont pas encore disponibles sur Tolvik.',
      },
      spot_childcare: {
        title: 'Garde ponctuelle',
      },
      spot_modal: {
        button: {
          after: '**Après** 19h',
          before: '**Avant** 19h',
        },
      },
    },
    childcare_recurrent_appointment_schedules: {
      add: 'Ajouter un créneau le {{weekday}}',
      ends_at: 'Fin du créneau {{index}} du {{weekday}}',
      not_enough_hours: {
        button: 'Ajouter des heures',
        content:
          "Pour justifier les déplacements de votre nounou et lui garantir une rémunération juste, nous ne pouvons répondre aux demandes de **moins de 5h hebdomadaires**, sauf lorsqu'elles ont toutes lieu la même journée.",
        title: 'Volume horaire insuffisant',
      },
      remove: 'Retirer le créneau du {{weekday}} de {{start}} à {{end}}',
      starts_at: 'Début du créneau {{index}} du {{weekday}}',
    },
    cleaning_animals: {
      alert: 'Nous demandons cette information car certaines aides ménagères sont allergiques.',
      choices: {
        no: 'Non, aucun',
        yes: 'Oui et je les adore !',
      },
      title: 'Possédez-vous des animaux ?',
    },
    cleaning_appointment_calendar: {
      already_session_modal: {
        button: "J'ai compris",
        text: 'Vous avez déjà une session ménage le {{newDate}}. Vous pouvez annuler la session du {{currentDate}} sinon.',
        title: 'Déjà une session le {{date}}',
      },
      dates: 'Les dates de prestation sont modifiables par la suite.',
      month: 'sur quatre.',
      then: 'puis un',
      then_all: 'puis tous les',
      then_month: 'puis un',
      week: 'sur deux.',
    },
    cleaning_duration: {
      titles: {
        modification: {
          multiple: 'Choisissez la durée de vos sessions',
          only_one: 'Choisissez la durée de votre session',
        },
        recurring: 'Choisissez la durée de vos sessions',
        spot: 'Choisissez la durée de votre session',
      },
    },
    cleaning_frequency: {
      options: {
        biweekly: {
          title: '1 fois toutes les deux semaines',
        },
        every_4_weeks: {
          title: '1 fois par mois',
        },
        weekly: {
          title: '1 fois par semaine',
        },
      },
    },
    cleaning_prestation_details: {
      title: {
        recurring_house_cleaning: 'Ménage régulier, mode d’emploi',
        spot_house_cleaning: 'Ménage ponctuel, mode d’emploi',
      },
    },
    cleaning_prestations: {
      price_after_tax_credit: "{{priceTaxCreditPerHour}} après crédit d'impôt",
    },
    customer_selection: {
      instant_tax_credit_only_for_self:
        "Vous n'êtes pas éligible au crédit d'impôt si vous réservez pour quelqu'un d'autre.",
      my_account: "C'est pour moi",
      other_account: "C'est pour un proche",
    },
    location_selection: {
      not_available_modal: {
        button: 'Dommage, choisir un autre service',
        content: {
          first_line:
            "{{universe}} n'est pas (encore) disponible dans votre secteur, malgré le développement rapide de notre réseau de pros.",
          second_line: 'Nous faisons notre maximum pour arriver bientôt !',
          universe: {
            beauty: 'La beauté',
            childcare: "La garde d'enfants",
            cleaning: 'Le ménage',
            haircut: 'La coiffure',
            massage: 'Le massage',
            sports_coaching: 'Le coach sportif',
          },
        },
        title: 'Nous arrivons au plus vite ! 🏃‍♂️',
      },
      previous_addresses: {
        no_previous_address: 'Retrouvez ici votre adresse après votre première réservation.',
        not_signed_in_user_address: 'Connectez-vous pour afficher vos adresses récentes',
        title: 'Adresses récentes',
      },
    },
    payment: {
      comfort_cancellation: {
        text: 'Sans frais jusqu’à {{hours}}h avant la session.',
      },
      default_error_message: "Oh non, l'autorisation de paiement a échoué. Veuillez réessayer.",
      expiration: 'Exp. {{date}}',
      titles: {
        main: 'Réservez maintenant, payez le lendemain de votre session',
      },
    },
    prestations: {
      bonus_modal: {
        title: '2 Petits + maximum',
      },
      cannot_add_prestation_modal: {
        button: "Ok, j'ai compris",
        eye_care: 'Vous ne pouvez pas sélectionner un soin contour des yeux sans un soin du visage.',
        title: 'Oups',
      },
      duration_modal: {
        content_title: 'Sélectionnez la durée souhaitée.',
      },
      manicure_modal: {
        button_remove: 'Retirer',
        content_1:
          'Celle-ci est **fortement recommandée** avant la pose de vernis, sauf si vous la faites vous-même avant votre session.',
        title: {
          manicure: 'Retirer la manucure du panier ?',
          pedicure: 'Retirer la beauté des pieds du panier ?',
        },
      },
      min_price_modal: {
        content_1:
          'Chez Tolvik nous appliquons un minimum de commande de {{minimumPrice}}. En dessous de ce montant, le déplacement n’est pas rentable pour les professionnels. Vous pouvez soit régler la différence, soit ajouter des services pour atteindre le montant de {{minimumPrice}}.',
        content_2: '**Acceptez-vous les frais supplémentaires de {{surcharge}} ?**',
        title: 'Frais supplémentaires',
      },
      thai_massage_modal: {
        content:
          "Les masseurs Tolvik réalisant des massages thaïs sont quasiment tous des hommes. Nous vous conseillons d'autoriser des masseurs hommes pour ce service. Peut-on contacter des masseurs hommes ?",
        title: 'Peut-on contacter des masseurs hommes pour votre session ?',
      },
      titles: {
        new_catalog: {
          with_customer_number: 'Vos services {{category}} pour la {{customer_number}} personne',
        },
      },
    },
    recap: {
      button: {
        book: {
          beauty: 'Réserver ma session',
          childcare: 'Réserver',
          cleaning: 'Réserver mon ménage',
          haircut: 'Réserver ma session',
          massage: 'Réserver ma session',
          sports_coaching: 'Réserver ma session',
        },
      },
      cancellation_conditions: {
        text: {
          recurring: "**Annulation gratuite** jusqu'à {{hours}}h avant chaque session.",
          spot: "**Annulation gratuite** jusqu'à {{hours}}h avant votre session.",
        },
      },
      instant_tax_credit: {
        description: 'Vos sessions à **{{priceAfterTax}}**, au lieu de {{price}}.',
        label: 'Économisez 50%',
        maintenance_mode:
          "En raison d'une opération de maintenance de l'URSSAF, l'avance immédiate est indisponible pour le moment. Veuillez réessayer ultérieurement depuis vos commandes.",
        switch_label: 'Activer l’avance immédiate',
        title: 'Avance immédiate de crédit d’impôt',
      },
      modification: {
        alert: {
          no_modification: {
            text: 'Aucun changement ne sera appliqué à votre réservation.',
            title: "Vous n'avez effectué aucune modification",
          },
          with_modifications: {
            text: 'Votre demande sera envoyée à {{proName}} qui pourra accepter, refuser ou vous proposer une alternative.',
            title: {
              all_sessions: 'Modification de toutes vos sessions',
              one_session: "Modification d'une session",
              spot: 'Modification de votre réservation',
            },
          },
        },
        button: {
          no_changes: 'Revenir à ma réservation',
          update: 'Confirmer les modifications',
        },
        toast: {
          content: {
            order: 'Votre demande de modification a été envoyée à {{proName}}.',
            potential: 'Votre réservation a bien été modifiée.',
          },
        },
      },
      payment: {
        alert: {
          recurring:
            '{{priceToPayToday}} à régler aujourd’hui. Le prélèvement aura lieu **le lendemain de chaque session.**',
          spot: '{{priceToPayToday}} à régler aujourd’hui. Le prélèvement aura lieu **le lendemain de votre session.**',
        },
      },
    },
    search_pros: {
      intro: {
        cleaning: {
          default: 'On trouve la meilleure aide ménagère pour vous. Déjà 512 000 heureux !',
        },
      },
      titles: {
        main: 'Recherche de votre pro Tolvik',
      },
    },
    signup: {
      email: 'Continuer avec une adresse email',
      login_link: 'Connectez-vous ici',
      login_question: 'Déjà inscrit ?',
      submit: 'Créer un compte',
      subtitle_childcare: 'Pour les découvrir, entrez vos coordonnées. C’est **gratuit et sans engagement.**',
      titles: {
        booking_tunnel: 'Nouveau sur Tolvik ? Inscrivez-vous pour poursuivre',
        childcare: 'Plusieurs nounous près de chez vous !',
        main: 'Inscrivez-vous pour réserver votre première session',
        oauth_information_to_check_and_complete: 'Merci de vérifier et compléter vos informations',
        oauth_information_to_complete: 'Merci de compléter vos informations',
      },
    },
    summary: {
      childcare: {
        call_me_back_success: {
          description: 'Nous vous contacterons dans la journée au numéro suivant : {{phoneNumber}}.',
          title: '**C’est noté {{firstname}}**',
        },
        contact: {
          title: "Responsable garde d'enfants Tolvik",
        },
        reassurance_text:
          'des personnes ayant pris rendez-vous **ont trouvé leur nounou idéale**, à votre tour ?',
        success_percentage: '98%',
      },
      modification: {
        modify_prestations_modal: {
          new_price: 'Nouveau prix : {{price}}',
          previous_price: 'Ancien prix : ',
          text: 'Je confirme la demande de modification.',
          text_with_pro: 'Je confirme la demande de modification à valider par {{proFirstName}}.',
          title: 'Modification du RDV',
        },
      },
      same_session_modal: {
        button: {
          next: 'Oui, réserver',
        },
      },
    },
  },
};

/**
 * Holds the French wording of a booking flow as one nested constant with no logic: a lookup path
 * such as basket.criteria.one ends in a plain string. Text in double braces is a slot for a
 * runtime value, so its name must stay identical to what callers supply, while double asterisks
 * mark emphasis. Sibling zero, one and other keys hold count-dependent variants of one message.
 * Numbered pieces such as text_1 to text_3 are fragments of a single sentence, which is why some
 * begin with a full stop. Without "as const", leaves are typed as string but key names are part of
 * the inferred type.
 */
export const customerFr = {
  basket: {
    address: 'Adresse',
    address_icon_label: 'Repère de localisation',
    address_no_additional_info: 'Aucune information complémentaire',
    after_tax_credit: "Après crédit d'impôt",
    appointment_icon_label: 'Une horloge',
    appointment_surcharge: {
      title: 'Supplément',
      after_8pm: 'Suppl. après 20h',
      before_8am: 'Suppl. avant 8h',
      holiday: 'Suppl. jour férié',
      sunday: 'Suppl. dimanche',
    },
    childcare: {
      allowance_amount_link: {
        estimation: 'Estimation des',
        link: 'aides de la CAF',
      },
      allowance_info: "La garde d'enfants Tolvik vous donne droit aux aides de la CAF.",
      children_info: {
        title: {
          text: '{{children}} à garder',
          count: {
            '1': '1 enfant',
            '2': '2 enfants',
            '3': '3 enfants',
            '4': '4 enfants ou plus',
          },
        },
        content: {
          text: 'Le plus jeune a {{age}}',
          age: {
            less_than_3: 'moins de 3 ans',
            between_3_and_6: 'entre 3 et 6 ans',
            more_than_6: '6 ans ou plus',
          },
        },
      },
      criteria: {
        one: '{{count}} critère demandé',
        other: '{{count}} critères demandés',
      },
      equals: 'soit',
      monthly_estimation_total: 'Budget mensuel estimé',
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
      recurring_prestation_title: 'Garde régulière à domicile',
      recurring_schedules: {
        title: '{{duration}} par semaine',
        subtitle: 'À partir de {{month}}',
        slot: '{{startsAt}} à {{endsAt}}',
      },
      total_after_allowance: 'Après aides de la CAF',
      total_monthly: '{{total}}/mois',
      total_price_tax_credit: 'Crédit d’impôt 50%',
    },
    cleaning: {
      appointment_calendar: {
        date_selected_only: {
          description: "Choisissez l'heure de votre session à l'étape suivante",
        },
        nothing_selected: {
          recurrent: {
            title: 'Date de votre premier rendez-vous',
            description: 'Choisissez la date de votre premier rendez-vous.',
          },
          spot: {
            title: 'Date de la session',
            description: 'Choisissez la date de votre session',
          },
        },
      },
      appointment_hour: {
        date_selected_only: {
          weekly: {
            description: "Choisissez l'heure de vos sessions",
          },
          several: {
            description: "Choisissez l'heure de votre premier rendez-vous.",
          },
          spot: {
            description: 'Indiquez-nous vos disponibilités',
          },
        },
        primary_with_no_secondary: {
          recurrent: {
            description: "Pas d'autres disponibilités sélectionnées",
          },
          spot: {
            description: "Pas d'autres disponibilités",
          },
        },
        recurring_subtitle: {
          zero: 'Pas d’autres horaires sélectionnés.',
          one: '{{count}} autre horaire',
          other: '{{count}} autres horaires',
        },
      },
      modal: {
        alert_promo_code: {
          title: 'Promo applicable seulement à votre 1er rdv',
          after_choosing_frequency:
            "Votre code promo est valable uniquement pour le premier rendez-vous de votre ménage régulier. Ce code promo ne s'appliquera plus à partir de votre deuxième rendez-vous.",
        },
      },
      services: {
        accordion_subtitle: "avant crédit d'impôt",
        duration: 'Pendant {{duration}}',
        frequency: {
          recurrent: {
            weekly: '1 fois par semaine',
            biweekly: '1 fois toutes les deux semaines',
            every_4_weeks: '1 fois par mois',
            several: '{{weeklyRecurrence}} fois par semaine',
          },
          spot: '1 seule fois',
        },
        no_services: 'Choisissez vos services',
        pets: "Présence d'animaux",
        tax: {
          label: "Crédit d'impôt 50%",
          modal: {
            title: "Crédit d'impôt 50%",
            content: {
              first_paragraph:
                "**Les aides ménagères Tolvik sont agréées pour les services à la personne** par la Direction Générale des Entreprises. Chaque ménage vous donne donc droit à un crédit d'impôt de 50%, que vous soyez imposable ou non.",
              second_paragraph:
                "**Tolvik vous remet une attestation fiscale chaque année,** ainsi qu'une facture pour chaque session. Vous les retrouvez dans votre espace client.",
              third_paragraph:
                'Lors de votre déclaration de revenus, déclarez le montant des sessions ménage Tolvik achetées durant l’année. Ces dépenses sont retenues dans la limite de {{limit}}, majorée de {{augment}} par enfant à charge. La limite majorée ne peut pas excéder {{augmentWithLimit}}.',
            },
          },
        },
      },
    },
    eligible_pros_count: {
      text: 'Nous contactons le meilleur pro près de chez vous dès que vous avez réservé.',
      modal: {
        title: 'Votre {{jobTitle}}',
        paragraph_1: {
          beauty:
            '**Toutes les esthéticiennes Tolvik sont des professionnelles sélectionnées par notre équipe,** et leur travail est régulièrement évalué par nos clients.',
          childcare:
            '**Toutes les nounous Tolvik sont des professionnelles sélectionnées par notre équipe,** et leur travail est régulièrement évalué par nos clients.',
          cleaning:
            '**Toutes les aides ménagères Tolvik sont des professionnelles sélectionnées par notre équipe,** et leur travail est régulièrement évalué par nos clients.',
          haircut:
            '**Tous les coiffeurs Tolvik sont des professionnels sélectionnés par notre équipe,** et leur travail est régulièrement évalué par nos clients.',
          massage:
            '**Tous les masseurs Tolvik sont des professionnels sélectionnés par notre équipe,** et leur travail est régulièrement évalué par nos clients.',
          sports_coaching:
            '**Tous les coachs sportifs Tolvik sont des professionnels sélectionnés par notre équipe,** et leur travail est régulièrement évalué par nos clients.',
        },
        paragraph_2:
          'Nous **sélectionnons le meilleur pro** selon les notes de ses clients et la distance qui le sépare de chez vous.',
        paragraph_3:
          'Une fois votre session **réservée, nous vous confirmons la disponibilité de votre pro** et vous pouvez lui envoyer un message si vous le souhaitez.',
      },
      several_pros_found: 'Plusieurs pros trouvés près de chez vous',
    },
    free_parking: 'Stationnement gratuit à proximité',
    gift_card: 'Carte cadeau',
    membership: {
      card: {
        money_saved_with_services: {
          without_membership: {
            text_1: 'Économisez',
            text_2: 'avec',
            text_3: '. {{pricePerMonth}}, annulez à tout moment.',
          },
          with_requested_membership: {
            text_1: 'Vous économisez',
            text_2: 'avec',
            text_3: '. Bravo ! {{pricePerMonth}}, annulez à tout moment.',
          },
          with_user_who_already_has_membership: {
            text_1: 'Vous économisez',
            text_2: 'avec le Club Tolvik. Bravo !',
          },
        },
        money_saved_without_services: {
          without_membership: {
            text_1: 'Économisez',
            text_2: 'avec',
            text_3: '. Essayez pour {{pricePerMonth}}, annulez à tout moment.',
          },
          with_requested_membership: {
            text_1: 'Vous économisez',
            text_2: 'avec',
            text_3: '. Bravo ! {{pricePerMonth}}, annulez à tout moment.',
          },
          with_user_who_already_has_membership: {
            text_1: 'Vous économisez',
            text_2: 'avec le Club Tolvik. Bravo !',
          },
        },
        more_info_link: {
          the_tolvik_club: 'le Club Tolvik',
          tolvik_club: 'Club Tolvik',
        },
        recurring: {
          after_booking: {
            recurring_cleaning: {
              text_1: 'Vous réservez un {{prestation}}. Pour vous remercier, on vous',
              text_2: 'offre',
              text_3: "l'abonnement au Club Tolvik 🥳 (valeur : {{pricePerMonth}}).",
            },
            spot_cleaning: {
              text_1: 'Vous économisez',
              text_2: 'sur votre {{prestation}} avec le Club Tolvik. Bravo !',
            },
          },
          has_paid_membership: {
            recurring_cleaning: {
              text_1: '🥳 Grâce à votre {{prestation}}, votre abonnement au',
              text_2: 'devient',
              text_3: 'gratuit.',
              text_4: 'Profitez-en ! (valeur : {{pricePerMonth}}).',
            },
            spot_cleaning: {
              text_1: 'Vous économisez',
              text_2: 'sur votre {{prestation}} avec le Club Tolvik. Bravo !',
            },
          },
          has_recurrent_membership: {
            recurring_cleaning: {
              text_1: 'Surprise ! Pour vous remercier de réserver un {{prestation}}, on vous',
              text_2: 'offre',
              text_3: "l'abonnement au",
              text_4: '🥳 (valeur : {{pricePerMonth}}).',
            },
            spot_cleaning: {
              text_1: 'Vous économisez',
              text_2: 'sur votre {{prestation}} avec le Club Tolvik. Bravo !',
            },
          },
          no_membership_yet: {
            recurring_cleaning: {
              text_1: 'Surprise ! Pour vous remercier de réserver un {{prestation}}, on vous',
              text_2: 'offre',
              text_3: 'votre abonnement au',
              text_4: '🥳 (valeur : {{pricePerMonth}}).',
            },
            spot_cleaning: {
              not_subscribed: {
                text_1: 'Économisez',
                text_2: 'avec',
                text_3: '. {{pricePerMonth}}, annulez à tout moment.',
              },
              subscribed: {
                text_1: 'Vous économisez',
                text_2: 'avec',
                text_3: '. Bravo ! {{pricePerMonth}}, annulez à tout moment.',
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
      reductions: 'Réductions',
    },
    min_price: 'Suppl. panier minimum',
    modification: {
      appointment: 'Déplacer mon rendez-vous',
      prestations: 'Modifier mes services',
    },
    no_appointment_yet: "Vous n'avez pas encore indiqué vos disponibilités",
    previous_pros: {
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
      text: {
        if_possible: '{{proNames}} si possible.',
        only: {
          multiple: '{{proNames}}. Si ces pros sont indisponibles, nous reviendrons vers vous.',
          single: 'Si {{pro}} n’est pas disponible, nous reviendrons vers vous.',
        },
      },
      icon_label: 'Une personne',
    },
    primary_appointment: {
      title: {
        default: 'Disponibilités',
      },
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
    promo_code: 'Code promo',
    reductions: 'Promotions',
    secondary_appointment: {
      zero: 'Pas d’autres disponibilités',
      one: '{{count}} autre disponibilité',
      other: '{{count}} autres disponibilités',
    },
    service_fee_included: 'Frais de service inclus',
    services: {
      title: {
        zero: 'Vos services',
        one: '{{count}} service',
        other: '{{count}} services',
      },
      title_massage_man: {
        zero: 'Vos services avec un masseur',
        one: '{{count}} service avec un masseur',
        other: '{{count}} services avec un masseur',
      },
      title_massage_woman: {
        zero: 'Vos services avec une masseuse',
        one: '{{count}} service avec une masseuse',
        other: '{{count}} services avec une masseuse',
      },
      icon_label: {
        basket: 'Un panier',
      },
    },
    surcharge: {
      title: {
        zero: 'Supplément',
        one: 'Supplément',
        other: 'Suppléments',
      },
    },
    tip: 'Pourboire',
    total: 'Total',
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
      banner_a11y: {
        beauty: "Une main qui épile les jambes d'une femme.",
        childcare: 'Une petite écolière avec un sac à dos bleu.',
        cleaning: 'Une main qui nettoie avec une éponge rose.',
        haircut: "Une main qui coupe les longs cheveux d'une femme avec des ciseaux.",
        massage: "Deux mains qui massent la tête d'un homme allongé sur une table de massage.",
        sports_coaching: 'Une femme qui soulève des haltères de la main droite.',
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
      button: {
        free_meeting: 'Voir ma rencontre gratuite',
        multiple: 'Voir mes sessions',
        potential: 'Voir ma demande',
        single: 'Voir ma session',
      },
    },
    cancellation_modal: {
      title: "Conditions d'annulation",
      item_0: "**Entre 24 et 8h avant** : frais d'annulation forfaitaires de {{fees}}.",
      item_1: "**Entre 8 et 4h avant** : frais d'annulation forfaitaires de {{fees}}.",
      item_2:
        "**Entre 4 et 2h avant** : frais d'annulation forfaitaires de {{fees}} pour un maximum de 50% du prix total de la session.",
      item_3:
        "**Entre 2h et l'heure de la session** : frais d'annulation forfaitaires de {{fees}} pour un maximum de 80% du prix total de la session.",
      item_4:
        "**Annulation après l'heure du rendez-vous prévu, ou en cas d'absence 30 minutes après l'heure du rendez-vous** : 100% du montant initialement prévu pour un maximum de {{fees}}.",
      paragraph_1:
        "**Vous voulez changer de services ou d'horaire ?** N'annulez pas, vous pouvez modifier votre session à tout moment depuis votre espace client !",
      paragraph_2:
        "**Une urgence ? Besoin d'annuler la session ?** L'annulation est gratuite jusqu'à {{orderCancellableWithoutFeesHours}}h avant votre session. Au delà de {{orderCancellableWithoutFeesHours}}h avant, des frais d'annulation pourront vous être facturés pour dédommager votre pro.",
    },
    caption_pro: {
      text: {
        zero: 'Vos pros sont dispos',
        one: '{{pro}} est dispo',
        other: 'Vos pros sont dispos',
      },
    },
    criteria: {
      modal: {
        button: "J'ai compris",
      },
      more_informations: 'En savoir plus sur ce critère : {{criterion}}',
    },
    exclusive_to_preferred_modal: {
      title: "On propose à d'autres {{proProfession}} ?",
      content: {
        multiple:
          "**Les pros sélectionnés ne sont pas disponibles,** souhaitez-vous que l'on propose à d'autres {{proProfession}} ?",
        single:
          "**{{firstNames}} n'est pas disponible,** souhaitez-vous que l'on propose à d'autres {{proProfession}} ?",
      },
      buttons: {
        yes: 'Oui !',
        no: 'Non, revenir',
      },
    },
    prestation_details: {
      add_button: 'Ajouter au panier',
      included: 'Matériel inclus',
      info_title: 'Le coin infos',
      remove_button: 'Retirer du panier',
      show: 'Plus d’informations sur la prestation {{title}}',
    },
    previous_pro: {
      pro_picture: 'Photo de {{firstName}}',
      remove_pro: 'Retirer définitivement',
      remove_pro_modal: {
        title: 'Retirer définitivement {{firstName}} ?',
        content: 'Nous ne solliciterons plus jamais ce pro pour vos sessions Tolvik.',
        remove_button: 'Retirer',
      },
    },
    pro_search_animation: {
      city_alt: "Image d'une ville",
      pros: {
        man_1: 'Omar',
        man_2: 'Matthieu',
        man_3: 'Idriss',
        man_4: 'Julien',
        woman_1: 'Charlotte',
        woman_2: 'Agathe',
        woman_3: 'Sabrina',
        woman_4: 'Nadia',
      },
    },
    promo_code: {
      add_promo_code: 'Ajouter un code promo',
      input_label: 'Code promo',
      modal_title: 'Code promo',
      success: 'Code {{code}} appliqué 🎉',
    },
  },
  inputs: {
    company: {
      placeholder_optional: 'Entreprise (optionnel)',
    },
    credit_card_number: {
      placeholder: '1234 1234 1234 1234',
    },
    promo_code: {
      errors: {
        too_short: 'Le code promotion est invalide',
      },
      placeholder: 'Votre code promo',
    },
    skipped_fields: 'À compléter : {{fields}}',
  },
  modals: {
    instant_tax_credit: {
      title: "Avance immédiate de crédit d'impôt",
      content: {
        childcare: {
          eligibility:
            '**Éligibilité** : vous êtes résident fiscal en France, vous avez déjà rempli une déclaration de revenus et vous réservez pour vous-même, à votre adresse. Vos enfants ont 6 ans ou plus.',
          pay_in_advance:
            '**Dois-je avancer les frais ?** Non. Une fois votre compte activé, vous payez 50% du prix, et toujours après vos sessions.',
          payment:
            '**Comment se passe le paiement ?** Toutes les démarches de paiements se passent sur le site de l’URSSAF. Une fois par semaine, vous recevrez un email pour déclencher votre paiement des sessions de la semaine précédente.',
        },
        cleaning: {
          eligibility:
            '**Éligibilité** : vous êtes résident fiscal en France, vous avez déjà rempli une déclaration de revenus et vous réservez pour vous-même, à votre adresse.',
          pay_in_advance:
            '**Dois-je avancer les frais ?** Non. Une fois votre compte activé, vous payez 50% du prix, et toujours après vos sessions.',
          payment:
            '**Comment se passe le paiement ?** Toutes les démarches de paiements se passent sur le site de l’URSSAF. 72h après la session, vous recevrez un email pour déclencher votre paiement.',
          bank_card:
            "**Pourquoi avez-vous besoin de ma carte bancaire ?** Elle sert à régler la session si votre inscription n'aboutit pas. L'avance immédiate n'est pas rétroactive : pensez à terminer votre inscription avant la session.",
        },
      },
    },
    membership_paywall: {
      title: {
        for_free: "On vous l'offre !",
        with_membership_reduction: 'Économisez {{reduction}} sur cette session !',
        without_membership_reduction: "Rentable dès {{price}} d'achat !",
      },
      subtitle: {
        paid_membership:
          'Avec votre ménage régulier, votre abonnement au Club Tolvik devient gratuit. Profitez-en !',
        recurring: "L'abonnement au Club Tolvik est offert pour tout ménage régulier. Profitez-en !",
      },
      advantages: {
        cleaning_spot: '**Des réductions** sur vos sessions de ménage ponctuel',
        masterclass: '**1 masterclass surprise / mois** (méditation, automassage, ...)',
        priority_access: '**Un accès prioritaire** au service client Tolvik',
        reduction_sessions: {
          fr: '**-25% sur vos sessions** coiffure, beauté, massage et coach sportif',
          uk: '**-25% sur vos sessions** coiffure, beauté et massage',
        },
        sports_coaching: '**Des vidéos de coaching sportif** en accès privé sur YouTube',
      },
      cancellable_membership: 'Annulez à tout moment.',
      faq: {
        title: 'Questions fréquentes',
        what_is_tolvik_club: {
          question: 'Qu’est-ce que le Club Tolvik ?',
          answer:
            "Le Club Tolvik est notre programme d'abonnement. Il vous donne droit à des réductions sur tous nos services et à des offres exclusives.",
        },
        when_active_subscription: {
          question: 'Quand mon abonnement sera-t-il actif ?',
          answer:
            "Votre abonnement démarre dès que votre réservation avec le Club Tolvik est confirmée. Si la session n'a pas lieu, vous n'êtes pas prélevé.",
        },
        when_active_subscription_recurring: {
          question: 'Quand mon abonnement sera-t-il actif ?',
          answer: 'Votre abonnement démarre dès que votre ménage régulier est confirmé.',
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
        what_if_cancelling_recurrence: {
          question: "Que se passe-t-il si j'annule mon ménage régulier ?",
          answer:
            'Si vous annulez votre ménage régulier, votre abonnement au Club Tolvik et ses avantages prennent fin. Vous les retrouvez dès que vous réservez un nouveau ménage régulier.',
        },
      },
      logo: {
        join_tolvik_club_alt: 'Rejoignez le Club Tolvik',
        tolvik_club_alt: 'Le Club Tolvik',
      },
      buttons: {
        accept_membership: 'Essayer pour {{pricePerMonth}}',
        refuse_membership: 'Continuer sans le Club',
      },
    },
    secondary_appointment: {
      title: "Disponible à d'autres horaires le même jour\u00a0?",
      content: 'Plus vous ajoutez de créneaux, plus il nous sera facile de trouver le pro idéal pour vous.',
      buttons: {
        yes: 'Oui, en ajouter',
        no: 'Non, continuer',
      },
    },
  },
  screens: {
    signup: {
      titles: {
        booking_tunnel: 'Nouveau sur Tolvik ? Inscrivez-vous pour poursuivre',
        childcare: 'Plusieurs nounous près de chez vous !',
        main: 'Inscrivez-vous pour réserver votre première session',
        oauth_information_to_check_and_complete: 'Merci de vérifier et compléter vos informations',
        oauth_information_to_complete: 'Merci de compléter vos informations',
      },
      subtitle_childcare: 'Pour les découvrir, entrez vos coordonnées. C’est **gratuit et sans engagement.**',
      email: 'Continuer avec une adresse email',
      submit: 'Créer un compte',
      login_question: 'Déjà inscrit ?',
      login_link: 'Connectez-vous ici',
    },
    location_selection: {
      titles: {
        beauty: 'Où aura lieu votre session beauté ?',
        childcare: 'Où aura lieu la garde ?',
        cleaning: 'Où aura lieu votre ménage ?',
        haircut: 'Où aura lieu votre session coiffure ?',
        massage: 'Où aura lieu votre massage ?',
        sports_coaching: 'Où aura lieu votre session de sport ?',
      },
      subtitles: {
        main: '🕵️ Grâce à votre adresse, nous trouvons les {{jobTitle}} les plus proches de chez vous.',
      },
      input_placeholder: 'Votre adresse complète',
      previous_addresses: {
        title: 'Adresses récentes',
        no_previous_address: 'Retrouvez ici votre adresse après votre première réservation.',
        not_signed_in_user_address: 'Connectez-vous pour afficher vos adresses récentes',
      },
      instant_tax_credit: {
        title: {
          childcare: "Économisez 50% sur votre garde d'enfants",
        },
        text: {
          childcare:
            "Pour la garde d'enfants de plus de 6 ans uniquement, vous pourrez vous inscrire à l'avance immédiate de crédit d'impôt une fois votre réservation confirmée.",
        },
        illustration_label: 'Mascotte avec une réduction de 50%',
      },
      not_available_modal: {
        title: 'Nous arrivons au plus vite ! 🏃‍♂️',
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
        button: 'Dommage, choisir un autre service',
      },
    },
    previous_pros: {
      titles: {
        main: 'Envie de retrouver {{proJobWithArticle}} que vous connaissez déjà ?',
      },
      skip_choices_card: {
        title: 'Passer et laisser Tolvik choisir',
        text: {
          man: 'Tolvik trouve le **meilleur {{proProfession}} selon vos disponibilités.**',
          woman: 'Tolvik trouve la **meilleure {{proProfession}} selon vos disponibilités.**',
        },
      },
    },
    categories: {
      titles: {
        beauty: 'Pour qui est la session beauté ?',
        haircut: 'Pour qui est la session coiffure ?',
        massage: 'Pour qui est le massage ?',
        sports_coaching: 'Quelle session vous ferait du bien ?',
      },
      man_woman_massage: {
        title: 'Charte de bonne conduite',
        content:
          'Les massages proposés sur Tolvik sont des massages bien-être. Le client devra impérativement conserver des sous-vêtements pendant la prestation.',
        warning: 'Tout comportement déplacé mettra immédiatement fin à la prestation sans dédommagement.',
      },
      several_massages: {
        title: 'Information massages duos',
        content:
          "Une réservation correspond à un seul masseur. Si vous réservez pour plusieurs personnes, il les masse l'une après l'autre.\nPour avoir 2 massages en même temps, faites 2 réservations distinctes au même horaire et précisez-le en commentaire.",
      },
      sports_coaching: {
        at_home_and_visio_modal: {
          title: 'Il faut choisir... 🤸‍♂️',
          text: 'Oups, vous ne pouvez pas réserver des services coach sportif à domicile et des services coach sportif en visio lors de la même session. Veuillez réserver deux sessions différentes dans ce cas-là.',
          button: "J'ai compris",
        },
        at_home_not_available_modal: {
          title: 'Nous arrivons au plus vite ! 🏃‍♂️',
          text_1:
            "Le coach sportif à domicile n'est pas (encore) disponible dans votre secteur, malgré le développement rapide de notre réseau de pros.",
          text_2:
            'Cependant, le coach sportif en visio est disponible dans toute la France. Réservez vite votre super coach !',
          button: 'Okay',
        },
      },
    },
    prestations: {
      titles: {
        new_catalog: {
          default: 'Vos services {{category}}',
          with_customer_number: 'Vos services {{category}} pour la {{customer_number}} personne',
        },
      },
      bonus_label: 'Petit +',
      bonus_modal: {
        title: '2 Petits + maximum',
        content: 'Vous ne pouvez pas sélectionner plus de 2 services "Petits +"',
      },
      cannot_add_prestation_modal: {
        title: 'Oups',
        eye_care: 'Vous ne pouvez pas sélectionner un soin contour des yeux sans un soin du visage.',
        button: "Ok, j'ai compris",
      },
      duration_modal: {
        content_title: 'Sélectionnez la durée souhaitée.',
      },
      manicure_modal: {
        title: {
          manicure: 'Retirer la manucure du panier ?',
          pedicure: 'Retirer la beauté des pieds du panier ?',
        },
        content_1:
          'Celle-ci est **fortement recommandée** avant la pose de vernis, sauf si vous la faites vous-même avant votre session.',
        content_2:
          'Vos ongles doivent être **propres et sans cuticules** pour que le vernis soit bien posé et tienne dans le temps. Si besoin, votre pro pourra **rajouter ce service**.',
        button_remove: 'Retirer',
      },
      min_price_modal: {
        title: 'Frais supplémentaires',
        content_1:
          'Chez Tolvik nous appliquons un minimum de commande de {{minimumPrice}}. En dessous de ce montant, le déplacement n’est pas rentable pour les professionnels. Vous pouvez soit régler la différence, soit ajouter des services pour atteindre le montant de {{minimumPrice}}.',
        content_2: '**Acceptez-vous les frais supplémentaires de {{surcharge}} ?**',
      },
      more_details: 'Plus de détails',
      popular_label: 'Populaire',
      thai_massage_modal: {
        title: 'Peut-on contacter des masseurs hommes pour votre session ?',
        content:
          "Les masseurs Tolvik réalisant des massages thaïs sont quasiment tous des hommes. Nous vous conseillons d'autoriser des masseurs hommes pour ce service. Peut-on contacter des masseurs hommes ?",
      },
    },
    cleaning_prestations: {
      titles: {
        main: 'Choisissez votre ménage ✨',
      },
      after_tax_credit: "après crédit d'impôt",
      image_alt: 'Illustration du service',
      price_after_tax_credit: "{{priceTaxCreditPerHour}} après crédit d'impôt",
    },
    cleaning_prestation_details: {
      title: {
        recurring_house_cleaning: 'Ménage régulier, mode d’emploi',
        spot_house_cleaning: 'Ménage ponctuel, mode d’emploi',
      },
      label: {
        recurring_house_cleaning: 'Illustration du ménage régulier',
        spot_house_cleaning: 'Illustration du ménage ponctuel',
      },
      infos: 'Réservez une durée suffisante pour que votre pro puisse répondre à toutes vos attentes.',
      categories: {
        all: {
          title: 'Dans tout le logement',
          list: {
            dust: '✅ Dépoussiérer les surfaces',
            sweep: '✅ Balayer, aspirer et laver le sol',
            clean_handles: '✅ Nettoyer les poignées, les interrupteurs et les plinthes',
            clean_mirrors_windows: '✅ Faire briller les miroirs et les vitres',
            take_out_bins: '✅ Sortir les poubelles',
            tidy_up_objects: '✅ Ranger quelques objets',
            tidy_up_home: '❌ Ranger tout le logement',
            move_furniture: '❌ Déplacer des meubles',
            climb_stepladder: '❌ Monter sur un escabeau de plus de 3 marches',
            clean_offices: '❌ Nettoyer des bureaux ou des locaux professionnels',
            clear_after_works: '❌ Remettre en état une surface après des travaux',
            treat_mould: '❌ Traiter les moisissures',
            wash_walls_ceilings: '❌ Lessiver les murs et les plafonds',
            clean_exteriors: "❌ Nettoyer les extérieurs, les taches incrustées et les bouches d'aération",
            look_after_animals: "❌ Vider la litière, s'occuper des animaux",
            look_after_children: '❌ Garder les enfants',
            cook: '❌ Cuisiner',
            receive_parcels: '❌ Réceptionner des colis',
            clean_up_substandard_housing: '❌ Nettoyer un logement insalubre',
          },
        },
        bathroom_and_toilet: {
          title: 'Salle de bain et toilettes',
          list: {
            clean_sanitary_facilities: '✅ Nettoyer les toilettes, la douche et la baignoire',
            clean_shower_enclosures: '✅ Nettoyer les parois de douche',
            clean_taps_washbasins: '✅ Nettoyer la robinetterie et les lavabos',
            clean_dirty_seals: '❌ Nettoyer les joints très encrassés',
          },
        },
        kitchen: {
          title: 'Cuisine',
          list: {
            clean_some_dishes: '✅ Laver un peu de vaisselle',
            clean_worktops_sinks: "✅ Nettoyer les plans de travail, l'évier et l'extérieur des placards",
            clean_microwave: '✅ Nettoyer le micro-ondes',
            clean_fridge_hood: '✅ Nettoyer le réfrigérateur et la hotte',
            clean_small_electrical_appliances:
              '✅ Nettoyer le petit électroménager (cafetière, grille-pain...)',
            clean_large_quantity_dishes: '❌ Faire toute la vaisselle',
          },
        },
        bedroom_and_laundry: {
          title: 'Chambre(s) et linge',
          list: {
            make_beds: '✅ Faire le lit et changer les draps',
            start_washing_machine: '❌ Faire des lessives',
            go_to_laundry: '❌ Aller à la laverie',
          },
        },
      },
      options: {
        title: 'Nos options',
        infos: 'Ajoutez-les à votre ménage au moment de réserver.',
        ironing: 'Repassage',
        products: 'Produits ménagers apportés par votre pro',
      },
      faq: {
        title: 'Questions fréquentes',
        questions: {
          equipment: {
            question: 'Quel matériel dois-je prévoir ?',
            answer:
              'Votre pro utilise votre matériel : un aspirateur ou un balai, une serpillière, un seau, des éponges et des chiffons propres suffisent.',
          },
          products: {
            question: 'Dois-je fournir les produits ménagers ?',
            answer:
              "Oui, sauf si vous ajoutez l'option produits ménagers à votre réservation. Dans ce cas, votre pro apporte tout ce qu'il faut.",
          },
        },
      },
    },
    cleaning_frequency: {
      titles: {
        cleaning: 'À quelle fréquence souhaitez-vous vos sessions ?',
      },
      options: {
        weekly: {
          title: '1 fois par semaine',
        },
        biweekly: {
          title: '1 fois toutes les deux semaines',
        },
        every_4_weeks: {
          title: '1 fois par mois',
        },
        several: {
          title: 'Plusieurs fois par semaine',
        },
      },
    },
    cleaning_duration: {
      titles: {
        recurring: 'Choisissez la durée de vos sessions',
        spot: 'Choisissez la durée de votre session',
        modification: {
          multiple: 'Choisissez la durée de vos sessions',
          only_one: 'Choisissez la durée de votre session',
        },
      },
    },
    cleaning_options: {
      titles: {
        main: "Avez-vous d'autres besoins ?",
      },
      details: {
        button_label: 'Détails {{option}}',
        image_alt: 'Image illustrant le service {{option}}',
      },
    },
    cleaning_animals: {
      title: 'Possédez-vous des animaux ?',
      alert: 'Nous demandons cette information car certaines aides ménagères sont allergiques.',
      choices: {
        yes: 'Oui et je les adore !',
        no: 'Non, aucun',
      },
      image_description: {
        has_pets: "Une patte d'animal.",
      },
    },
    cleaning_appointment_calendar: {
      titles: {
        recurring: 'Quand souhaitez-vous votre première session ?',
        spot: 'Quand souhaitez-vous votre session ?',
        modification: {
          multiple: 'Quand souhaitez-vous votre prochaine session ?',
          only_one: 'Quand souhaitez-vous votre session ?',
        },
      },
      already_session_modal: {
        title: 'Déjà une session le {{date}}',
        text: 'Vous avez déjà une session ménage le {{newDate}}. Vous pouvez annuler la session du {{currentDate}} sinon.',
        button: "J'ai compris",
      },
      then_all: 'puis tous les',
      then: 'puis un',
      week: 'sur deux.',
      then_month: 'puis un',
      month: 'sur quatre.',
      dates: 'Les dates de prestation sont modifiables par la suite.',
    },
    childcare_child_selection: {
      titles: {
        main: 'Qui sont les enfants à garder ?',
      },
      children_count: "Nombre d'enfants",
      youngest_child_age: 'Âge du plus jeune',
      too_young_child_has: 'Mon plus jeune a moins de 3 ans',
      too_young_title: 'Un peu de patience...',
      too_young_message: "Malheureusement, Tolvik n'est agréé que pour les enfants de plus de 3 ans.",
    },
    activities: {
      modal: {
        buttonText: "J'ai compris",
      },
    },
    childcare_prestations: {
      titles: {
        main: 'Quel type de garde ?',
      },
      spot_childcare: {
        title: 'Garde ponctuelle',
        explication: 'Pour une occasion particulière, de jour comme de nuit',
      },
      recurring_childcare: {
        title: 'Garde régulière',
        explication: "Sorties d'école, week-ends, loisirs...",
      },
      recurring_shared_childcare: {
        title: 'Autres types de garde',
        explication: 'Garde partagée ou alternée.',
      },
      spot_modal: {
        title: 'En journée ou en soirée ?',
        content: 'Vous avez besoin que votre nounou vienne chez vous...',
        button: {
          before: '**Avant** 19h',
          after: '**Après** 19h',
        },
      },
      recurring_shared_modal: {
        title: 'Pas encore disponible, on y travaille 💪',
        content:
          'La garde partagée entre co-familles et la garde alternée entre deux domiciles ne sont pas encore disponibles sur Tolvik.',
      },
      pro_info: {
        text: 'Vous êtes nounou ? Rejoignez-nous !',
        link: 'Devenir nounou Tolvik',
      },
    },
    childcare_spot_appointment: {
      titles: {
        main: "Quand avez-vous besoin d'une nounou ?",
      },
      start_time: 'Heure de début',
      end_time: 'Heure de fin',
    },
    childcare_recurrent_appointment_schedules: {
      titles: {
        main: 'Quels sont vos horaires de garde ?',
      },
      add: 'Ajouter un créneau le {{weekday}}',
      start_time: 'Début',
      end_time: 'Fin',
      starts_at: 'Début du créneau {{index}} du {{weekday}}',
      ends_at: 'Fin du créneau {{index}} du {{weekday}}',
      remove: 'Retirer le créneau du {{weekday}} de {{start}} à {{end}}',
      availabilities: {
        label: 'Précisions',
      },
      hint: 'Vous pourrez toujours les modifier plus tard !',
      not_enough_hours: {
        title: 'Volume horaire insuffisant',
        content:
          "Pour justifier les déplacements de votre nounou et lui garantir une rémunération juste, nous ne pouvons répondre aux demandes de **moins de 5h hebdomadaires**, sauf lorsqu'elles ont toutes lieu la même journée.",
        button: 'Ajouter des heures',
      },
    },
    childcare_activities: {
      titles: {
        main: 'Que souhaitez-vous confier à votre nounou ?',
      },
      other_placeholder: 'Précisez ici les autres activités souhaitées',
    },
    childcare_allowance: {
      titles: {
        main: 'Découvrez les aides auxquelles vous avez droit',
        no_allowance: 'Pour information',
      },
      your_situation: 'Votre situation :',
      status_single: 'Je vis seul(e)',
      status_couple: 'Je vis en couple',
      your_revenues: 'Vos ressources en {{year}} :',
      estimation: 'Nous estimons ',
      allowance: '{{amount}}/mois',
      caf_allowance: "d'aide totale de la CAF (CMG).",
      no_allowance_message: {
        childcare_caf_allowance_min_hours_by_month:
          'Le nombre d’heures mensuelles sélectionné (inférieur à 16h/mois) ne vous permet pas d’être éligible aux aides de la CAF.',
        children_older_than_six:
          "Votre plus jeune enfant a plus de 6 ans, vous n'êtes donc pas éligible aux aides de la CAF. Vous pouvez en revanche bénéficier de l'avance immédiate de crédit d'impôt et ne payer que 50% de vos sessions.",
      },
      skip_step: 'Passer cette étape',
      sent: "Votre demande de garde d'enfants a été envoyée.",
    },
    appointment_day: {
      titles: {
        main: 'Quand êtes-vous disponible\u00a0?',
      },
      caption_a11y_label: 'Légende des jours où vos pros sont disponibles',
    },
    appointment_calendar: {
      titles: {
        main: 'Quand êtes-vous disponible\u00a0?',
      },
    },
    appointment_hour: {
      titles: {
        main: 'Quand êtes-vous disponible\u00a0?',
        recurring: 'À quelle heure souhaitez-vous vos sessions ?',
        spot: 'Quelles sont vos disponibilités le {{date}} ?',
        modification: {
          multiple: 'À quelle heure souhaitez-vous vos sessions ?',
          only_one: 'À quelle heure souhaitez-vous votre session ?',
        },
      },
      subtitles: {
        main: 'Vous pouvez choisir plusieurs créneaux.',
      },
      caption: {
        a11y_label: 'Légende des horaires où vos pros sont disponibles',
        nearby_pros: {
          multiple_pros: '**Horaire éco-responsable,** vos pros sont à côté',
          one_pro: '**Horaire éco-responsable,** {{pro}} est à côté',
        },
      },
      hours_list: {
        no_available_hours:
          "**Aucun pro n'est disponible {{date}} autour de chez vous.** Veuillez sélectionner un autre jour.",
      },
    },
    search_pros: {
      titles: {
        main: 'Recherche de votre pro Tolvik',
      },
      intro: {
        beauty: {
          default: 'On trouve la meilleure esthéticienne pour vous. Déjà 512 000 heureux !',
        },
        childcare: {
          default: 'On trouve la meilleure nounou pour votre famille.',
        },
        cleaning: {
          default: 'On trouve la meilleure aide ménagère pour vous. Déjà 512 000 heureux !',
        },
        haircut: {
          default: 'On trouve le meilleur coiffeur pour vous. Déjà 512 000 heureux !',
        },
        massage: {
          man: 'On trouve le meilleur masseur pour vous. Déjà 512 000 heureux !',
          woman: 'On trouve la meilleure masseuse pour vous. Déjà 512 000 heureux !',
          default: 'On trouve le meilleur masseur pour vous. Déjà 512 000 heureux !',
        },
      },
    },
    customer_selection: {
      titles: {
        beauty: 'Qui va se faire chouchouter ?',
        childcare: 'Pour qui est cette garde ?',
        cleaning: 'Qui va en profiter ?',
        haircut: 'Qui va se faire coiffer ?',
        massage: 'Qui va se faire masser ?',
        sports_coaching: 'Qui va se dépenser ?',
      },
      my_account: "C'est pour moi",
      other_account: "C'est pour un proche",
      instant_tax_credit_only_for_self:
        "Vous n'êtes pas éligible au crédit d'impôt si vous réservez pour quelqu'un d'autre.",
    },
    summary: {
      titles: {
        beauty: 'Récapitulatif de votre session beauté',
        childcare: "Récapitulatif de votre garde d'enfants",
        haircut: 'Récapitulatif de votre session coiffure',
        massage: 'Récapitulatif de votre massage',
        sports_coaching: 'Récapitulatif de votre session de sport',
      },
      childcare: {
        title: 'On y est presque...',
        contact: {
          title: "Responsable garde d'enfants Tolvik",
          name: '{{childcareManager}}',
        },
        appointment:
          '**Rencontrez {{childcareManager}}** pour en savoir plus, **ou lancez dès maintenant la recherche** de votre nounou.',
        call_me_back: "Me rappeler aujourd'hui",
        call_me_back_description: 'Pour un appel dans la journée',
        call_me_back_success: {
          title: '**C’est noté {{firstname}}**',
          description: 'Nous vous contacterons dans la journée au numéro suivant : {{phoneNumber}}.',
        },
        book: 'Prendre rendez-vous',
        book_description: 'Pour un appel quand cela vous arrange',
        launch_research: 'Lancer la recherche',
        launch_research_description: 'Pour trouver ma nounou',
        comments: 'Commentaires',
        success_percentage: '98%',
        reassurance_text:
          'des personnes ayant pris rendez-vous **ont trouvé leur nounou idéale**, à votre tour ?',
        back_button: "Revenir à l'accueil",
      },
      modification: {
        modify_prestations_modal: {
          title: 'Modification du RDV',
          text: 'Je confirme la demande de modification.',
          text_with_pro: 'Je confirme la demande de modification à valider par {{proFirstName}}.',
          previous_price: 'Ancien prix : ',
          new_price: 'Nouveau prix : {{price}}',
        },
      },
      same_session_modal: {
        button: {
          next: 'Oui, réserver',
        },
      },
    },
    recap: {
      titles: {
        main: {
          beauty: 'Tout est bon ? Réservez votre session beauté',
          childcare: "Tout est bon ? Réservez votre garde d'enfants",
          cleaning: 'Tout est bon ? Réservez votre ménage',
          haircut: 'Tout est bon ? Réservez votre session coiffure',
          massage: 'Tout est bon ? Réservez votre massage',
          sports_coaching: 'Tout est bon ? Réservez votre session de sport',
          update: 'Récapitulatif de votre réservation',
        },
      },
      comments: {
        placeholder: {
          beauty: 'Précisez vos envies (couleur du vernis, zones à épiler…).',
          childcare: 'Parlez-nous de vos enfants (prénoms, habitudes, jeux préférés…).',
          cleaning: 'Précisez vos priorités (pièces à faire en premier, surfaces fragiles…).',
          haircut: 'Précisez votre type de cheveux (lisses, afro…).',
          massage: 'Précisez vos préférences (pression, zones à masser…).',
          sports_coaching: 'Précisez vos objectifs (remise en forme, renforcement, souplesse…).',
        },
      },
      instant_tax_credit: {
        title: 'Avance immédiate de crédit d’impôt',
        label: 'Économisez 50%',
        description: 'Vos sessions à **{{priceAfterTax}}**, au lieu de {{price}}.',
        maintenance_mode:
          "En raison d'une opération de maintenance de l'URSSAF, l'avance immédiate est indisponible pour le moment. Veuillez réessayer ultérieurement depuis vos commandes.",
        switch_label: 'Activer l’avance immédiate',
      },
      faq: {
        title: 'Questions fréquentes',
      },
      payment: {
        title: 'Informations de paiement',
        alert: {
          recurring:
            '{{priceToPayToday}} à régler aujourd’hui. Le prélèvement aura lieu **le lendemain de chaque session.**',
          spot: '{{priceToPayToday}} à régler aujourd’hui. Le prélèvement aura lieu **le lendemain de votre session.**',
        },
        reassurance: {
          description: {
            text_1: 'Vos informations sont sécurisées.',
            text_2: 'Votre banque peut demander une pré-autorisation.',
          },
        },
      },
      preauthorization_modal: {
        title: 'Pré-autorisation de paiement',
        content: {
          text_1:
            "Chez Tolvik, vous êtes prélevé le lendemain de votre session. Lors de la réservation, nous demandons une pré-autorisation à votre banque pour sécuriser le paiement. Il s'agit d'une simple empreinte : vous n'êtes pas débité, même si certaines banques l'affichent comme un débit.",
          text_2:
            'Votre session est annulée ? La pré-autorisation est supprimée et disparaît de votre relevé bancaire sous quelques jours.',
        },
      },
      cancellation_conditions: {
        title: "Conditions d'annulation",
        text: {
          recurring: "**Annulation gratuite** jusqu'à {{hours}}h avant chaque session.",
          spot: "**Annulation gratuite** jusqu'à {{hours}}h avant votre session.",
        },
      },
      modification: {
        alert: {
          no_modification: {
            title: "Vous n'avez effectué aucune modification",
            text: 'Aucun changement ne sera appliqué à votre réservation.',
          },
          with_modifications: {
            title: {
              all_sessions: 'Modification de toutes vos sessions',
              one_session: "Modification d'une session",
              spot: 'Modification de votre réservation',
            },
            text: 'Votre demande sera envoyée à {{proName}} qui pourra accepter, refuser ou vous proposer une alternative.',
          },
        },
        toast: {
          content: {
            order: 'Votre demande de modification a été envoyée à {{proName}}.',
            potential: 'Votre réservation a bien été modifiée.',
          },
        },
        button: {
          no_changes: 'Revenir à ma réservation',
          update: 'Confirmer les modifications',
        },
      },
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
    },
    payment: {
      titles: {
        main: 'Réservez maintenant, payez le lendemain de votre session',
      },
      comfort_cancellation: {
        title: 'Annulation gratuite',
        text: 'Sans frais jusqu’à {{hours}}h avant la session.',
      },
      comfort_secure_payment: {
        title: 'Paiement 100% sécurisé',
        text: 'Votre banque peut demander une pré-autorisation, qui nous permet de vérifier votre carte bancaire.',
      },
      credit_card: 'Carte bancaire',
      default_error_message: "Oh non, l'autorisation de paiement a échoué. Veuillez réessayer.",
      existing_card: 'Carte enregistrée',
      expiration: 'Exp. {{date}}',
      new_card: 'Ajouter une carte',
      new_card_short: 'Nouvelle carte',
      secured: '100% sécurisé',
    },
  },
};

/**
 * Holds the French wording shared across the product as one nested object, from alerts, scheduling
 * phrases and form errors to prices and the names of each kind of pro. It has no logic: a reader
 * picks a string by key path and fills its placeholders, so renaming a key or a placeholder breaks
 * whoever supplies it. Inserted values must fit the text around them: 'tous les {{day}}s' adds its
 * own plural, so "lundi" gives "tous les lundis", while "lundis" would double the s. Under
 * universes, dont_care carries its own wording, feminine for beauty ("esthéticienne") but
 * masculine for haircut ("coiffeur").
 */
export const commonFr = {
  alerts: {
    default: {
      title: 'Erreur',
      buttons: {
        close: 'Fermer',
        download: 'Télécharger',
        next: 'Suivant',
        retry: 'Réessayer',
      },
    },
    network_error: {
      title: 'Erreur de connexion',
      message: 'Erreur de connexion, merci de vérifier votre connexion Internet',
      button: 'Réessayer',
    },
    payment: "Nous sommes navrés, l'autorisation de paiement a échoué pour le motif suivant : {{error}}",
    unknown_api_error: {
      message: 'Une erreur inconnue est survenue pendant le traitement de votre requête',
      message_with_detail:
        'Une erreur inconnue est survenue pendant le traitement de votre requête : {{detail}}',
    },
    unknown_try_again: {
      message: "Une erreur s'est produite, veuillez réessayer",
    },
  },
  appointment: {
    another_date: 'Autre date',
    available_after: 'Disponible après le **{{date}}**',
    available_from: 'Disponible dès **{{date}}**',
    day: {
      add_a11y: 'Ajouter un jour en plus',
      legends: {
        available_pros_with_name: 'Pros disponibles à ce jour : {{names}}',
      },
    },
    first_prestation_on: 'Première session le ',
    hour: {
      legends: {
        available_pros_with_name: 'Pros disponibles à {{time}} : {{names}}',
        nearby_pros_with_name: 'Pros à proximité à {{time}} : {{names}}',
      },
    },
    prestation_on: 'Session le ',
    prestation_on_modified: 'Prochaine session le ',
    primary: {
      weekly: '1ère session le {{first}}, puis tous les {{day}}s',
      biweekly: '1ère session le {{first}}, puis un {{day}} sur deux',
      every_4_weeks: '1ère session le {{first}}, puis un {{day}} sur quatre',
      several: '1ère session le {{first}}, puis {{recurrence}} fois par semaine',
      with_duration: '{{date}} de {{startTime}} à {{endTime}}',
      with_duration_overflow: '{{date}} de {{startTime}} à {{endTime}} ({{nextDay}})',
    },
    primary_condensed: {
      weekly: '{{first}} (puis tous les {{day}}s à {{time}})',
      biweekly: '{{first}} (puis un {{day}} sur deux à {{time}})',
      every_4_weeks: '{{first}} (puis un {{day}} sur quatre à {{time}})',
      several: '{{first}} (puis {{recurrence}} fois par semaine à {{time}})',
    },
    recurrence: {
      weekly: 'chaque {{day}} à {{time}}',
      biweekly: 'un {{day}} sur deux à {{time}}',
      every_4_weeks: 'un {{day}} sur quatre à {{time}}',
      several: '{{recurrence}} fois par semaine à {{time}}',
      then: '{{then}} {{formattedRecurrence}}',
    },
    recurrence_next: {
      weekly: 'Prochaine session le {{first}}, puis chaque {{day}}',
      biweekly: 'Prochaine session le {{first}}, puis un {{day}} sur deux',
      every_4_weeks: 'Prochaine session le {{first}}, puis un {{day}} sur quatre',
      several: 'Prochaine session le {{first}}, puis {{recurrence}} fois par semaine',
    },
    schedules: {
      errors: {
        starts_at: {
          required: "L'horaire de début est obligatoire",
          invalid: "L'horaire de début {{value}} est invalide",
        },
        ends_at: {
          required: "L'horaire de fin est obligatoire",
          invalid: "L'horaire de fin {{value}} est invalide",
          too_late: "L'horaire de fin doit être au plus tard à 23:55",
        },
        range: {
          incorrect: "L'horaire de {{start}} à {{end}} est invalide",
          overlap: "L'horaire de {{start}} à {{end}} se superpose à un autre",
          too_short: 'Le créneau horaire doit faire au moins 1h',
        },
        round: "Merci d'arrondir à 5 minutes",
      },
    },
    see_calendar: 'Voir le calendrier',
    then: 'puis',
    time_slot_selected: 'Nombre de créneaux horaires sélectionnés',
    today: "Aujourd'hui",
    tomorrow: 'Demain',
  },
  base: {
    accept: 'Accepter',
    add: 'Ajouter',
    and: 'et',
    at: 'à',
    back: 'Retour',
    book: 'Réserver',
    cancel: 'Annuler',
    close: 'Fermer',
    confirm: 'Confirmer',
    contact_us: 'Nous contacter',
    delete: 'Supprimer',
    got_it: 'Ok, compris !',
    hello: 'Bonjour',
    if_pronoun: {
      man: {
        one: "s'il",
        other: "s'ils",
      },
      woman: {
        one: 'si elle',
        other: 'si elles',
      },
    },
    learn_more: 'En savoir plus',
    new: 'Nouveau',
    next: 'Suivant',
    yes: 'Oui',
    no: 'Non',
    one: {
      man: 'un',
      woman: 'une',
      dont_care: 'un',
    },
    or: 'ou',
    ordinal_suffixes: {
      one: 'ère',
      two: 'e',
      few: 'e',
      other: 'e',
    },
    people: 'personnes',
    person: 'personne',
    popular: 'Populaire',
    privacy_policy: 'Politique de confidentialité',
    pronoun: {
      her: 'elle',
      him: 'lui',
    },
    read_more: 'Lire la suite',
    refuse: 'Refuser',
    save: 'Enregistrer',
    skip: 'Passer',
    terms_of_service: "Conditions générales d'utilisation",
    validate: 'Valider',
    verified: 'Vérifié',
  },
  basket: {
    childcare: {
      children: {
        '1': 'Pour un enfant',
        '2': 'Pour deux enfants',
        '3': 'Pour trois enfants',
        '4': 'Pour quatre enfants ou plus',
      },
      other_activity: '{{title}} : {{comment}}',
    },
  },
  childcare: {
    allowance: {
      level: {
        above: 'Plus de {{minimum}}',
        below: 'Moins de {{maximum}}',
        between: 'De {{minimum}} à {{maximum}}',
        unknown: 'Autres revenus',
      },
    },
  },
  cleaning: {
    recurrence: {
      every_days: 'Tous les {{day}}s',
      once_every_four_weeks: 'Un {{day}} sur quatre',
      once_every_two_weeks: 'Un {{day}} sur deux',
      several: '{{recurrence}} fois par semaine',
    },
  },
  components: {
    autocomplete_address: {
      errors: {
        address:
          "Nous n'avons pas réussi à géolocaliser votre adresse, merci de la modifier. Si votre adresse n'est pas reconnue par notre système, vous pouvez saisir une adresse reconnue à proximité et nous indiquer la bonne adresse en commentaire",
      },
    },
    criteria: {
      custom_criterion: {
        text: 'Autre critère : {{comment}}',
      },
      with_car: {
        text: 'A une voiture',
        modal: {
          title: 'Nounou véhiculée',
          content:
            "Votre nounou a sa propre voiture pour conduire vos enfants à l'école ou à leurs activités. Sélectionnez ce critère si vous en avez besoin.",
        },
      },
      with_cleaning: {
        text: 'Est aussi aide ménagère',
        modal: {
          title: 'Pour une maison rutilante',
          content:
            "En plus de garder vos enfants, votre nounou s'occupe du ménage. Sélectionnez ce critère si un coup de main à la maison vous ferait du bien.",
        },
      },
      with_driving_license: {
        text: 'A le permis de conduire',
        modal: {
          title: 'Pour des conduites',
          content:
            'Votre nounou a le permis et peut conduire vos enfants avec votre voiture. Sélectionnez ce critère si vous souhaitez lui confier le volant.',
        },
      },
      with_homework: {
        text: 'Peut aider aux devoirs',
        modal: {
          title: 'Peut aider aux devoirs',
          content:
            "Votre nounou accompagne vos enfants dans leurs devoirs après l'école. Sélectionnez ce critère pour des soirées plus sereines.",
        },
      },
      with_proximity: {
        text: 'Est près de chez vous',
        modal: {
          title: 'Près de chez vous',
          content:
            'On cherche une nounou qui habite près de chez vous. Moins de trajet pour elle, plus de ponctualité pour vous !',
        },
      },
      with_reference: {
        text: 'A des références vérifiées',
        modal: {
          title: 'On a vérifié pour vous',
          content:
            "On vérifie les références de chaque nounou avant de vous la présenter. Vous confiez vos enfants l'esprit tranquille.",
        },
      },
    },
    datetimepicker: {
      date_modal: 'Sélection de la date',
      time_modal: "Sélection de l'heure",
    },
    loader: {
      loading: 'Chargement...',
    },
    messages: {
      action_menu: "Ouvrir le menu d'action",
      image_camera: 'Prendre une photo',
      image_error:
        "Erreur lors de la récupération de la photo, vérifiez dans les paramètres de votre téléphone que l'application est autorisée à prendre des photos.",
      image_gallery: 'Récupérer une image dans la galerie',
      list: 'Messages',
      message_placeholder: 'Message pour %{recipient} ?',
      modal_title: 'Envoyer par message',
      picture: 'Photo de ce message',
      send_picture: 'Envoyer une photo',
      sent: 'Message envoyé',
    },
    modal: {
      close: 'Fermer la boîte de dialogue',
    },
    prestation_details: {
      add_button: 'Ajouter au panier',
      included: 'Matériel inclus',
      info_title: 'Le coin infos',
      remove_button: 'Retirer du panier',
    },
    terms_of_service: {
      payment: {
        accept: 'En sélectionnant le bouton ci-dessous et en réservant, vous acceptez nos',
        cancel_24h: 'Vous pourrez annuler votre réservation sans frais jusqu’à 24h avant la session.',
        waive_withdrawal: 'et renoncez à votre droit de rétractation.',
      },
      signup: {
        accept: 'En créant un compte, vous acceptez nos',
        and: 'ainsi que notre',
      },
    },
    user_icon_circle: {
      button_label: 'Accéder à mon compte',
      profile_picture: 'Image de profil',
    },
    button: {
      loading: 'Traitement...',
    },
  },
  durations: {
    hours_minutes: '{{hours}}h{{minutes}}',
    minutes: '{{minutes}}min',
    minutes_range: '{{from}} à {{to}}min',
  },
  inputs: {
    address: {
      label: 'Adresse',
      errors: {
        invalid: "L'adresse est invalide",
        too_short: "L'adresse est invalide",
      },
      placeholder: 'Adresse',
      suggestions: { one: '{{count}} adresse proposée', other: '{{count}} adresses proposées' },
    },
    address_details: {
      placeholder: 'Où se garer ? Ascenseur ? Code ?',
    },
    birthday: {
      placeholder_optional: 'Date de naissance (optionnel)',
    },
    children_count: {
      values: {
        '1': '1',
        '2': '2',
        '3': '3',
        '4': '4 ou +',
      },
    },
    youngest_child_age: {
      values: {
        between_3_and_6: '3 à 5 ans',
        less_than_3: 'moins de 3 ans',
        more_than_6: '6 ans et +',
      },
    },
    date: {
      errors: {
        required: 'La date est obligatoire',
      },
    },
    email: {
      errors: {
        invalid: "L'email est invalide",
      },
      placeholder: 'Email',
    },
    start_time: {
      errors: {
        after_than_or_equal: "L'horaire de début doit être après {{value}}",
        before_than_or_equal: "L'horaire de début doit être avant {{value}}",
        required: "L'horaire de début est obligatoire",
        valid_time: "L'horaire saisi est invalide",
      },
    },
    end_time: {
      errors: {
        after_than_or_equal: "L'horaire de fin doit être après {{value}}",
        before_than_or_equal: "L'horaire de fin doit être avant {{value}}",
        greater_than_or_equal: 'La garde doit durer {{value}}h au minimum',
        required: "L'horaire de fin est obligatoire",
        valid_time: "L'horaire saisi est invalide",
      },
    },
    first_name: {
      errors: {
        too_short: 'Le prénom est trop court',
      },
      placeholder: 'Prénom',
    },
    last_name: {
      errors: {
        too_short: 'Le nom est trop court',
      },
      placeholder: 'Nom',
    },
    password: {
      errors: {
        too_short: 'Le mot de passe est trop court',
      },
      placeholder: 'Mot de passe',
    },
    phone: {
      errors: {
        invalid: 'Le téléphone est invalide',
      },
      placeholder: 'Téléphone',
    },
    placeholders: {
      no_medical_information: "Veillez à ne pas divulguer d'informations médicales.",
    },
  },
  modals: {
    buttons: {
      close: 'Fermer',
    },
  },
  oauth: {
    errors: {
      minimal_information:
        "Oops, vous avez refusé que {{provider}} communique votre adresse email avec nous. Nous avons besoin d'un email pour créer votre compte, merci de modifier vos paramètres depuis {{provider}}, ou de vous inscrire avec votre email ci-dessous.",
      not_connected: "Nous n'avons pas réussi à vous connecter via votre compte {{provider}}.",
      process: "Oups, quelque chose s'est mal passé, merci de réessayer plus tard",
      third_party_connection:
        'Désolé nous ne pouvons pas vous connecter via {{provider}} car vous n’avez pas de compte Tolvik existant, vous pouvez créer un compte sur Tolvik',
    },
    providers: {
      apple: 'Apple',
      facebook: 'Facebook',
      google: 'Google',
    },
    signin: 'Me connecter avec {{provider}}',
    signup: "M'inscrire avec {{provider}}",
  },
  prices: {
    before_and_after_tax: "{{totalPriceAfterTax}} ({{totalPrice}} avant crédit d'impôt)",
    before_tax: "avant crédit d'impôt",
    from_price: 'À partir de {{price}}',
    from_price_without_price: 'À partir de',
    per_hour: '{{price}}/h',
    per_month: '{{price}}/mois',
    per_session: '{{price}}/session',
    per_week: '{{price}}/semaine',
    price_duration: '{{price}} / prestation de {{duration}}',
    tax_credit_50: "50% de crédit d'impôt",
  },
  salutations: {
    man: 'Monsieur',
    woman: 'Madame',
  },
  screens: {
    main_container: {
      back_title: 'Retour',
      connect: 'Me connecter',
      hello: 'Bonjour {{firstName}} !',
    },
    login: {
      title: 'Connexion',
      titles: {
        main: 'Connectez-vous pour réserver votre session',
      },
      create_account_alt: 'Créer un compte',
      no_account_question: 'Pas encore inscrit ?',
    },
    forgotten_password: {
      title: 'Mot de passe oublié',
    },
    signup: {
      login_link: 'Connectez-vous ici',
    },
    categories: {
      decrease: 'Enlever {{title}}',
      increase: 'Ajouter {{title}}',
    },
  },
  universes: {
    beauty: {
      title: 'beauté',
      man: 'esthéticien',
      man_plural: 'esthéticiens',
      man_with_article: 'un esthéticien',
      man_plural_with_article: 'des esthéticiens',
      woman: 'esthéticienne',
      woman_plural: 'esthéticiennes',
      woman_with_article: 'une esthéticienne',
      woman_plural_with_article: 'des esthéticiennes',
      dont_care: 'esthéticienne',
      dont_care_plural: 'esthéticiennes',
      dont_care_with_article: 'une esthéticienne',
      dont_care_plural_with_article: 'des esthéticiennes',
    },
    childcare: {
      title: "garde d'enfants",
      man: 'nounou',
      man_plural: 'nounous',
      man_with_article: 'un nounou',
      man_plural_with_article: 'des nounous',
      woman: 'nounou',
      woman_plural: 'nounous',
      woman_with_article: 'une nounou',
      woman_plural_with_article: 'des nounous',
      dont_care: 'nounou',
      dont_care_plural: 'nounous',
      dont_care_with_article: 'une nounou',
      dont_care_plural_with_article: 'des nounous',
    },
    cleaning: {
      title: 'ménage',
      man: 'aide ménager',
      man_plural: 'aides ménagers',
      man_with_article: 'un aide ménager',
      man_plural_with_article: 'des aides ménagers',
      woman: 'aide ménagère',
      woman_plural: 'aides ménagères',
      woman_with_article: 'une aide ménagère',
      woman_plural_with_article: 'des aides ménagères',
      dont_care: 'aide ménagère',
      dont_care_plural: 'aides ménagères',
      dont_care_with_article: 'une aide ménagère',
      dont_care_plural_with_article: 'des aides ménagères',
    },
    haircut: {
      title: 'coiffure',
      man: 'coiffeur',
      man_plural: 'coiffeurs',
      man_with_article: 'un coiffeur',
      man_plural_with_article: 'des coiffeurs',
      woman: 'coiffeuse',
      woman_plural: 'coiffeuses',
      woman_with_article: 'une coiffeuse',
      woman_plural_with_article: 'des coiffeuses',
      dont_care: 'coiffeur',
      dont_care_plural: 'coiffeurs',
      dont_care_with_article: 'un coiffeur',
      dont_care_plural_with_article: 'des coiffeurs',
    },
    massage: {
      title: 'massage',
      man: 'masseur',
      man_plural: 'masseurs',
      man_with_article: 'un masseur',
      man_plural_with_article: 'des masseurs',
      woman: 'masseuse',
      woman_plural: 'masseuses',
      woman_with_article: 'une masseuse',
      woman_plural_with_article: 'des masseuses',
      dont_care: 'masseur',
      dont_care_plural: 'masseurs',
      dont_care_with_article: 'un masseur',
      dont_care_plural_with_article: 'des masseurs',
    },
    sports_coaching: {
      title: 'coach sportif',
      man: 'coach sportif',
      man_plural: 'coachs sportifs',
      man_with_article: 'un coach sportif',
      man_plural_with_article: 'des coachs sportifs',
      woman: 'coach sportive',
      woman_plural: 'coachs sportives',
      woman_with_article: 'une coach sportive',
      woman_plural_with_article: 'des coachs sportives',
      dont_care: 'coach sportif',
      dont_care_plural: 'coachs sportifs',
      dont_care_with_article: 'un coach sportif',
      dont_care_plural_with_article: 'des coachs sportifs',
    },
  },
};

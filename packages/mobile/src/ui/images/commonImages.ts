import cardAmex from '@tolvik/common/assets/images/cards/amex.png';
import cardCb from '@tolvik/common/assets/images/cards/cb.png';
import cardMaestro from '@tolvik/common/assets/images/cards/maestro.png';
import cardMastercard from '@tolvik/common/assets/images/cards/mastercard.png';
import cardMastercardAlt from '@tolvik/common/assets/images/cards/mastercard-alt.png';
import cardVisa from '@tolvik/common/assets/images/cards/visa.png';
import cardVisaAlt from '@tolvik/common/assets/images/cards/visa-alt.png';
import childcareByDay from '@tolvik/common/assets/images/childcare/day.png';
import childcareManager from '@tolvik/common/assets/images/childcare/manager.jpg';
import childcareByNight from '@tolvik/common/assets/images/childcare/night.png';
import recurringChildcare from '@tolvik/common/assets/images/childcare/recurring.png';
import everythingOk from '@tolvik/common/assets/images/illustrations/everything-ok.jpg';
import phonePickUp from '@tolvik/common/assets/images/illustrations/phone-pick-up.jpg';
import proWithMedal from '@tolvik/common/assets/images/illustrations/pro-with-medal.jpg';
import puzzleLastPiece from '@tolvik/common/assets/images/illustrations/puzzle-last-piece.jpg';
import ratingRequest from '@tolvik/common/assets/images/illustrations/rating-request.png';
import instantTaxCredit from '@tolvik/common/assets/images/recap/instant-tax-credit.jpg';
import taxModal from '@tolvik/common/assets/images/recap/tax-modal.jpg';
import backArrowGrey from '@tolvik/common/assets/images/symbols/back-arrow-grey.png';
import backArrowOrange from '@tolvik/common/assets/images/symbols/back-arrow-orange.png';
import buttonMinus from '@tolvik/common/assets/images/symbols/button-minus.png';
import buttonPlus from '@tolvik/common/assets/images/symbols/button-plus.png';
import tolvikLogoSmall from '@tolvik/common/assets/images/symbols/logo-small.png';
import beauty from '@tolvik/common/assets/images/universes/beauty.jpg';
import beautyBanner from '@tolvik/common/assets/images/universes/beauty-banner.jpg';
import childcare from '@tolvik/common/assets/images/universes/childcare.jpg';
import childcareBanner from '@tolvik/common/assets/images/universes/childcare-banner.jpg';
import cleaning from '@tolvik/common/assets/images/universes/cleaning.jpg';
import cleaningBanner from '@tolvik/common/assets/images/universes/cleaning-banner.jpg';
import haircut from '@tolvik/common/assets/images/universes/haircut.jpg';
import haircutBanner from '@tolvik/common/assets/images/universes/haircut-banner.jpg';
import massage from '@tolvik/common/assets/images/universes/massage.jpg';
import massageBanner from '@tolvik/common/assets/images/universes/massage-banner.jpg';
import sportsCoaching from '@tolvik/common/assets/images/universes/sports-coaching.jpg';
import sportsCoachingBanner from '@tolvik/common/assets/images/universes/sports-coaching-banner.jpg';

/** The pictures of the common package. Universes have the server's keys, except in `universeBanner.sportsCoaching`. */
export const commonImages = {
  backArrowGrey,
  backArrowOrange,
  buttonPlus,
  buttonMinus,
  haircutUniverse: haircut,
  massageUniverse: massage,
  beautyUniverse: beauty,
  cleaningUniverse: cleaning,
  sports_coachingUniverse: sportsCoaching,
  childcareUniverse: childcare,
  universeBanner: {
    haircut: haircutBanner,
    massage: massageBanner,
    beauty: beautyBanner,
    cleaning: cleaningBanner,
    sportsCoaching: sportsCoachingBanner,
    childcare: childcareBanner,
  },
  universeSquare: {
    beauty,
    childcare,
    cleaning,
    haircut,
    massage,
    sports_coaching: sportsCoaching,
  },
  ratingRequest,
  paymentCardIcons: {
    visa: cardVisa,
    visa_alt: cardVisaAlt,
    mastercard: cardMastercard,
    mastercard_alt: cardMastercardAlt,
    amex: cardAmex,
    maestro: cardMaestro,
    cb: cardCb,
  },
  childcarePrestations: {
    recurring_childcare: recurringChildcare,
    babysitting_night: childcareByNight,
    babysitting_day: childcareByDay,
  },
  childcareManager,
  tolvikLogoSmall,
  everythingOk,
  proWithMedal,
  puzzleLastPiece,
  phonePickUp,
  recap: { instantTaxCredit, taxModal },
} as const;

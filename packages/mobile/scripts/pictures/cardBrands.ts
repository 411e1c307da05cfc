import { createElement, type FunctionComponent, type SVGProps } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import {
  AmericanExpressFlatRoundedIcon,
  MaestroFlatRoundedIcon,
  MastercardFlatRoundedIcon,
  MastercardLogoBorderIcon,
  VisaFlatRoundedIcon,
  VisaLogoBorderIcon,
} from 'react-svg-credit-card-payment-icons';
import { toSvg } from './drawScene.ts';

const WIDTH = 44;
const HEIGHT = 28;

const draw = (Logo: FunctionComponent<SVGProps<SVGSVGElement>>) =>
  renderToStaticMarkup(createElement(Logo, { width: WIDTH, height: HEIGHT }));

/** The logo of the French "CB" network is not free to use, so this one only has its letters. */
const BANK_CARD = toSvg(
  WIDTH,
  HEIGHT,
  `<linearGradient id="cb"><stop stop-color="#1b7cc0"/><stop offset="1" stop-color="#079c66"/></linearGradient>
  <rect width="${WIDTH}" height="${HEIGHT}" rx="2.5" fill="url(#cb)"/>
  <path d="M20 10.5a5 5 0 1 0 0 7M25 8.5v11h4a3 3 0 0 0 0-6 2.5 2.5 0 0 0 0-5zM25 13.5h4" stroke="#fff" stroke-width="2.6" fill="none"/>`,
);

export const cardBrands = {
  'cards/visa.png': draw(VisaFlatRoundedIcon),
  'cards/visa-alt.png': draw(VisaLogoBorderIcon),
  'cards/mastercard.png': draw(MastercardFlatRoundedIcon),
  'cards/mastercard-alt.png': draw(MastercardLogoBorderIcon),
  'cards/amex.png': draw(AmericanExpressFlatRoundedIcon),
  'cards/maestro.png': draw(MaestroFlatRoundedIcon),
  'cards/cb.png': BANK_CARD,
};

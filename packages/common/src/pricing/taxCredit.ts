/** The French state gives back half of the price of a service at home. */
export const getPriceAfterTax = (price: number) => price / 2;

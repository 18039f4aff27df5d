/** Whether a list forgets how far it was scrolled while another screen covers it. */
export const losesPlaceWhenHidden: boolean = false;

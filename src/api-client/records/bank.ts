/** A bank that offers a mortgage. */
export type Bank = {
  name: string;
  /** A file name below the web site's path for logos. */
  logo: string;
  description: string;
  secondaryDescription: string;
  /** The buyer's own payment as a fraction of the price. */
  downPaymentRate: number;
  redirectLinkLabel: string;
  counsellingLinkLabel: string;
  advisorLinkUrl?: string;
  advisorLinkLabel?: string;
};

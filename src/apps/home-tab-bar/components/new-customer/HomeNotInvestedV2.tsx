export interface HomeNotInvestedV2Props {
  /** Leaves the partner savings account out. */
  isHideKafiProduct: boolean;
}

/** The body of the home for a customer who has not invested yet. */
export const HomeNotInvestedV2 = (_props: HomeNotInvestedV2Props) => null;

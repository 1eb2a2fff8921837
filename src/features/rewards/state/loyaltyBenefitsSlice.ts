import type { Dispatch } from 'redux';

export interface LoyaltyBenefitState {
  /** What the cart earns as it is: "Reward", "Credit" or nothing. */
  benefitEarned: string | null;
  /** Whether a rewards account is attached to the purchase. */
  benefitLinked: boolean;
}

export const initialState: LoyaltyBenefitState = { benefitEarned: null, benefitLinked: false };

// "loyaltyBenefit" is singular here, unlike the slice's name.
export const SET_LOYALTY_BENEFIT_EARNED = 'trelapp/loyaltyBenefit/SET_LOYALTY_BENEFIT_EARNED';
export const SET_LOYALTY_BENEFIT_LINKED = 'trelapp/loyaltyBenefit/SET_LOYALTY_BENEFIT_LINKED';

type LoyaltyBenefitAction =
  | { type: typeof SET_LOYALTY_BENEFIT_EARNED; payload: string | null }
  | { type: typeof SET_LOYALTY_BENEFIT_LINKED; payload: boolean };

export const setLoyaltyBenefitEarned =
  (payload: string | null) =>
  async (dispatch: Dispatch<LoyaltyBenefitAction>): Promise<void> => {
    dispatch({ type: SET_LOYALTY_BENEFIT_EARNED, payload });
  };

export const setLoyaltyBenefitLinked =
  (payload: boolean) =>
  async (dispatch: Dispatch<LoyaltyBenefitAction>): Promise<void> => {
    dispatch({ type: SET_LOYALTY_BENEFIT_LINKED, payload });
  };

export function loyaltyBenefitsReducer(
  state = initialState,
  action: LoyaltyBenefitAction,
): LoyaltyBenefitState {
  switch (action.type) {
    case SET_LOYALTY_BENEFIT_EARNED:
      return { ...state, benefitEarned: action.payload };
    case SET_LOYALTY_BENEFIT_LINKED:
      return { ...state, benefitLinked: action.payload };
    default:
      return state;
  }
}

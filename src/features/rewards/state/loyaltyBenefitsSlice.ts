import type { Dispatch } from 'redux';

export interface LoyaltyBenefitState {
  /** What the current cart earns: "Reward", "Credit" or null. */
  benefitEarned: string | null;
  /** Whether a rewards account is attached to the purchase. */
  benefitLinked: boolean;
}

export const initialState: LoyaltyBenefitState = { benefitEarned: null, benefitLinked: false };

// The action types say "loyaltyBenefit", although the slice is called "loyaltyBenefits".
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

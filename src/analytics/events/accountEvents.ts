/**
 * Types the data of the account, profile and preference events, keyed by event name.
 */
interface ProfileForm {
  form_Name: string;
}

export interface AccountEvents {
  'More Screen Clicks': { More_Screen_Clicks: 'Sign In' | 'Sign Up' };
  Logout: { My_Account_Clicks: 'Logout' };
  'Logout Button Click': { logout_status: 'Logout Sucessful' | 'Logout failure' };
  Form_Initiation_Clicks: ProfileForm;
  Form_Completion_Clicks: ProfileForm;
  Form_Error: ProfileForm & { errorMsg: string; errorType: string };
  /** Only this event spells the key with a small "n". */
  'My Profile Edit': { form_name: string };
  /**
   * The union demands at least one of the two flags beside the form's name.
   */
  promotion_Center_Click: { form_Name: 'Preference_Center' } & (
    | { promotions_Events: boolean }
    | { service_Remainders: boolean }
  );
}

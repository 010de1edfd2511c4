import { parse, validate } from 'graphql';
import { createSchema } from 'graphql-yoga';
import { readTypeDefs } from './read.ts';

const USER = `
  id ip_address uid email phone first_name last_name status has_pin_code pin_type pin_blocking_duration
  pin_allowed_attempts freshchat_restore_id avatar confirm_contract
  kyc {
    status address passport_issue_date passport_issue_place document_type document_number idcard_issue_date
    idcard_issue_place idcard_type cmnd first_name manual_review last_name full_name idcard_back_page
    idcard_front_page
  }
  user_credits { id reward_balance expired_at } documents { url created_at } contract_signed_at
  verified_phone verified_email referral_code referred_code referral_url custom_referral_code
  bank_info { bank_name bank_city bank_branch account_number account_owner bank_support verified }
  created_at discourse { is_sign_up sign_up_at } completed_challenge pin_unblock_at pin_enable_manual_unblock
`;

const CLIENT = `access_token ip_address refresh_token user { ${USER} }`;

/** As installed apps send them: a change of the schema must not refuse one. */
const documents = {
  me: `{ me { ${USER} invested_status { certificate_of_deposit savings term_savings real_estate mutual_fund group_savings } } }`,
  system_maintenance: `query system_maintenance { system_maintenance { docs {
    type maintenanceMode status from { hours minutes days } to { hours minutes days } } } }`,
  get_cities: '{ get_cities { name code slug type name_with_type } }',
  upload_url: `query ($filename: String, $content_type: String) {
    upload_url(input: { filename: $filename, content_type: $content_type }) { upload_signed_url resource_url } }`,
  refresh_token: `mutation refreshToken(
      $access_token: String, $refresh_token: String, $client_id: ID, $fcm_token: String, $app_instance_id: String
    ) { refresh_token(input: {
      access_token: $access_token, refresh_token: $refresh_token, client_id: $client_id, fcm_token: $fcm_token,
      app_instance_id: $app_instance_id
    }) { access_token refresh_token user { id } } }`,
  signin_v2: `mutation signin_v2($email: String, $password: String, $app_instance_id: String, $fcm_token: String) {
    signin_v2(input: { email: $email, password: $password, app_instance_id: $app_instance_id, fcm_token: $fcm_token }) { ${CLIENT} } }`,
  social_sign_in_v3: `mutation (
      $type: String!, $code: String!, $platform: String, $source: String, $fcm_token: String, $app_instance_id: String
    ) { social_sign_in_v3(input: {
      type: $type, code: $code, platform: $platform, source: $source, fcm_token: $fcm_token, app_instance_id: $app_instance_id
    }) { client { ${CLIENT} } } }`,
  signup_v3: `mutation (
      $email: String!, $phone: String!, $pin_code: String!, $platform: String, $source: String, $device: String,
      $device_id: String, $app_instance_id: String, $fcm_token: String, $not_allow_signup: Boolean,
      $first_name: String, $last_name: String
    ) { signup_v3(input: {
      email: $email, phone: $phone, pin_code: $pin_code, platform: $platform, source: $source, device: $device,
      device_id: $device_id, app_instance_id: $app_instance_id, fcm_token: $fcm_token,
      not_allow_signup: $not_allow_signup, first_name: $first_name, last_name: $last_name
    }) { api_client { ${CLIENT} } flow } }`,
  re_login: `mutation ($input: ReLoginInput) { re_login(input: $input) { api_client { ${CLIENT} } flow } }`,
  signout: 'mutation{signout(input:{})}',
  check_otp: `query ($email: String, $phone: String, $otp_code: String) {
    check_otp(input: { email: $email, phone: $phone, otp_code: $otp_code }) }`,
  verify_phone: `mutation ($phone: String!, $token: String!) {
    verify_phone(input: { phone: $phone, token: $token }) { status } }`,
  verify_email: 'mutation ($input: VerifyEmailInput) { verify_email(input: $input) { status } }',
  reset_pw_by_phone: `mutation ($phone: String, $pin_code: String, $new_password: String, $confirm_password: String) {
    reset_pw_by_phone(input: {
      phone: $phone, pin_code: $pin_code, new_password: $new_password, confirm_password: $confirm_password }) { id } }`,
  reset_pw_by_email: `mutation ($email: String!, $pin_code: String!, $new_password: String!, $confirm_password: String!) {
    reset_pw_by_email(input: {
      email: $email, pin_code: $pin_code, new_password: $new_password, confirm_password: $confirm_password }) { id } }`,
  create_pin_code: 'mutation($pin_code:String){create_pin_code(input:{pin_code:$pin_code})}',
  validate_pin_code:
    'mutation validate_pin_code($pin_code:String){validate_pin_code(input:{pin_code:$pin_code}){valid remain_attempts unblock_at pin_blocking_duration}}',
  update_pin_code:
    'mutation($current_pin_code:String$new_pin_code:String){update_pin_code(input:{current_pin_code:$current_pin_code new_pin_code:$new_pin_code})}',
  reset_pin_code: 'mutation($input:ResetPINInput){reset_pin_code(input:$input)}',
  complete_challenge:
    'mutation completeChallenge($completed:Boolean!){complete_challenge(completed:$completed){status error_message}}',
  update_online_status:
    'mutation updateOnlineStatus($status:UserOnlineStatusEnum!){update_online_status(status:$status){status message}}',
};

const schema = createSchema({ typeDefs: readTypeDefs('app') });

test.each(Object.entries(documents))('the main API takes %s', (_, document) => {
  expect(validate(schema, parse(document))).toEqual([]);
});

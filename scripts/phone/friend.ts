/** Who stands in the phone's contacts. */
export const FRIEND = {
  name: 'Huda',
  phoneNumbers: [{ number: '+971 50 123 4567' }],
  emails: [{ email: 'huda@mail.example' }],
}

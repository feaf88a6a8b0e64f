import { Endpoints } from '../../src/core/network/endpoints'
import type { FeedbackSetting } from '../../src/core/state/commonState'
import { answers } from '../answering'
import type { Customer } from '../bank/model'

/** Values that the app stores for a customer under its own keys. */

const setting = ({ settings }: Customer, settingKey: string) => ({
  settingKey,
  settingValues: settings[settingKey] ?? '',
})

answers.on(
  'GET',
  Endpoints.GET_FEEDBACK_SETTING('key'),
  ['key'],
  ({ customer, params }): FeedbackSetting => setting(customer, params.key),
)

/** The currencies whose exchange rates the customer watches. */
answers.on('GET', Endpoints.GET_USER_SETTING, [], ({ customer }): FeedbackSetting => setting(customer, 'FX_RATE'))

answers.on('POST', Endpoints.UPDATE_USER_SETTING, [], ({ customer, body }): FeedbackSetting => {
  body.only('settingKey', 'settingValues?', 'delete?')
  const key = body.text('settingKey')
  customer.settings[key] = body.text('settingValues', '')
  return setting(customer, key)
})

import { Endpoints } from '../../src/core/network/endpoints'
import type { FeedbackSetting } from '../../src/core/state/commonState'
import { answers } from '../answering'
import type { Customer } from '../bank/model'

/** What the app stores for a customer under keys of its own. */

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

/** The currencies whose rates the customer follows. */
answers.on('GET', Endpoints.GET_USER_SETTING, [], ({ customer }): FeedbackSetting => setting(customer, 'FX_RATE'))

answers.on('POST', Endpoints.UPDATE_USER_SETTING, [], ({ customer, body }): FeedbackSetting => {
  body.only('settingKey', 'settingValues?', 'delete?')
  const key = body.text('settingKey')
  customer.settings[key] = body.text('settingValues', '')
  return setting(customer, key)
})

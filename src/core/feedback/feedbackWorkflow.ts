import { call, put, takeLatest } from 'redux-saga/effects'
import { Endpoints } from '@/core/network/endpoints'
import { makeNetworkCall, type NetworkResponse } from '@/core/network/makeNetworkCall'
import { get } from '@/core/network/requests'
import {
  clearFeedbackSettings,
  type FeedbackSetting,
  feedbackSettingsSuccess,
  getFeedbackSettings,
  updateFeedbackSettings,
} from '@/core/state/commonState'
import { feedbackDisplayTransform, isFeedbackCounted } from './feedbackDisplayTransform'

type SettingAnswer = NetworkResponse<{ data?: Partial<FeedbackSetting> }>

/** Counts the operation, and asks for feedback when it is due. It runs in the background, so a failure isn't shown. */
function* workerFeedbackSettings({ payload }: ReturnType<typeof getFeedbackSettings>) {
  const { settingKey, feedbackId } = payload
  try {
    if (!isFeedbackCounted(settingKey)) {
      yield put(clearFeedbackSettings())
      return
    }
    const { data: body }: SettingAnswer = yield call(makeNetworkCall, get(Endpoints.GET_FEEDBACK_SETTING(settingKey)))
    const { display, data } = feedbackDisplayTransform(body.data ?? {}, settingKey)
    yield put(updateFeedbackSettings.request(data))
    yield put(display ? feedbackSettingsSuccess({ isFeedbackVisible: true, feedbackId }) : clearFeedbackSettings())
  } catch {
    yield put(clearFeedbackSettings())
  }
}

export function* watchFeedbackSettings() {
  yield takeLatest(getFeedbackSettings, workerFeedbackSettings)
}

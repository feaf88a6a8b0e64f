import { all, call, put, takeEvery, takeLatest } from 'redux-saga/effects'
import { Endpoints } from '@/core/network/endpoints'
import { makeNetworkCall, type NetworkResponse } from '@/core/network/makeNetworkCall'
import { get, post } from '@/core/network/requests'
import {
  clearFeedbackSettings,
  clearUpdateFeedbackSettings,
  type FeedbackSetting,
  feedbackSettingsSuccess,
  getFeedbackSettings,
  updateFeedbackSettings,
  updateFeedbackSettingsSuccess,
} from '@/core/state/commonState'
import { feedbackDisplayTransform, isFeedbackCounted } from './feedbackDisplayTransform'

type SettingAnswer = NetworkResponse<{ data?: Partial<FeedbackSetting> }>

/** Counts the operation and asks the customer when it is time. The operation itself is over: failures end it quietly. */
function* workerFeedbackSettings({ payload }: ReturnType<typeof getFeedbackSettings>) {
  const { settingKey, feedbackId } = payload
  try {
    if (!isFeedbackCounted(settingKey)) {
      yield put(clearFeedbackSettings())
      return
    }
    const { data: body }: SettingAnswer = yield call(makeNetworkCall, get(Endpoints.GET_FEEDBACK_SETTING(settingKey)))
    const { display, data } = feedbackDisplayTransform(body.data ?? {}, settingKey)
    yield put(updateFeedbackSettings(data))
    yield put(display ? feedbackSettingsSuccess({ isFeedbackVisible: true, feedbackId }) : clearFeedbackSettings())
  } catch {
    yield put(clearFeedbackSettings())
  }
}

function* workerUpdateFeedbackSettings({ payload: data }: ReturnType<typeof updateFeedbackSettings>) {
  try {
    const { data: body }: NetworkResponse = yield call(makeNetworkCall, post(Endpoints.UPDATE_USER_SETTING, data))
    yield put(updateFeedbackSettingsSuccess(body))
  } catch {
    yield put(clearUpdateFeedbackSettings())
  }
}

export function* watchFeedbackSettings() {
  yield all([
    takeLatest(getFeedbackSettings, workerFeedbackSettings),
    takeEvery(updateFeedbackSettings, workerUpdateFeedbackSettings),
  ])
}

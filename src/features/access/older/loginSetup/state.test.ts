import { authPhone, authUserSelect, initData, loginSetupReducer, signInSuccess, userReducer } from './state'

test('a new check keeps the other check’s result and drops the selected customer', () => {
  const checked = loginSetupReducer(undefined, authPhone.success({ status: 'ACTIVE' }))
  const selected = loginSetupReducer(checked, authUserSelect({ name: 'Sara' }))
  expect(selected.auth).toMatchObject({ phone: { response: { status: 'ACTIVE' } }, userData: { name: 'Sara' } })
  expect(loginSetupReducer(selected, authPhone.request({ number: '501000000' }))).toEqual({
    auth: { phone: { ...initData, loading: true }, user: initData },
  })
})

test('a failure is seen by the app as well as by the screen', () => {
  const error = { errorCode: 'CS-1', errorType: 'API_ERROR' }
  expect(authPhone.failure(error).payload).toBe(error)
  expect(loginSetupReducer(undefined, authPhone.failure(error)).auth.phone.error).toBe(error)
})

test('the older sign-in keeps an empty record when nothing is allowed', () => {
  expect(userReducer(undefined, signInSuccess({}))).toEqual({ isLoading: false, entitlement: {} })
  expect(userReducer(undefined, { type: 'SIGN_IN_REQUEST' }).isLoading).toBe(false)
})

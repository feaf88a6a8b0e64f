import axios, { type AxiosError, type AxiosInstance, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios'
import { buildConfig } from '@/core/config/buildConfig'
import { isWebPage } from '@/core/files/fileTypes'
import { formDataOf, isMultipart } from '@/core/files/multipart'
import { createNewHttpTracing, type HttpMetric } from '@/core/platform/httpMetric'
import { sessionExpired } from '@/core/state/globalActions'
import { dispatch, readState } from '@/core/state/store'
import { noteBankTime } from '@/core/utils/dates'
import { never } from '@/core/utils/never'
import { ClientType } from './clientType'
import { Endpoints } from './endpoints'
import { type ApiError, ERROR_TYPES } from './errors'
import type { NetworkRequest } from './makeNetworkCall'
import { followSession, isLoggedIn, setCasaToken, setEfrToken, setLoansToken, setToken } from './tokens'
import { withFieldTypes } from './withFieldTypes'
import { withoutNulls } from './withoutNulls'

/** Settings that differ between the back ends. */
type ClientSettings = {
  baseURL: string
  timeout: number
  /** Reports the duration of each request. */
  measured: boolean
  capture: (response: AxiosResponse) => void
  /** Whether a body with HTTP status 200 is an error. */
  isErrorBody: (body: Body) => boolean
  /** Fields added to the error for an HTTP status without a meaning of its own. */
  otherStatus: object
  /** Overrides `baseURL` per request. */
  addressNow?: () => string | undefined
}

type Body = Record<string, unknown>
type Request = InternalAxiosRequestConfig & {
  metadata?: { httpMetric: HttpMetric }
} & Pick<NetworkRequest, 'outlivesSession' | 'isOrder' | 'keepsNulls' | 'hasEnded'>

// The session uses headers only. Phones would store cookies and send them with the next customer's sign-in.
axios.defaults.withCredentials = false

const isUnwanted = (request?: Request) => request?.hasEnded?.() && !request.outlivesSession

const namesError = (body: Body) =>
  ['errorId', 'errorMessage', 'errorCode', 'message'].some((field) => body[field] !== undefined)

const networkError: ApiError = { errorType: ERROR_TYPES.GLOBAL_NETWORK_ERROR }

/** The fields of a body. A download gets even an error as bytes. */
function fieldsOf(response: AxiosResponse | undefined): Body {
  const data: unknown = response?.data
  if (!(data instanceof ArrayBuffer)) return typeof data === 'object' && !Array.isArray(data) ? { ...data } : {}
  if (!String(response?.headers['content-type']).includes('json')) return {}
  try {
    return { ...JSON.parse(new TextDecoder().decode(data)) }
  } catch {
    return {}
  }
}

let words: Set<string> | undefined

/** The path with every segment masked that isn't in `Endpoints`: it may be an account number or a name. */
function reportedPath(url: string) {
  const paths = () => Object.values(Endpoints).map((path) => (typeof path === 'function' ? path('', '') : path))
  words ??= new Set(paths().flatMap((path) => path.split(/[/?]/)))
  const [path = ''] = url.split('?')
  return path
    .split('/')
    .map((part) => (words?.has(part) ? part : '*'))
    .join('/')
}

async function startMetric(request: Request) {
  const { method = 'get', headers } = request
  const url = reportedPath(request.url ?? '')
  const httpMetric = createNewHttpTracing(url, method.toUpperCase())
  httpMetric.putAttribute('x-correlation-id', String(headers.get('X-CORRELATION-ID') ?? ''))
  httpMetric.putAttribute('hashedCIF', readState().auth?.sessionInfo.selectedItem?.hashedCif ?? 'UNAUTHENTICATED')
  if (url) httpMetric.putAttribute('endpoint', url)
  request.metadata = { httpMetric }
  await httpMetric.start()
}

async function stopMetric(request: Request | undefined, response: AxiosResponse | undefined) {
  const metric = request?.metadata?.httpMetric
  if (!metric) return
  metric.setHttpResponseCode(response?.status ?? 0)
  metric.setResponseContentType(String(response?.headers?.['content-type'] ?? ''))
  await metric.stop()
}

function failureOf(response: AxiosResponse | undefined, otherStatus: object) {
  switch (response?.status || 0) {
    case 0:
      return networkError
    case 200:
      return { ...fieldsOf(response), errorType: ERROR_TYPES.API_ERROR }
    case 401:
      return { errorType: ERROR_TYPES.UNAUTHORIZED }
    case 400:
    case 500:
    case 502:
    case 503:
      return { ...fieldsOf(response), errorType: ERROR_TYPES.GLOBAL_SERVER_ERROR }
    default:
      return { ...fieldsOf(response), ...otherStatus }
  }
}

/** Marks an order as lost, unless the status proves that it wasn't carried out: any 4xx except 408, a time-out. */
function lostMark(request: Request | undefined, status = 0) {
  const isRefused = status >= 400 && status < 500 && status !== 408
  return request?.isOrder && !isRefused ? { errorCode: '', isLost: true } : {}
}

/** Signs the customer out after a 401 that no caller reports: its screen has unmounted, or it ran in the background. */
function endSession() {
  if (!isLoggedIn()) return
  const hasEnded = followSession()
  setTimeout(() => hasEnded() || dispatch(sessionExpired({ errorType: ERROR_TYPES.UNAUTHORIZED })))
}

/** Text instead of JSON: a broken response, or the sign-in page of a public network. */
const isUnreadable = ({ data, config }: AxiosResponse) =>
  data instanceof ArrayBuffer
    ? isWebPage(data)
    : typeof data === 'string' && data.trim() !== '' && (config.responseType ?? 'json') === 'json'

/** The interceptors of a client. Callers get a response with status 200, or an error. */
const interceptorsOf = ({ measured, capture, isErrorBody, otherStatus, addressNow }: ClientSettings) => ({
  async setRequestInterceptor(request: Request) {
    request.baseURL = addressNow?.() ?? request.baseURL
    if (isMultipart(request.data)) {
      request.data = await formDataOf(request.data)
      // The header needs the body's boundary, which only the platform knows.
      request.headers.delete('Content-Type')
    }
    if (measured) await startMetric(request)
    return request
  },
  setRequestInterceptorError: (error: unknown) => Promise.reject(error),
  async setResponseInterceptor(response: AxiosResponse) {
    const request: Request = response.config
    // Before nulls are removed: an error field counts even if it is null.
    const isFailure = isErrorBody(fieldsOf(response))
    // An empty body is an empty text. `null` becomes one, too, because undefined can't be destructured.
    if (!request.keepsNulls) response.data = withoutNulls(response.data) ?? ''
    // An error response carries the session's next token, too.
    if (!request.hasEnded?.()) capture(response)
    noteBankTime(response.headers.date)
    await stopMetric(request, response)
    if (isUnwanted(request)) return never
    // Errors are stored, so they must not contain the headers or the request with its tokens and input.
    if (response.status !== 200)
      return Promise.reject({ ...lostMark(request), status: response.status, data: response.data })
    if (isUnreadable(response)) return Promise.reject({ ...lostMark(request), ...networkError })
    return isFailure ? Promise.reject(failureOf(response, otherStatus)) : response
  },
  async setResponseInterceptorError(error?: Partial<AxiosError>) {
    const request: Request | undefined = error?.config
    await stopMetric(request, error?.response)
    if (isUnwanted(request)) return never
    // A sign-out that returns 401 must not end the session that has started since.
    if (request?.outlivesSession && error?.response?.status === 401) return Promise.reject({ errorCode: null })
    if (error?.response?.status === 401) endSession()
    return Promise.reject({
      ...lostMark(request, error?.response?.status),
      ...withoutNulls(failureOf(error?.response, otherStatus)),
    })
  },
})

/** Creates the client with its first request, to keep the app's start short. */
function httpClient(settings: ClientSettings) {
  let client: AxiosInstance | undefined
  return () => {
    if (client) return client
    client = axios.create({
      baseURL: settings.baseURL,
      timeout: settings.timeout,
      transformResponse: [axios.defaults.transformResponse ?? [], (body: unknown) => withFieldTypes(body)].flat(),
    })
    const around = interceptorsOf(settings)
    client.interceptors.request.use(around.setRequestInterceptor, around.setRequestInterceptorError)
    client.interceptors.response.use(around.setResponseInterceptor, around.setResponseInterceptorError)
    return client
  }
}

const main: ClientSettings = {
  baseURL: buildConfig.API_URL,
  timeout: 270_000,
  measured: true,
  capture: setToken,
  isErrorBody: namesError,
  otherStatus: networkError,
}
const onboardingTimeout = Number.parseInt(buildConfig.CASA_API_TIMEOUT, 10)

const mainHttpClient = httpClient(main)
const efrHttpClient = httpClient({
  ...main,
  baseURL: buildConfig.EFR_API_URL,
  timeout: onboardingTimeout,
  capture: setEfrToken,
})
/** Loan requests go to the gateway, or to the onboarding service for applicants who are not signed in. */
const loansHttpClient = httpClient({
  ...main,
  capture: setLoansToken,
  addressNow: () => (isLoggedIn() ? undefined : `${buildConfig.CASA_API_URL}/api/loans-facade`),
})
const casaHttpClient = httpClient({
  baseURL: buildConfig.CASA_API_URL,
  timeout: onboardingTimeout,
  measured: false,
  capture: setCasaToken,
  isErrorBody: ({ hasError, status }) => Boolean(hasError) || status === 'error',
  // Without an `errorType` the error is left to the calling screen.
  otherStatus: { defaultError: networkError },
})

const clients = {
  [ClientType.VOL]: mainHttpClient,
  [ClientType.CASA]: casaHttpClient,
  [ClientType.EFR]: efrHttpClient,
  [ClientType.LOANS]: loansHttpClient,
}

export const getHttpClient = (clientType: ClientType): AxiosInstance => clients[clientType]()

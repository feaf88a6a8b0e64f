import axios, { type InternalAxiosRequestConfig } from 'axios'
import { buildConfig } from '@/core/config/buildConfig'
import { CMSApi } from './cmsApi'

let sent: InternalAxiosRequestConfig
const respondWith = (data: unknown) => {
  axios.defaults.adapter = async (config) => {
    sent = config
    return { status: 200, statusText: '', headers: {}, data, config }
  }
}

test('a search returns the items, an item query the item, and an empty result is no error', async () => {
  respondWith({ data: { search: { results: { items: [1, 2] } }, item: { id: 'a' } } })
  expect(await CMSApi.get('{ search }')).toEqual([1, 2])
  expect(sent).toMatchObject({
    url: buildConfig.CMS_API,
    method: 'get',
    params: { query: '{ search }' },
    timeout: 10_000,
  })
  expect(await CMSApi.search({ query: '{ search }' })).toEqual([1, 2])
  expect(sent).toMatchObject({ method: 'post', data: '{"query":"{ search }"}' })
  expect(await CMSApi.getById('{ item }')).toEqual({ id: 'a' })

  respondWith({ data: {} })
  expect(await CMSApi.get('')).toEqual([])
  expect(await CMSApi.getById('')).toBeNull()
})

test('a response with errors is rejected', async () => {
  respondWith({ errors: [], data: { item: { id: 'a' } } })
  await expect(CMSApi.getById('')).rejects.toThrow('Failed')
})

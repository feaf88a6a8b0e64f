import { CMSApi } from '@/core/network/cms/cmsApi'
import { getTncContent, getTncData, getTncVersion } from './tncContent'

jest.mock('@/core/network/cms/cmsApi', () => ({ CMSApi: { get: jest.fn() } }))

const terms = (value: string, version?: number) => ({ item: { version, content: { value } } })
const failed = 'failed'

test.each([
  ['one item', [terms('Text', 3)], [{ content: 'Text', version: '3' }, 'Text', '3']],
  ['two items', [terms('Text', 3), terms('Other', 4)], [{ content: 'Text', version: '3' }, failed, failed]],
  ['an item without a text', [terms('', 3)], [failed, failed, '3']],
  ['an item without a version', [terms('Text')], [{ content: 'Text', version: '' }, 'Text', failed]],
  ['nothing', [], [failed, failed, failed]],
])('the three reads return for %s', async (_, items, expected) => {
  jest.mocked(CMSApi.get).mockResolvedValue(items)
  const reads = [getTncData, getTncContent, getTncVersion].map((read) => read('m2m', 'en').catch(() => failed))
  expect(await Promise.all(reads)).toEqual(expected)
})

import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { GqlQuery, gql, useCmsQuery, withGraphQLClient } from './graphQLFacade'

const query = gql`query ($id: String) { item(path: $id) { title } }`

const Page = withGraphQLClient(({ id }: { id: string }) => {
  const { data } = useCmsQuery<{ title: string }>(query, { variables: { id } }, GqlQuery.GetById)
  return <Text>{`${id}: ${data?.title ?? '…'}`}</Text>
})

test('a screen never shows the content of its previous query, and shows cached content immediately', async () => {
  const fetch = jest.fn(async (_url: string, { body }: { body: string }) => {
    const item = { title: `About the ${JSON.parse(body).variables.id}`, __typename: 'Item' }
    return new Response(JSON.stringify({ data: { item } }), { headers: { 'Content-Type': 'application/json' } })
  })
  globalThis.fetch = fetch as never
  render(<Page id="card" />)
  expect(await screen.findByText('card: About the card')).toBeTruthy()
  screen.rerender(<Page id="offer" />)
  expect(screen.getByText('offer: …')).toBeTruthy()
  expect(await screen.findByText('offer: About the offer')).toBeTruthy()
  render(<Page id="card" />)
  expect(screen.getByText('card: About the card')).toBeTruthy()
  expect(fetch).toHaveBeenCalledTimes(2)
})

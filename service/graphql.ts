import {
  buildSchema,
  type DocumentNode,
  execute,
  GraphQLError,
  type GraphQLFieldResolver,
  type GraphQLObjectType,
  parse,
  specifiedRules,
  validate,
} from 'graphql'

import { mapOf, optional, raw, record, type RecordOf, text } from '../src/models/record'
import type { Caller, Domain } from './domain'
import { badInput, Refusal } from './refusal'

/** The body of a request. */
export const Operation = record({
  query: text,
  variables: optional(mapOf(raw<unknown>())),
  operationName: optional(text),
})
type Operation = RecordOf<typeof Operation>

const keptDocuments = 200
/** In words and signs. Whatever is nested deeper than that would overflow the stack. */
const longestDocument = 2000

/** Answers the operations of all domains over one schema. */
export function createGraphQL(domains: readonly Domain[]) {
  const schema = buildSchema(
    ['type Query', 'type Mutation', ...domains.map((domain) => domain.schema ?? '')].join('\n'),
  )
  for (const { resolvers = {} } of domains)
    for (const [type, fields] of Object.entries(resolvers))
      for (const [field, resolve] of Object.entries(fields))
        (schema.getType(type) as GraphQLObjectType).getFields()[field]!.resolve =
          resolve as unknown as GraphQLFieldResolver<unknown, Caller>
  const documents = new Map<string, DocumentNode>()

  /** A document is read and checked once: a client sends the same ones over and over. */
  function documentOf(text: string): DocumentNode | readonly GraphQLError[] {
    const known = documents.get(text)
    if (known) return known
    let document
    try {
      document = parse(text, { maxLexicalTokens: longestDocument })
    } catch (error) {
      throw badInput((error as GraphQLError).message)
    }
    const errors = validate(schema, document, specifiedRules)
    if (errors.length > 0) return errors
    if (documents.size >= keptDocuments) documents.clear()
    documents.set(text, document)
    return document
  }

  return async function answer(operation: Operation, caller: Caller): Promise<object> {
    const { query, variables, operationName } = operation
    const document = documentOf(query)
    if (!('kind' in document)) return { errors: document.map((error) => toJson(error)) }
    // An error of the caller has no cause; what a resolver threw is a refusal or a fault of the service.
    const { data, errors } = await execute({
      schema,
      document,
      contextValue: caller,
      variableValues: variables,
      operationName,
    })
    for (const { originalError } of errors ?? [])
      if (originalError && !(originalError instanceof Refusal)) throw originalError
    return errors ? { data, errors: errors.map((error) => toJson(error)) } : { data }
  }
}

function toJson(error: GraphQLError) {
  const { originalError } = error
  const code = originalError instanceof Refusal ? originalError.code : 'BAD_USER_INPUT'
  return { ...error.toJSON(), extensions: { code } }
}

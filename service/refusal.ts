import type { ContentfulStatusCode } from 'hono/utils/http-status'

/**
 * Throw it wherever a request can't be served: REST answers with the status and a body of `error`
 * and `message`, GraphQL with an error of that code.
 */
export class Refusal extends Error {
  readonly status: ContentfulStatusCode
  readonly code: string

  constructor(status: ContentfulStatusCode, code: string, message: string) {
    super(message)
    this.name = 'Refusal'
    this.status = status
    this.code = code
  }
}

export const badInput = (message: string) => new Refusal(400, 'BAD_USER_INPUT', message)
export const notFound = (what: string) => new Refusal(404, 'NOT_FOUND', `No such ${what}.`)

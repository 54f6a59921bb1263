/** An answer that lacks what the caller needs. */
export class NoDataException extends Error {
  override readonly name = 'NoDataException'

  constructor() {
    super('No data exists in response.')
  }
}

export class MaintenanceException extends Error {
  override readonly name = 'MaintenanceException'
}

export class ForceUpdateException extends Error {
  override readonly name = 'ForceUpdateException'
}

/** The back end refused a request. */
export class ApiException extends Error {
  override readonly name = 'ApiException'
  readonly statusCode: number

  constructor(statusCode: number, message: string) {
    super(`API Error: ${statusCode} ${message}`.trimEnd())
    this.statusCode = statusCode
  }

  override toString(): string {
    return `${this.name}: ${this.message} (Status code: ${this.statusCode})`
  }
}

/** The errors that a GraphQL answer carries. */
export class GraphQLException extends Error {
  override readonly name = 'GraphQLException'
}

/**
 * Passes on a value that an answer must hold; fails the call with a NoDataException when it is
 * absent or an empty text.
 */
export function present<T>(value: T): NonNullable<T> {
  if (value == null || value === '') throw new NoDataException()
  return value
}

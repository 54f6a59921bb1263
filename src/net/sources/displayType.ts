import { ResponseDisplayTypeIDResponse } from '../../models/api/home'
import { dataSource } from '../dataSource'
import { rest } from '../rest'

export const DisplayTypeRemoteDataSource = dataSource('DisplayTypeRemoteDataSource', {
  /** Names the sections that the viewer has on a screen beside its own; undefined for none. */
  getUserDisplayTypeId: rest({
    method: 'GET',
    path: '/v1/users/display-type-id/{screenName}',
    answer: ResponseDisplayTypeIDResponse,
    result: ({ displayTypeID }) => displayTypeID,
  }),
})

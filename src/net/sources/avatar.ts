import { ResponseAvatarsResponseBody } from '../../models/api/users'
import { dataSource } from '../dataSource'
import { present } from '../exceptions'
import { rest } from '../rest'

export const AvatarRemoteDataSource = dataSource('AvatarRemoteDataSource', {
  /** The pictures among which a viewer chooses. The first is that of a new viewer. */
  getAvatars: rest({
    method: 'GET',
    path: '/v1/avatars',
    answer: ResponseAvatarsResponseBody,
    result: ({ avatars = [] }) =>
      avatars.map(({ id, imageUrl }) => ({ id: present(id), imageUrl: present(imageUrl) })),
  }),
})

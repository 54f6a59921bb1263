import { AppBar } from '../ui/screen/AppBar'
import { ButtonPieces } from './pieces/ButtonPieces'
import { ControlPieces } from './pieces/ControlPieces'
import { DisplayPieces } from './pieces/DisplayPieces'
import { ListPieces } from './pieces/ListPieces'
import { NoticePieces } from './pieces/NoticePieces'
import { PicturePieces } from './pieces/PicturePieces'

/** Every piece of the design system in its states, for people who build screens. */
export function PiecesPage() {
  return (
    <>
      <AppBar title="Buttons Preview" />
      <ButtonPieces />
      <NoticePieces />
      <ControlPieces />
      <DisplayPieces />
      <PicturePieces />
      <ListPieces />
    </>
  )
}

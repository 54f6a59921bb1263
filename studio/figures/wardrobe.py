"""Puts an actor on the stage, dressed."""
import body
import cast
import materials
import stage


def cloth(red, green, blue, sheen=0.4, roughness=0.75):
    return materials.plain('cloth', (red, green, blue), roughness, sheen=sheen)


WHITE, CREAM = (0.78, 0.77, 0.75), (0.72, 0.66, 0.55)


def suit(colour=(0.02, 0.025, 0.04), tie=(0.12, 0.01, 0.02), shirt=WHITE):
    return lambda build: body.suit(
        build, cloth(*colour), cloth(*shirt), tie and cloth(*tie, roughness=0.45)
    )


def kimono(colour, lining=WHITE, obi=None):
    return lambda build: body.kimono(build, cloth(*colour), cloth(*lining), obi and cloth(*obi))


def dress(colour, depth=-27.0, straps=True):
    return lambda build: body.dress(build, cloth(*colour), depth, straps)


def sweater(colour, neck=-13.5):
    return lambda build: body.sweater(build, cloth(*colour, sheen=0.8), neck)


def sailor(colour=WHITE, collar=(0.02, 0.03, 0.1), scarf=(0.45, 0.02, 0.03)):
    return lambda build: body.sailor(build, cloth(*colour), cloth(*collar), cloth(*scarf))


def actor(key, wear, place=(0, 0, 0), turn=0, gaze=None, pose=(0, 0, 0), extra=None, **changes):
    """`gaze` is a point on the stage; by default the actor looks where the camera stands."""
    from mathutils import Matrix, Vector
    from math import radians

    look_at = Vector(gaze or (0, -130, 0)) - Vector(place)
    look_at = Matrix.Rotation(-radians(turn), 3, 'Z') @ look_at
    traits = cast.actors[key]
    skin = (traits['look'] | changes.get('look', {}))['skin']
    with stage.placed(place, turn):
        points = cast.play(key, gaze=tuple(look_at), pose=pose, **changes)
        build = changes.get('build', traits['build'])
        with stage.placed((0, 0, body.SHOULDERS)):
            body.shell(build, materials.plain_skin(skin))
            if wear:
                wear(build)
        if extra:
            extra(points, build)
    return points

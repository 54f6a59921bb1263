import bpy

import materials
import props
import stage
from body import WOMAN
from cast import LONG, STRAIGHT_FRINGE, TIED
from stage import camera, light
from studio import below, frame, plate
from wardrobe import WHITE, actor, cloth, dress, kimono, sailor, suit


def staircase():
    wood = materials.plain('wood', (0.13, 0.075, 0.045), 0.45, bump=0.25, bump_scale=0.4)
    wall = materials.plain('wall', (0.22, 0.24, 0.21), 0.9, bump=0.2, bump_scale=0.2)
    for k in range(13):
        props.box((0, 60 + k * 26, k * 19 - 9), (90, 30, 19), wood, 0.8)
    props.box((-50, 250, 150), (8, 900, 700), wall)
    props.box((50, 250, 150), (8, 900, 700), wall)
    props.box((0, 470, 250), (100, 8, 500), materials.plain('dark', (0.01, 0.01, 0.01), 1))
    bpy.context.scene.render.film_transparent = False
    camera((0, -60, 96), (0, 200, 186), 40)
    light((0, 190, 330), 130000, 14, (0.75, 1, 0.85), target=(0, 225, 190))
    light((0, -120, 180), 120000, 60, (0.35, 0.5, 0.6), target=(0, 150, 50))


@plate
def empty_stairs():
    staircase()


@plate
def stairs():
    staircase()
    with stage.placed((0, 240, 196), 0, 1.0):
        actor(
            'hibari',
            dress((0.75, 0.74, 0.7), -20),
            (0, 0, 0),
            0,
            pose=(12, 0, 0),
            style=LONG | dict(fringe=2.0, fringe_width=0.9, hem=-34),
        )


@plate
def nameless():
    actor(
        'ito',
        sailor((0.02, 0.025, 0.05), (0.02, 0.025, 0.05), (0.3, 0.01, 0.02)),
        (0, 0, 0),
        0,
        pose=(5, 0, 0),
        style=STRAIGHT_FRINGE | dict(hem=-30, fringe=4.6),
    )
    frame(112, -5)
    below((0.8, 1, 0.9), 0.9)
    light((-60, -60, 30), 16000, 20, (0.6, 0.8, 0.8))


@plate
def doll():
    actor(
        'sayo',
        kimono((0.42, 0.012, 0.02), (0.8, 0.76, 0.66)),
        (0, 0, 0),
        -6,
        pose=(2, 9, 0),
        style=STRAIGHT_FRINGE | dict(hem=-15, fringe=4.8, ragged=0.1, clump=0.1, stray=0.0),
        look=dict(skin=(0.97, 0.93, 0.88), blush=0.25, lips=(0.6, 0.02, 0.04), lipstick=1.0),
        form=dict(eyes=1.42, openness=1.2, mouth=0.72, nose=0.66, jaw=0.9, chin=-2.0, tilt=0.1),
        iris=(0.02, 0.02, 0.025),
    )
    frame(104, -3)
    light((-65, -40, 25), 70000, 12, (1, 0.9, 0.75))
    light((50, 40, 20), 60000, 14, (0.8, 0.2, 0.15))


@plate
def lift_attendant():
    actor(
        'nagi',
        suit((0.35, 0.01, 0.025), None, WHITE),
        (0, 0, 0),
        0,
        pose=(0, 0, 0),
        build=WOMAN,
        style=TIED,
        form=dict(smile=0.6),
        look=dict(lips=(0.65, 0.02, 0.04), lipstick=0.95),
    )
    props.dome(
        (0, 3.6, 9.2),
        (8.9, 10.2, 6.4),
        cloth(0.35, 0.01, 0.025),
        lambda x, y, z: z < -0.02,
        0.4,
        'hat',
    )
    frame(125, -5)
    light((0, -40, 80), 90000, 20, (1, 0.85, 0.6))
    light((-50, 50, 20), 60000, 16, (0.5, 0.9, 0.8))
    light((0, -100, 0), 5000, 40, gleam=False)

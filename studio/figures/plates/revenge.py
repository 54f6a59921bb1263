import materials
import props
from body import WOMAN
from stage import light
from studio import frame, plate, soft, split
from wardrobe import WHITE, actor, cloth, dress, kimono, suit


@plate
def hooded_bride():
    silk = cloth(0.82, 0.8, 0.77, 0.6, 0.5)
    actor(
        'chikage',
        kimono(WHITE),
        (0, 0, 0),
        6,
        pose=(9, 0, 0),
        form=dict(eyes=1.26, tilt=0.5),
        look=dict(lips=(0.6, 0.01, 0.03), lipstick=1.0),
    )
    props.dome(
        (0, 5, 3),
        (14.5, 16, 15.5),
        silk,
        lambda x, y, z: (z < -0.62) | ((y < -0.3) & (z < 0.36 - x * x * 0.5)),
        0.6,
        'hood',
    )
    frame(118, -5)
    split((1, 0.93, 0.88), (1, 0.1, 0.06))


@plate
def heiress():
    pearl = materials.plain('pearl', (0.85, 0.8, 0.74), 0.18)
    necklace = lambda points, build: props.pearls(build, pearl)
    actor(
        'maria',
        dress((0.02, 0.02, 0.025), -28, False),
        (0, 0, 0),
        -8,
        pose=(-3, -5, 0),
        extra=necklace,
        look=dict(lips=(0.68, 0.03, 0.06), lipstick=0.95, eyeshadow=0.5),
        form=dict(smile=0.1, tilt=0.4),
    )
    frame(120, -8)
    soft((1, 0.86, 0.68), (1, 0.72, 0.42))


@plate
def divorcee():
    actor(
        'yukino',
        suit((0.7, 0.68, 0.66), None, (0.02, 0.02, 0.025)),
        (-3, 0, 0),
        20,
        pose=(-4, 6, 0),
        look=dict(lips=(0.7, 0.02, 0.05), lipstick=0.95),
        form=dict(smile=0.45, tilt=0.35),
        build=WOMAN,
    )
    frame(140, -9)
    split((1, 0.92, 0.84), (1, 0.2, 0.3), 1.1)


@plate
def husband():
    actor(
        'shun',
        suit((0.03, 0.035, 0.06), (0.05, 0.08, 0.2)),
        (0, 0, 0),
        -30,
        gaze=(60, -80, -20),
        pose=(8, 0, 0),
        form=dict(frown=0.9),
    )
    frame(140, -8)
    split((0.7, 0.8, 1), (0.6, 0.7, 1), 0.7)


@plate
def ember_intern():
    actor(
        'riku',
        suit((0.05, 0.05, 0.055), (0.02, 0.02, 0.02)),
        (0, 0, 0),
        10,
        pose=(6, 0, 0),
        form=dict(frown=0.7),
    )
    frame(108, -4)
    light((-70, -10, -20), 110000, 16, (1, 0.38, 0.08))
    light((55, 40, 20), 80000, 16, (1, 0.5, 0.15))
    light((20, -100, 20), 3000, 40, (0.5, 0.6, 1), gleam=False)

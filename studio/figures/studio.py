"""The register of plates, and the lights that they share."""
import bpy

from stage import camera, light

plates = {}


def plate(function):
    plates[function.__name__] = function
    return function


def frame(distance=130, height=-7, lens=85, blur=None, side=0):
    camera((side, -distance, height + 3), (0, 0, height), lens, blur)
    # The spark in the eyes: it mirrors, and lights nothing.
    spark = light((side - 30, -distance * 0.85, height + 50), 22000, 17, target=(0, 0, height))
    spark.visible_diffuse = False


def fine(samples):
    """For what stays speckled otherwise, such as a face in the shade; takes as much longer."""
    cycles = bpy.context.scene.cycles
    cycles.samples = samples
    cycles.adaptive_threshold = 0.008


def soft(warm=(1, 0.93, 0.86), cool=(0.7, 0.82, 1), strength=1.0):
    light((-50, -60, 40), 75000 * strength, 24, warm)
    light((60, 45, 30), 90000 * strength, 22, cool)
    light((35, -90, 0), 16000 * strength, 60, gleam=False)


def split(colour=(1, 0.95, 0.9), rim=(1, 0.12, 0.08), strength=1.0):
    light((-75, -22, 14), 95000 * strength, 14, colour)
    light((60, 40, 16), 110000 * strength, 14, rim)
    light((0, -100, 10), 1800 * strength, 40, gleam=False)


def flat(strength=1.0):
    light((-45, -80, 40), 70000 * strength, 40)
    light((55, -70, 20), 45000 * strength, 50, gleam=False)
    light((50, 50, 30), 50000 * strength, 25)


def back(colour=(1, 0.8, 0.55), strength=1.0, front=(0.8, 0.85, 1)):
    light((-50, 55, 35), 130000 * strength, 18, colour)
    light((55, 50, 25), 130000 * strength, 18, colour)
    light((-20, -100, 20), 22000 * strength, 50, front)


def below(colour=(0.7, 1, 0.8), strength=1.0):
    light((0, -45, -55), 42000 * strength, 12, colour, target=(0, 0, 0))
    light((-60, 40, 40), 60000 * strength, 16, (0.4, 0.6, 0.7))

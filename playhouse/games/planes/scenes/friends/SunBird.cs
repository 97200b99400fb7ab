/*
 * Puts together a bird, its flight and two sources of feathers. The figure first gets eyes that
 * follow each for itself, then Companion.Make joins it with FlyingPhoenix and the machine to a
 * place. The feathers come last, as they need both: a patch that belongs to the place, and a trail
 * that belongs to the bird.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A bird of warm light. Some of its feathers dance in the sky, and it comes to whoever flies through them.</summary>
internal static class SunBird
{
    private static readonly AnimatorMachine _machine = Companion.Upright("Orientation", turn: "Turn");

    /// <summary>
    /// The second tail feather has the swing of the first times -0.8, so it goes the other way and
    /// less far: -8 becomes 6.4.
    /// </summary>
    private static readonly Flyer _bird = new("sun-bird", "sun-bird-song", Scale: 0.85f)
    {
        Flight = new Clip("flies", 3.6f,
            Turn("wing-near", ToAndFro(3.6f, 5, 34, -30)),
            Turn("wing-far", ToAndFro(3.6f, 5, 30, -24)),
            Turn("tail-1", ToAndFro(3.6f, 3, -8, 8)),
            Turn("tail-2", Times(ToAndFro(3.6f, 3, -8, 8), -0.8f)),
            Turn("tail-3", ToAndFro(3.6f, 2, 8, -8)),
            Turn("head", ToAndFro(3.6f, 2, -4, 4)),
            Turn("crest", ToAndFro(3.6f, 5, -6, 6)),
            Lift(Middle, ToAndFro(3.6f, 5, 0.12f, -0.1f)),
            Scale("eye", Blinks.At(1.5f)))
        { Loops = true, StaggersStart = true },
        Greets = new Clip("greets", 1.6f,
            Turn("crest", (0, 0), (0.15f, 24), (0.4f, -10), (0.7f, 18), (1.2f, 0)),
            Turn("head", (0, 0), (0.2f, 16), (0.6f, -8), (1, 10), (1.5f, 0)),
            Scale(Middle, (0, 1), (0.15f, 1.15f), (0.5f, 1))),
    };

    public static Encounter Friend => new("meet-phoenix", Make);

    private static SceneObject Make()
    {
        var bird = _bird.MakeFigure();
        bird.Add(new StalkingEye { eyes = Onlookers.EyesOf(bird, reach: 0.04f), eyeSpeed = 6, _onUpdate = true });
        var place = Companion.Make(
            new FlyingPhoenix
            {
                _initDelay = 0,
                _spawnOutside = true,
                _spawnDistance = 13,
                _minSpawnAngle = 0.4f,
                _maxSpawnAngle = 1.2f,
            },
            _machine, bird, "sun-bird-wings", volume: 0.3f);
        // The bird is found by the name of its drawing, so both have to change together. As its
        // child the emitter flies along, while InWorld leaves the feathers behind.
        place.Child("sun-bird")!.Add("Feathers", Feathers(rate: 5, life: 1.4f, inWorld: true));
        place.Add("Feathers", Feathers(rate: 9, life: 3, inWorld: false));
        return place;
    }

    /// <summary>
    /// A life of 3 gives feathers that last 2.1 to 3 seconds. The patch is prewarmed for that whole
    /// life and so is full at once; the trail starts empty.
    /// </summary>
    private static ParticleEmitter Feathers(float rate, float life, bool inWorld) => new()
    {
        Sprites = [Content.Art("sun-feather")],
        Order = inWorld ? -1 : SkyThing.Behind,
        InWorld = inWorld,
        Rate = rate,
        PrewarmTime = inWorld ? 0 : life,
        Shape = new RoundShape { Size = inWorld ? (1, 1) : (3.4f, 3.4f) },
        Speed = (0.1f, 0.4f),
        Life = (life * 0.7f, life),
        Size = (0.5f, 1),
        Turn = (0, 360),
        Spin = (-90, 90),
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.2f, 1), (0.7f, 1), (1, 0)] },
    };
}

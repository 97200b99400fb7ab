/*
 * Spawns flocks of five birds, swallows or parrots, near the camera while its height is in a set
 * range. The spawner holds two templates, and each call of one builds a whole new flock through
 * MakeFlock, which wires the birds to one BirdFlock on the parent. The two Flyer descriptions are
 * shared by all flocks and supply the drawing, sound and clips for each bird's picture. When a
 * flock reports that it has joined, a sound plays and the pilot is happy.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>Swallows and parrots that fly after a plane which has come to them.</summary>
internal static class Flocks
{
    private const int Birds = 5;
    private const float Radius = 3;

    /// <summary>
    /// The greeting's somersault reaches 360 degrees at 0.8 and holds there to the end at 1.1. A
    /// full turn looks the same as none, so the bird is upright again when the clip is over.
    /// </summary>
    private static readonly Flyer _swallow = new("bird-swallow", "swallows", Scale: 0.62f)
    {
        Flight = Flaps("swallow-flies", beats: 8, down: -62),
        Greets = new Clip("swallow-greets", 1.1f,
            Turn("wing", ToAndFro(1, 6, 10, -75)),
            Turn(Middle, (0, 0), (0.8f, 360), (1.1f, 360)),
            Lift(Middle, (0, 0), (0.4f, 0.5f), (0.9f, 0))),
    };

    private static readonly Flyer _parrot = new("bird-parrot", "parrots", Scale: 0.66f)
    {
        Flight = Flaps("parrot-flies", beats: 6, down: -55),
        Greets = new Clip("parrot-greets", 1.3f,
            Turn("wing", ToAndFro(1.2f, 6, 10, -70)),
            Turn("tail", ToAndFro(1.2f, 3, -20, 20)),
            Turn(Middle, ToAndFro(1.2f, 2, -22, 22)),
            Scale("eye", Blinks.At(0.2f, 0.6f))),
    };

    public static void AddTo(SceneObject root, SceneObject camera)
    {
        var sky = root.Add("Flocks");
        sky.Add(new FollowingObjectsSpawner
        {
            _camera = camera,
            _spawnContainer = sky,
            _awayDistance = 48,
            spawnInterval = 14,
            cameraYMin = -5,
            cameraYMax = 34,
            _templates =
            [
                new Template("Swallows", static () => MakeFlock(_swallow)),
                new Template("Parrots", static () => MakeFlock(_parrot)),
            ],
        });
    }

    /// <summary>
    /// Each read builds two new flocks, so keep the result if the same objects are needed twice.
    /// </summary>
    public static IEnumerable<SceneObject> All => [MakeFlock(_swallow), MakeFlock(_parrot)];

    private static SceneObject MakeFlock(Flyer kind)
    {
        var flock = new BirdFlock { _flockRadius = Radius };
        var thing = new SceneObject("Flock", flock, new CircleCollider { IsTrigger = true }) { Layer = Layers.SkyLife };
        // The array must exist before the loop, which writes each bird straight into its slot. The
        // integer division Birds / 2 gives 2, so the heights are -1.8, -0.9, 0, 0.9 and 1.8,
        // centred on the flock. With an even number of birds the column would sit off centre.
        flock.birdAIs = new Bird[Birds];
        for (var i = 0; i < Birds; i++)
            flock.birdAIs[i] = AddBird(thing, kind, (0, (i - Birds / 2) * 0.9f));
        flock._joined.Add(static () =>
        {
            Content.Sound("flock-joins").PlayOnce();
            PlayingHeroAnimation.InvokeHeroAnimationReaction(HeroAnimationType.Happy);
        });
        return thing;
    }

    private static Bird AddBird(SceneObject flock, Flyer kind, Vector2 at)
    {
        var flying = new FlyingEntity { _angularVelocityFactor = 5, _accelerationFactor = 2 };
        var bird = new Bird { _flyingEntity = flying, _flyVelocity = 2.5f };
        // Bird and LevelFlight must be given the same FlyingEntity. The figure hangs below the
        // flying object as a child, so its clips move the drawing without touching the bird's own
        // position.
        flock.Add("Bird", at: at, flying, bird).Add("Picture", new LevelFlight { _flying = flying }, kind.MakeFigure());
        return bird;
    }

    /// <summary>
    /// Wing, tail and lift take the same number of beats so that the body bobs in time with the
    /// flaps. Eight beats in a clip of 3 make 0.375 each for the swallow, six make 0.5 for the
    /// slower parrot.
    /// </summary>
    private static Clip Flaps(string name, int beats, float down) => new(name, 3,
        Turn("wing", ToAndFro(3, beats, 12, down)),
        Turn("tail", ToAndFro(3, beats, -6, 6)),
        Lift(Middle, ToAndFro(3, beats, -0.04f, 0.04f)),
        Scale("eye", Blinks.At(1.4f)))
    { Loops = true, StaggersStart = true };
}

/*
 * Builds a hot pepper that greets the plane and gives off sparks when touched. Two separate events
 * drive it: the meeting place sets off the greeting when the plane comes, and the pepper's own
 * `OnPlaneDetected` plays the sound and the sparks. `_pepper` holds the clips for flying, greeting
 * and burning, and `Make` joins figure, reactions and emitter under one place.
 */
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A pepper so hot that it flies by its own heat. The pilot can't leave it alone.</summary>
internal static class HotPepper
{
    /// <summary>From its middle up to its stalk.</summary>
    private const float Stalk = 1.3f;

    private static readonly Color _red = Color.Parse("#f2645a");
    private static readonly Color _sun = Color.Parse("#ffd34e");

    /// <summary>
    /// In "Hit" the body makes one full turn by 0.7 seconds and stays at -360, which looks the same
    /// as 0, so it needn't unwind. The way back goes to "flies", the name of the `Flight` clip;
    /// rename both together.
    /// </summary>
    private static readonly Flyer _pepper = new("hot-pepper", "pepper-hot")
    {
        Flight = new Clip("flies", 3,
            Turn(Whole, ToAndFro(3, 2, -7, 7)), Lift(Middle, ToAndFro(3, 2, -0.12f, 0.12f)),
            Scale("glow", ToAndFro(3, 12, (1, 0.8f), (0.92f, 1.2f))), Turn("stalk", ToAndFro(3, 3, -5, 5)))
        { Loops = true, StaggersStart = true },
        Greets = new Clip("greets", 1.6f,
            Lift("glasses", (0, 0), (0.15f, 0.5f), (0.45f, 0.5f), (0.6f, -0.24f), (1.3f, -0.24f), (1.5f, 0)),
            Scale("eye-*", Gameplay.Blinks.At(0.7f, 1)), SkyClipBuilder.Cheers(1.5f)),
        Ways =
        [
            new("Hit", new Clip("burns", 1.5f,
                Scale("glow", (0, 1), (0.1f, 1.5f, 2.4f), (0.25f, 1.3f, 1.9f), (0.4f, 1.5f, 2.5f), (0.8f, 1.3f, 1.8f), (1.4f, 1)),
                Lift(Middle, (0, 0), (0.3f, 0.8f), (0.8f, 0.6f), (1.4f, 0)),
                Turn(Middle, (0, 0), (0.7f, -360), (1.4f, -360)), SkyClipBuilder.Squeezes("stalk")))
            {
                Transitions = [new("flies")],
            },
        ],
    };

    public static Encounter Friend => new("meet-pepper", Make);

    private static SceneObject Make()
    {
        var pepper = _pepper.MakeFigure();
        pepper.WatchPilot(reach: 0.04f);
        pepper.Steers();
        pepper.Add(new PepperReaction
        {
            _eatParticleColor = new Gradient((0, _red), (0.6f, _sun), (1, Color.White)),
            delayTouching = 0.4f,
        });
        // Made before the handler that captures it, and added to the place rather than to the
        // pepper, so the sparks don't bob and tilt with the figure.
        var sparks = Sparks();
        var taste = pepper.Add(new OnPlaneDetected());
        taste._onPlaneEnter.Add(() =>
        {
            Content.Sound("planes/pepper-hot").PlayOnce();
            sparks.Play();
        });
        // The figure is raised by `Stalk`, which brings its middle to the origin of the place,
        // where the sparks start too.
        var place = MeetingPlace.Make("Pepper's place", () => pepper.Get<Animator>()!.Set(Flyer.Greeting), HeroAnimationType.Laugh);
        place.Add(pepper, at: (0, Stalk));
        place.Add("Sparks", sparks);
        return place;
    }

    /// <summary>
    /// Stays silent until `Play` is called, then throws 24 stars at once and stops, ready for the
    /// next touch.
    /// </summary>
    private static ParticleEmitter Sparks() => new()
    {
        Sprites = [Content.Art("little-star")],
        PlayOnEnable = false,
        Loops = false,
        Order = SkyThing.Before,
        Shape = new RoundShape { Size = (1.2f, 1.8f) },
        Burst = 24,
        Duration = 0.1f,
        Life = (0.6f, 1.2f),
        Speed = (3, 7),
        Force = (0, 3),
        Size = (0.7f, 1.6f),
        Spin = (-200, 200),
        StartColor = (_red, _sun),
        SizeOverLife = Curve.Line((0, 1), (1, 0)),
    };
}

/*
 * Builds a meerkat on a flying carpet that escorts the plane and plays a tune. The static clips
 * describe its two moods, floating and playing, and `_carpet` binds them to the drawing under the
 * names that the animator knows. `Make` then sets the figure into a root object, which carries the
 * trigger area, the escort's route, the music and the pilot's reactions. The figure moves within
 * itself by its clips, while the root is what flies round the plane.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A meerkat on a carpet, who comes along for a while and plays the flute.</summary>
internal static class FlyingCarpet
{
    private const string Plays = "Plays";
    private const string Rests = "Idle";

    /// <summary>Once round the plane: under its nose, below it, behind it, and back up.</summary>
    private static readonly (float At, Vector2 Place)[] _loop =
        [(0.8f, (3, -2.4f)), (1.7f, (0, -3.4f)), (4.2f, (-3.2f, -1)), (5.1f, (-2.4f, 2)), (6.2f, (3.4f, 1.8f))];

    /// <summary>
    /// Must stand above `_carpet`, as must `_plays`: static fields are set in the order of the
    /// text, and `_carpet` would otherwise take a null clip. Each movement spans the full 4
    /// seconds, so that the loop closes without a jump.
    /// </summary>
    private static readonly Clip _floats = new("floats", 4,
    [
        .. Waves(4, 3, 9),
        Turn("tail", ToAndFro(4, 4, -8, 10)),
        Turn("head", ToAndFro(4, 2, -5, 5)),
        Lift(Middle, ToAndFro(4, 2, -0.14f, 0.14f)),
        Scale("eye", Blinks.At(1.4f, 3.3f)),
    ])
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// The eyes are all but shut from 0.3 to 1.7 seconds, then open for the rest of the 4-second
    /// loop.
    /// </summary>
    private static readonly Clip _plays = new("plays", 4,
    [
        .. Waves(4, 5, 13),
        Turn("tail", ToAndFro(4, 8, -14, 16)),
        Turn("head", ToAndFro(4, 4, 10, -8)),
        Turn("arm", ToAndFro(4, 16, -3, 4)),
        Turn("meerkat", ToAndFro(4, 4, -5, 5)),
        Lift(Middle, ToAndFro(4, 4, -0.16f, 0.16f)),
        Scale("eye", (0, 1, 1), (0.3f, 1, 0.15f), (1.7f, 1, 0.15f), (2, 1, 1)),
    ])
    { Loops = true };

    private static readonly Flyer _carpet = new("flying-carpet", "meerkat-hey", Scale: 0.8f)
    {
        Flight = _floats,
        Greets = new Clip("greets", 1.4f,
            Lift("meerkat", (0, 0), (0.2f, 0.6f), (0.42f, 0), (0.6f, 0.25f), (0.8f, 0)),
            Turn(Middle, (0, 0), (0.3f, -12), (0.7f, 8), (1.2f, 0))),
        Ways = [new(Plays, _plays), new(Rests, _floats)],
    };

    public static Encounter Friend => new("meet-carpet", Make);

    /// <summary>
    /// The last stop of `_loop`, (3.4, 1.8) at 6.2 seconds, is also the escort's `_place`, so the
    /// round ends where it began. Change both together.
    /// </summary>
    private static SceneObject Make()
    {
        var carpet = _carpet.MakeFigure();
        carpet.WatchPilot(reach: 0.04f);
        carpet.Add(new PlaneGreeter());
        // One and the same `PilotSway` is told of the plane's coming and going and is also put
        // into the object; a second instance would not get these calls.
        var sway = new PilotSway();
        return new("Carpet",
            new SortingGroup { Order = SkyThing.Behind }, new CircleCollider { Radius = 4.5f, IsTrigger = true },
            new PlaneEscort { _place = (3.4f, 1.8f), _ways = _loop, _approach = 2.8f, _seconds = 9, _turns = true },
            new ExternalMusic { _clips = [Content.Sound("carpet-tune")] },
            new OnPlaneDetected { _onPlaneEnter = new SceneEvent(sway.Begin), _onPlaneExit = new SceneEvent(sway.End) }, sway,
            new Alladin { _triggerAnimationName = Plays, _heroAnimationReaction = new HeroAnimationToObject(HeroAnimationType.Happy) },
            carpet)
        { Layer = Layers.SkyLife };
    }

    /// <summary>Waves that run from one end of the carpet to the other.</summary>
    private static ClipItem[] Waves(float seconds, int rounds, float degrees) =>
    [
        Turn("carpet-1", ToAndFro(seconds, rounds, -degrees, degrees)),
        Turn("carpet-3", ToAndFro(seconds, rounds, degrees, -degrees)),
        Turn("carpet-2", ToAndFro(seconds, rounds, -degrees / 4, degrees / 4)),
    ];
}

/*
 * Builds a cat that flies beside the plane, fades away down to its smile and reappears on the
 * pilot's other side. The trick takes two parts that must keep time: the `_vanishes` clip changes
 * the drawing, and the `PlaneEscort` in `Make` moves the whole cat, both by the constant `Hop`.
 * Afterwards `_isBack` goes on with the lying pose, mirrored.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A cat that lies on nothing. All but its smile vanishes, and is back on the other side, pleased with its joke.</summary>
internal static class MoonCat
{
    private const string Vanishes = "Vanishes";

    /// <summary>
    /// The order is that of vanishing. The tail (0) fades from 0.7 to 1.2 seconds and is whole
    /// again at 4.1; the head (4) fades from 1.5 to 2 and is back from 3 to 3.5. So the smile is
    /// alone from 2 to 3, and `Hop` has to fall within that time. At 4.1, with the tail complete,
    /// the clip calls `React`.
    /// </summary>
    private static readonly string[] _fading = ["tail", "body", "paw-left", "paw-right", "head"];

    /// <summary>
    /// Shared by the first pose and `_isBack`, and placed above both, since static fields are set
    /// from top to bottom.
    /// </summary>
    private static readonly ClipItem[] _lying =
    [
        Turn("tail", ToAndFro(5, 3, -10, 14)),
        Turn("head", ToAndFro(5, 2, -4, 4)),
        Turn("cap", ToAndFro(5, 3, -4, 4)),
        Turn("paw-right", ToAndFro(5, 2, -5, 5)),
        Lift(Middle, ToAndFro(5, 2, -0.12f, 0.12f)),
        Scale("eye-*", Blinks.At(1.2f, 3.7f)),
    ];

    /// <summary>Seconds until the smile, alone by then, hops over the pilot to his other side.</summary>
    private const float Hop = 2.3f;

    /// <summary>The tail first, until the smile is alone. On the other side of the pilot the cat comes back around it.</summary>
    private static readonly Clip _vanishes = new("vanishes", 5.2f,
    [
        Call(0.7f, static () => Content.Sound("planes/moon-cat-vanishes").PlayOnce()),
        .. _fading.Select(static (part, i) => Fade(part,
            (0, 1), (0.7f + i * 0.2f, 1), (1.2f + i * 0.2f, 0), (3.6f - i * 0.15f, 0), (4.1f - i * 0.15f, 1))),
        Scale("smile", (0, 1), (2, 1), (2.3f, 1.8f), (2.8f, 1.8f), (3.25f, 1)),
        Turn("smile", (0, 0), (2.1f, 0), (2.4f, 16), (2.8f, -12), (3.2f, 8), (3.6f, 0)),
        Lift("smile", (Hop, 0), (Hop + 0.2f, 0.7f), (Hop + 0.5f, 0)),
        Scale(Middle, (0, 1), (Hop, 1), (Hop + 0.2f, -1, 1)),
        Call<TouchReaction>(4.1f, static cat => cat.React()),
    ]);

    /// <summary>
    /// Holds the mirrored scale that `_vanishes` ends with; without it, the cat would no longer
    /// face the way it turned during the hop.
    /// </summary>
    private static readonly Clip _isBack = new("is-back", 5, [.. _lying, Scale(Middle, (0, -1, 1))]) { Loops = true };

    /// <summary>
    /// The greeting keeps the fading parts at full strength throughout, so that none stays half
    /// faded while it plays.
    /// </summary>
    private static readonly Flyer _cat = new("moon-cat", "moon-cat-purr", Scale: 0.85f)
    {
        Flight = new Clip("lies", 5, _lying) { Loops = true, StaggersStart = true },
        Greets = new Clip("greets", 1.4f,
        [
            .. _fading.Select(static part => Fade(part, (0, 1), (1.2f, 1))),
            Turn("cap", (0, 0), (0.2f, 18), (0.5f, -12), (0.9f, 0)),
            Scale("smile", (0, 1), (0.15f, 1.25f), (0.6f, 1.1f), (1.2f, 1)),
            Turn(Middle, (0, 0), (0.25f, -10), (0.6f, 8), (1.1f, 0)),
        ]),
        Ways = [new(Vanishes, _vanishes) { Transitions = [new("IsBack") { Blend = 0 }] }, new("IsBack", _isBack)],
    };

    public static Encounter Friend => new("meet-grin", Make);

    /// <summary>
    /// The pilot's laugh waits 4 seconds, until the cat is almost whole again. The escort's two
    /// places, -3 and 3.2, lie on either side of him at the same height.
    /// </summary>
    private static SceneObject Make()
    {
        var cat = _cat.MakeFigure();
        cat.WatchPilot();
        return new("Moon cat",
            new SortingGroup { Order = SkyThing.Behind }, new CircleCollider { Radius = 4.5f, IsTrigger = true },
            new PlaneEscort { _place = (-3, 1.9f), _ways = [(Hop, (3.2f, 1.9f))], _seconds = 9, _turns = true },
            new ExternalMusic { _clips = [Content.Sound("moon-cat-tune")] },
            new CheshireCatMusic(),
            new PlayingHeroAndObjectAnimationByTrigger
            {
                _triggerAnimationName = Vanishes,
                _heroAnimationReaction = new HeroAnimationToObject(HeroAnimationType.Laugh, Delay: 4),
            },
            cat)
        { Layer = Layers.SkyLife };
    }
}

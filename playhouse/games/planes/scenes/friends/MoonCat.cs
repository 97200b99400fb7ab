using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A cat that lies on nothing. It comes along, vanishes, and leaves its grin.</summary>
internal static class MoonCat
{
    private const string Vanishes = "Vanishes";

    private static readonly string[] _fading = ["tail", "body", "paw-left", "paw-right", "head"];

    private static readonly Clip _lies = new("lies", 5,
        Turn("tail", ToAndFro(5, 3, -10, 14)),
        Turn("head", ToAndFro(5, 2, -4, 4)),
        Turn("cap", ToAndFro(5, 3, -4, 4)),
        Turn("paw-right", ToAndFro(5, 2, -5, 5)),
        Lift(Middle, ToAndFro(5, 2, -0.12f, 0.12f)),
        Scale("eye-*", Blinks.At(1.2f, 3.7f)))
    { Loops = true, Spreads = true };

    /// <summary>The tail first. Then the grin looks about for the rest of the cat.</summary>
    private static readonly Clip _vanishes = new("vanishes", 4,
    [
        Call(0.9f, static () => Content.Sound("planes/moon-cat-vanishes").PlayOnce()),
        .. _fading.Select(static (part, i) => Fade(part, (0, 1), (1 + i * 0.3f, 1), (1.7f + i * 0.3f, 0))),
        Scale("grin", (0, 1), (2.6f, 1), (2.9f, 1.3f), (3.2f, 1.1f), (4, 1.15f)),
        Turn("grin", (0, 0), (2.8f, 0), (3.2f, 14), (3.6f, -12), (4, 0)),
    ]);

    private static readonly Clip _grins = new("grins", 3,
    [
        .. _fading.Select(static part => Fade(part, (0, 0))),
        Scale("grin", ToAndFro(3, 3, 1.15f, 1.3f)),
        Turn("grin", ToAndFro(3, 2, -10, 10)),
        Lift(Middle, ToAndFro(3, 2, -0.15f, 0.15f)),
    ])
    { Loops = true };

    private static readonly Flyer _cat = new("moon-cat", "moon-cat-purr", Scale: 0.85f)
    {
        Flight = _lies,
        Greets = new Clip("greets", 1.4f,
        [
            .. _fading.Select(static part => Fade(part, (0, 1), (1.2f, 1))),
            Turn("cap", (0, 0), (0.2f, 18), (0.5f, -12), (0.9f, 0)),
            Scale("grin", (0, 1), (0.15f, 1.25f), (0.6f, 1.1f), (1.2f, 1)),
            Turn(Middle, (0, 0), (0.25f, -10), (0.6f, 8), (1.1f, 0)),
        ]),
        Ways = [new(Vanishes, _vanishes) { Transitions = [new("Grins")] }, new("Grins", _grins)],
    };

    public static Encounter Friend => new("meet-grin", Make);

    private static SceneObject Make()
    {
        var cat = _cat.MakeFigure();
        cat.Stares();
        return new("Moon cat",
            new SortingGroup { Order = SkyThing.Behind }, new CircleCollider { Radius = 4.5f, IsTrigger = true },
            new FliesAlong { _place = (-3, 1.9f), _seconds = 9 },
            new ExternalMusic { _clips = [Content.Sound("moon-cat-tune")] },
            new CheshireCatMusic(),
            new PlayingHeroAndObjectAnimationByTrigger
            {
                _triggerAnimationName = Vanishes,
                _heroAnimationReaction = new HeroAnimationToObject(HeroAnimationType.Laugh, Delay: 2.6f),
            },
            cat)
        { Layer = Layers.SkyLife };
    }
}

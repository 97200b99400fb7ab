/*
 * Builds the meeting with the hamster: an isle with the cook on the left, a hot dog on the right
 * and a jet of ketchup between them. The place calls Squirt on the Ketchup component, whose
 * _squirted event plays the sound, starts the hot dog's clip and throws a blot with a strand
 * behind it. These parts don't wait for one another, but keep together by the shared times
 * Squirts, Flies and Lands. A change of the jet's flight therefore has to go through those
 * constants.
 */
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A hamster cook whose ketchup flies in a high bow, onto a hot dog, and the pilot's cap gets some too.</summary>
internal static class KetchupHamster
{
    /// <summary>
    /// The height of the isle's ground within the place. The hamster stands on it, and the hot dog
    /// a little higher.
    /// </summary>
    private const float Ground = -3;

    /// <summary>The place of the raised bottle's mouth.</summary>
    private static readonly Vector2 _mouth = (0, -1.6f);

    private static readonly Color _red = Color.Parse("#e8473f");

    // Seconds until the ketchup comes out, in which it flies, and until it lands.
    private const float Squirts = 0.22f;
    /// <summary>
    /// Also the life of a drop, so that the jet's drops vanish just when they reach the hot dog.
    /// </summary>
    private const float Flies = 1.6f;
    /// <summary>
    /// 0.22 + 1.6 = 1.82 seconds after the squirt begins, when the ketchup starts to show on the
    /// hot dog.
    /// </summary>
    private const float Lands = Squirts + Flies;

    /// <summary>
    /// In "squirts" the bottle is up by 0.1 s, before the ketchup comes at 0.22, and stays up until
    /// 0.9.
    /// </summary>
    private static readonly Flyer _hamster = new("ketchup-hamster", "ketchup-giggle")
    {
        Flight = new Clip("flies", 4,
            Turn("head", ToAndFro(4, 2, -4, 5)), Turn("arm*", ToAndFro(4, 2, -2, 3)), Stretch(Whole, ToAndFro(4, 2, 1, 1.025f)),
            Scale("eye", Gameplay.Blinks.At(1.2f, 3.3f)))
        { Loops = true, StaggersStart = true },
        Greets = new Clip("greets", 1, Lift("hat", (0, 0), (0.2f, 0.6f), (0.5f, -0.04f), (0.7f, 0)), SkyClipBuilder.Cheers(0.9f)),
        Ways =
        [
            new("Ketchup", new Clip("squirts", 1.4f,
                Stretch(Whole, (0, 1), (0.12f, 0.86f), (0.3f, 1.1f), (0.5f, 0.95f), (1.2f, 1)),
                Turn("bottle", (0, 0), (0.1f, 34), (0.9f, 34), (1.2f, 0)), Turn("arm*", (0, 0), (0.1f, 22), (0.9f, 22), (1.2f, 0)),
                Scale("bottle", (0, 1), (0.12f, 1.1f, 0.6f), (0.3f, 1.04f, 0.8f), (0.42f, 1.1f, 0.6f), (0.9f, 1.04f, 0.7f), (1.2f, 1)),
                SkyClipBuilder.Cheers(1.3f)))
            {
                // Leads back to the flight clip, so the name here has to match that clip's.
                Transitions = [new("flies")],
            },
        ],
    };

    /// <summary>
    /// The ketchup on the hot dog has no width until Lands, then spreads to its full width within
    /// 0.7 s, from 1.82 to 2.52. StaysAtEnd keeps it there instead of falling back to "plain".
    /// </summary>
    private static readonly AnimatorMachine _hotDog = AnimatorMachine.Reactions(
        new("plain", new Clip("plain", 1, Scale("ketchup", (0, 0, 1)))),
        new MachineState("served", new Clip("served", 2.7f,
            Scale("ketchup", (0, 0, 1), (Lands, 0, 1), (Lands + 0.7f, 1, 1)),
            Stretch(Middle, (0, 1), (Lands, 1), (Lands + 0.1f, 0.85f), (Lands + 0.3f, 1.08f), (Lands + 0.6f, 0.95f), (Lands + 0.8f, 1)))
        { StaysAtEnd = true }));

    public static Encounter Friend => new("meet-ketchup", Make);

    private static SceneObject Make()
    {
        var hamster = _hamster.MakeFigure();
        hamster.WatchPilot(reach: 0.04f);
        hamster.Steers();
        var hotDog = Content.Figure("hot-dog");
        var served = hotDog.Add(new Animator(_hotDog));
        var jet = Jet();
        var ketchup = hamster.Add(new Ketchup { _hamster = hamster.Get<Animator>()!, _ketchup = jet, delayTouching = 1 });
        var helping = new KetchupBlot
        {
            _blot = new SceneObject("Blot", new SpriteRenderer { Sprite = Content.Art("ketchup-blot") }),
            _strand = new TrailRenderer { Color = _red, Width = 0.34f, Widths = Curve.Line((0, 1), (1, 0.2f)), Life = 0.3f },
        };
        helping._landed.Add(static () => PlayingHeroAnimation.InvokeHeroAnimationReaction(HeroAnimationType.Clash));
        // The hot dog's clip starts at once, as it has the wait until Lands within itself. The
        // blot has no such wait and gets the jet's delay instead.
        ketchup._squirted.Add(() =>
        {
            Content.Sound("planes/ketchup-squirt").PlayOnce();
            served.Set("served");
            helping.Throw(delay: Squirts);
        });
        var place = MeetingPlace.Make("Snack bar", ketchup.Squirt, HeroAnimationType.Laugh);
        place.Add(Isle.Make(), at: (0, Ground));
        place.Add(hotDog, at: (1.75f, Ground + 0.32f));
        place.Add(hamster, at: (-1.4f, Ground));
        // Leans to the right, toward the hot dog. At a speed of 10 and a pull of 13, a drop gets
        // about 1.7 to the side in 1.6 s and ends some 0.7 below the mouth.
        place.Add("Ketchup", at: _mouth, jet).Transform.Angle = -6;
        // Sorted at the root, so that the blot is drawn before the plane and not among the things
        // of this place.
        place.Add("Helping", at: _mouth,
            new SortingGroup { Order = SkyThing.Before, SortsAtRoot = true }, new Passenger(), helping, helping._strand, helping._blot);
        return place;
    }

    /// <summary>Steep, so that it rises above the plane before it falls.</summary>
    private static ParticleEmitter Jet() => new()
    {
        Sprites = [Content.Art("ketchup-drop")],
        PlayOnEnable = false,
        Loops = false,
        Order = SkyThing.Before,
        Shape = new ConeShape { Opening = 2 },
        Rate = 110,
        StartDelay = Squirts,
        Duration = 0.8f,
        MaxCount = 160,
        Life = Flies,
        Speed = (9.95f, 10.05f),
        Force = (0, -13),
        Size = (1, 1.25f),
    };
}

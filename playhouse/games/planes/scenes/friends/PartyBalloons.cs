/*
 * Builds a loose bunch of balloons that pop each for itself, with their own animator, shreds and
 * sound. Make puts one balloon at each entry of _places and passes the index as its kind; MakeOne
 * can also make a single balloon for others. BalloonAnimated holds the animator, and its _popped
 * event sets off shreds and sound.
 */
using static Playhouse.Games.Planes.SkyClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>Somebody has let go of all balloons of a party. They pop.</summary>
internal static class PartyBalloons
{
    /// <summary>The drawings, each with its color for the scraps.</summary>
    private static readonly (string Drawing, string Color)[] _kinds =
        [("party-balloon-a", "#f2645a"), ("party-balloon-b", "#ff9d4d"), ("party-balloon-c", "#5aa9ec"), ("party-balloon-d", "#ffb3c6")];

    /// <summary>Their places around the plane's way, so that it never flies through all of them.</summary>
    private static readonly Vector2[] _places =
    [
        (-3.4f, 0.2f), (-2.2f, 2), (-1.5f, -1.3f), (-0.4f, 0.9f), (0.5f, 2.9f), (0.9f, -0.9f), (1.9f, 1.2f), (2.9f, -1.9f), (3.4f, 0.4f),
        (3.2f, 2.5f),
    ];

    /// <summary>
    /// The trigger box of the whole party, 3 units to each side of the middle; the outermost
    /// balloons, at 3.4, have their middles outside it.
    /// </summary>
    private static readonly Vector2 _size = (6, 5);

    private static readonly string[] _pops = ["balloon-pop-a", "balloon-pop-b", "balloon-pop-c"];

    /// <summary>
    /// The balloon swells and is gone after 0.07 seconds, while its string tumbles down and fades
    /// by 0.9; StaysAtEnd keeps a popped one from coming back.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Trigger("_pop")],
        States =
        [
            new("Rest", Rest(4, Bobs(4, 0.16f), Sways(Middle, 4, 6), Sways("string", 2, 9))),
            new("Pops", new Clip("pops", 0.9f,
                Scale("balloon", (0, 1.15f), (0.05f, 1.35f), (0.07f, 0)),
                Move("string", (0, 0, 0), (0.15f, 0.1f, 0.3f), (0.9f, 0.3f, -3.5f)),
                Turn("string", (0, 0), (0.9f, 220)),
                Fade("string", (0, 1), (0.6f, 1), (0.9f, 0))) { StaysAtEnd = true }),
        ],
        FromAny = [new("Pops", "_pop")],
    };

    public static Encounter Friend => new("meet-balloons", Make) { Folder = PilotPresents.Folder };

    /// <param name="kind">Any number: there are four of them.</param>
    public static SceneObject MakeOne(int kind)
    {
        // Kinds wrap around, but must not be negative: 5 gives drawing 5 % 4 = 1 and, below, sound
        // 5 % 3 = 2. Pairs of drawing and sound repeat after twelve, so the ten balloons of a
        // party all differ.
        var (drawing, color) = _kinds[kind % _kinds.Length];
        var balloon = Content.Figure(drawing);
        balloon.Steers();
        balloon.Add(new SortingGroup { Order = SkyThing.Behind + 1 });
        balloon.Add(new CircleCollider { Radius = 0.75f, IsTrigger = true });
        var scraps = Scraps.Make("balloon-shred", Color.Parse(color));
        balloon.Add("Scraps", scraps);
        var pop = Content.Sound(_pops[kind % _pops.Length]);
        balloon.Add(new BalloonAnimated { _animator = balloon.Add(new Animator(_machine)) })._popped.Add(() =>
        {
            scraps.Play();
            pop.PlayOnce(pitch: Chance.Range(0.9f, 1.2f));
        });
        return balloon;
    }

    private static SceneObject Make()
    {
        var party = new SceneObject("Balloons", new HeroObjectAnimation(), new BoxCollider { Size = _size, IsTrigger = true })
        { Layer = Layers.SkyLife };
        for (var i = 0; i < _places.Length; i++)
            party.Add(MakeOne(i), at: _places[i]);
        return party;
    }
}

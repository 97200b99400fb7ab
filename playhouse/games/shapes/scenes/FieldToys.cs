/*
 * Gives a field its toys, which answer a touch with one clip and a sound and have a second clip as
 * their pastime. AddToys chooses the toys by the game's name, and AddToy builds each figure,
 * places it and hands it on to get its touch reaction. The clips are static and built once. They
 * address parts of the figures by name, so a part that is renamed in a drawing must be renamed
 * here too.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>Who lives on each field, behind the pieces and mostly at its edges.</summary>
internal static class FieldToys
{
    /// <summary>
    /// Static initializers run from top to bottom, so this and Blinks must stay above the clips
    /// that take them, which would otherwise be given null. The smile returns at 1.1, so a clip
    /// that uses this has to last longer; the shortest now lasts 1.4.
    /// </summary>
    private static ClipItem Laughs { get; } = Clip.Show("mouth", (0, "open"), (1.1f, "smile"));
    private static ClipItem Blinks { get; } = Clip.Show("eyes", (0, "open"), (0.5f, "closed"), (0.64f, "open"));

    /// <summary>
    /// The eyes open at 0.6, just as the stalks begin to grow back from 0.35. They overshoot to
    /// 1.12 before they settle at 1. Blinks is left out because this clip moves the eyes itself.
    /// </summary>
    private static readonly Clip _snailHides = new("hides", 1.5f,
        Clip.Stretch("stalk*", (0, 1), (0.15f, 0.35f), (0.6f, 0.35f), (0.85f, 1.12f), (1, 1)),
        Clip.Turn("shell", (0, 0), (0.15f, -5), (0.6f, 4), (1, 0)),
        Clip.Show("eyes", (0, "closed"), (0.6f, "open")), Laughs);

    private static readonly Clip _snailLooks = new("looks", 1.4f,
        Clip.Turn("stalk*", (0, 0), (0.4f, 9), (1, -7), (1.4f, 0)), Blinks);

    private static readonly Clip _paintPops = new("pops", 1.4f,
        Clip.Lift("lid", (0, 0), (0.2f, 0.5f), (0.45f, 0.1f), (0.6f, 0.2f), (0.8f, 0)),
        Clip.Turn("lid", (0, 0), (0.2f, 14), (0.5f, -8), (0.8f, 0)),
        Clip.Stretch("blob", (0, 1), (0.2f, 1.15f), (0.5f, 0.94f), (0.8f, 1)), Laughs);

    private static readonly Clip _paintPeeps = new("peeps", 1.3f, Clip.Turn("lid", (0, 0), (0.4f, 5), (1.3f, 0)), Blinks);

    /// <summary>
    /// The mouse jumps twice, to 0.4 and then to 0.2, and is down again at 0.95, before the trunk
    /// comes to rest at 1.1.
    /// </summary>
    private static readonly Clip _elephantGreets = new("greets", 1.6f,
        Clip.Turn("trunk", (0, 0), (0.25f, -38), (0.5f, -26), (0.75f, -38), (1.1f, 0)),
        Clip.Turn("ear", Clip.ToAndFro(1.2f, 3, from: 0, to: 14)),
        Clip.Lift("mouse", (0, 0), (0.3f, 0.4f), (0.55f, 0), (0.75f, 0.2f), (0.95f, 0)), Blinks);

    private static readonly Clip _elephantFans = new("fans", 1.6f,
        Clip.Turn("ear", Clip.ToAndFro(1.6f, 2, from: 0, to: 8)), Clip.Turn("tail", Clip.ToAndFro(1.6f, 2, from: -8, to: 8)), Blinks);

    /// <summary>
    /// The little eyes open at 0.5, after the top has risen at 0.3, and blink once before it starts
    /// to sink at 1.6.
    /// </summary>
    private static readonly Clip _bearOpens = new("opens", 2.2f,
        Clip.Lift("top", (0, 0), (0.3f, 0.95f), (1.6f, 0.95f), (1.9f, 0)),
        Clip.Turn("top", (0, 0), (0.3f, 8), (1.6f, 8), (1.9f, 0)),
        Clip.Show("little-eyes", (0, "closed"), (0.5f, "open"), (0.9f, "closed"), (1.04f, "open")));

    private static readonly Clip _bearRocks = new("rocks", 1.4f, Clip.Turn("top", Clip.ToAndFro(1.4f, 2, from: -3, to: 3)), Blinks);

    private static readonly Clip _birdFlaps = new("flaps", 1.6f,
        Clip.Scale("wing*", Clip.ToAndFro(1.4f, 5, from: (1, 1), to: (1, 0.3f))),
        Clip.Lift("bird", (0, 0), (0.5f, 0.35f), (1.1f, 0.2f), (1.6f, 0)),
        Clip.Show("eye", (0, "open"), (0.9f, "closed"), (1.04f, "open")));

    private static readonly Clip _birdGlides = new("glides", 2.4f,
        Clip.Lift("bird", (0, 0), (1.2f, 0.12f), (2.4f, 0)), Clip.Turn("tail", (0, 0), (1.2f, 6), (2.4f, 0)));

    /// <summary>
    /// The swings shrink from 12 over -10, 6 and -3 to 0, so the boat comes to rest with the clip's
    /// end.
    /// </summary>
    private static readonly Clip _boatRocks = new("rocks", 1.8f,
        Clip.Turn("boat", (0, 0), (0.25f, 12), (0.65f, -10), (1.05f, 6), (1.4f, -3), (1.8f, 0)),
        Clip.Turn("flag", Clip.ToAndFro(1.8f, 4, from: -8, to: 8)), Laughs);

    private static readonly Clip _boatSways = new("sways", 2.4f, Clip.Turn("boat", (0, 0), (0.6f, 3), (1.8f, -3), (2.4f, 0)), Blinks);

    /// <summary>
    /// -1080 is three whole turns, so the pinwheel ends at the angle at which it began.
    /// </summary>
    private static readonly Clip _pinwheelSpins = new("spins", 2.6f, Clip.Turn(Clip.Middle, (0, 0), (0.3f, -90), (2.6f, -1080)));
    private static readonly Clip _pinwheelTurns = new("turns", 5, Clip.Turn(Clip.Middle, (0, 0), (5, -270)));

    public static void AddToys(this SceneObject root, string game, Figure backdrop)
    {
        switch (game)
        {
            case "sizes":
                root.AddToy("elephant", (1, -4.9f), _elephantGreets, "horn", _elephantFans);
                root.AddToy("nested-bears", (-8.4f, -5.1f), _bearOpens, "pop", _bearRocks);
                break;
            case "names":
                // Its wave is one of the drawn ones.
                root.AddToy("paper-boat", (-0.4f, -4.22f), _boatRocks, "splash", _boatSways);
                root.AddToy("paper-bird", (-0.3f, 3.9f), _birdFlaps, "chirp", _birdGlides);
                backdrop.Part("pinwheel").WithTouchReaction(_pinwheelSpins, "wind", _pinwheelTurns);
                break;
            // Takes in whatever name has no case of its own, so a new game gets the snail and the
            // paint pot until it is given one.
            default:
                root.AddToy("felt-snail", (-0.3f, -4.9f), _snailHides, "boing", _snailLooks);
                root.AddToy("paint-pot", (-8.4f, -5.1f), _paintPops, "bubble", _paintPeeps);
                break;
        }
    }

    public static SceneObject AddToy(
        this SceneObject root, string name, Vector3 at, Clip answer, string sound, Clip pastime, float scale = 1)
    {
        var toy = root.Add(Content.Figure(name, scale: scale), at);
        // The group sorts the figure's parts as one, so that they don't mix with those of other
        // objects.
        toy.Add(new SortingGroup { Order = SortingOrders.Clouds });
        return toy.WithTouchReaction(answer, sound, pastime);
    }
}

using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>What the movements of all heroes share. Angles are degrees to the left, ways are shares of their height.</summary>
internal static class HeroClipBuilder
{
    /// <summary>A unit of a hero's drawing.</summary>
    public const float Unit = 1 / 6.38f;

    /// <summary>What the paws before its face are called: see <see cref="AddNearArms"/>.</summary>
    private const string Near = "near-";

    private static readonly string[] _arms = ["arm-left", "arm-right"];

    public static Clip Act(string name, float length, params ReadOnlySpan<ClipItem> lines) =>
        new(name, length, lines) { ForFigures = true };

    public static Clip Loop(string name, float length, params ReadOnlySpan<ClipItem> lines) =>
        new(name, length, lines) { ForFigures = true, Loops = true };

    /// <summary>Both arms alike: 0 hangs, 90 points outwards, and below 0 the paws meet before the belly.</summary>
    public static ClipItem[] Arms(params ReadOnlySpan<Key> keys) => [Turn("arm-left", Times(keys, -1)), Turn("arm-right", keys)];

    /// <summary>Turns both legs alike: above 0 they are spread.</summary>
    public static ClipItem[] Legs(params ReadOnlySpan<Key> keys) => [Turn("leg-left", Times(keys, -1)), Turn("leg-right", keys)];

    /// <summary>Lets arms that rise beside the large head grow, and start farther out.</summary>
    public static ClipItem[] Reach(float from, float to, params string[] arms) =>
    [
        .. (arms is [] ? _arms : arms).SelectMany(arm => (ClipItem[])
        [
            Scale(arm, (from, 1, 1), (from + 0.2f, 1.2f, 1.4f), (to - 0.2f, 1.2f, 1.4f), (to, 1, 1)),
            Move(arm, Times([(from, 0, 0), (from + 0.2f, 0.03f, -0.01f), (to - 0.2f, 0.03f, -0.01f), (to, 0, 0)],
                (arm == "arm-left" ? -1 : 1, 1))),
        ]),
    ];

    /// <summary>From one moment to another the arm lies before the head, so that its paw can reach the face.</summary>
    public static ClipItem[] NearArm(string arm, float from, float to, params ReadOnlySpan<Key> turns) =>
    [
        Turn(arm, turns), Turn(Near + arm, turns),
        Switch(arm, (from, false), (to, true)), Switch(Near + arm, (from, true), (to, false)),
    ];

    /// <summary>Both of them alike: see <see cref="Arms"/>.</summary>
    public static ClipItem[] NearArms(float from, float to, params ReadOnlySpan<Key> turns) =>
        [.. NearArm("arm-left", from, to, Times(turns, -1)), .. NearArm("arm-right", from, to, turns)];

    /// <summary>
    /// Lets a hero leap: it leaves the floor at one moment and touches it at another. Its body gives way before and after.
    /// </summary>
    public static ClipItem[] Leap(params ReadOnlySpan<(float From, float To, float Height)> leaps)
    {
        var begin = leaps[0].From;
        List<Key> ways = [(begin - 0.14f, 0)], shapes = [(begin - 0.14f, 1), (begin - 0.05f, 0.88f)];
        foreach (var (from, to, height) in leaps)
        {
            ways.AddRange([Key.Corner(from, 0), ((from + to) / 2, height), Key.Corner(to, 0)]);
            shapes.AddRange([(from + 0.04f, 1.08f), ((from + to) / 2, 1), (to - 0.03f, 1.06f), (to + 0.05f, 0.86f)]);
        }
        shapes.AddRange([(leaps[^1].To + 0.16f, 1.04f), (leaps[^1].To + 0.26f, 1)]);
        return [Lift(Whole, [.. ways]), Stretch(Whole, [.. shapes])];
    }

    /// <summary>Something that grows out of nothing, with a swing, and goes the same way.</summary>
    public static ClipItem[] Pop(string prop, float from, float to) =>
    [
        Switch(prop, (from, true), (to, false)),
        Scale(prop,
            (from, 0), (from + 0.16f, 1.2f), (from + 0.3f, 0.94f), (from + 0.42f, 1), (to - 0.25f, 1), (to - 0.15f, 1.12f), (to, 0)),
    ];

    /// <summary>Adds a hidden drawing that moves with a part of a hero.</summary>
    /// <param name="at">From where the part turns, in units of its drawing.</param>
    public static SceneObject Wear(Figure hero, string part, string name, string drawing, Vector3 at)
    {
        var worn = hero.Part(part).Add(name, at, ReactionProps.Picture(drawing));
        worn.Active = false;
        return worn;
    }

    /// <summary>Adds second arms over the head, hidden until a <see cref="NearArm"/> shows them.</summary>
    public static void AddNearArms(Figure hero)
    {
        foreach (var name in _arms)
        {
            var arm = hero.Part(name);
            var near = hero.SceneObject.Add(Near + name, at: arm.Transform.LocalPosition, OnTop(arm));
            foreach (var part in arm.Transform.Children)
                near.Add(part.SceneObject.Name, at: part.LocalPosition, OnTop(part.SceneObject));
            near.Active = false;
        }
    }

    private static SpriteRenderer OnTop(SceneObject part) => new() { Sprite = part.Get<SpriteRenderer>()?.Sprite, Order = 1 };
}

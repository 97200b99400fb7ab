/*
 * Builds two groups of five ghosts, where the places of one group are the hiding places of the
 * other. Make creates both groups and hands them to a MenuGhosts, AddGroup sets the ghosts on
 * their places, and Ghost joins the tinted figure, its sparkles and its own state machine in a
 * MenuTouchableGhost. A touch calls OnTapAction, while the peep belongs to the event for a whole
 * group. The clips are shared and find the figure by the name "ghost".
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>Little round ghosts that want to be hugged.</summary>
internal static class MagicGhosts
{
    private const float Size = 1.05f;

    /// <summary>
    /// Taken by the same index as the places, so there must be at least as many colors as places in
    /// a group; a sixth place alone would run past the end of this array.
    /// </summary>
    private static readonly Color[] _colors = Array.ConvertAll(["#ffffff", "#ffe0ec", "#d8f5ec", "#e6dcff", "#fff3c9"], Color.Parse);

    /// <summary>Where each group is. A ghost that was found goes to a place of the other one, and back.</summary>
    private static readonly Vector2[][] _places =
    [
        [(-8, 1.2f), (-4.2f, -2), (-1.6f, 3.2f), (4, 1.6f), (7.4f, -2.2f)],
        [(-4.8f, 3), (-6.6f, -2.4f), (3.2f, -2.2f), (8, 2.6f), (1.6f, 3.4f)],
    ];

    /// <summary>
    /// Each track ends on the value it began with, so the loop closes without a jump. The left arm
    /// waves in the first half and the right one in the second, and the eyes drift to one side and
    /// then to the other.
    /// </summary>
    private static readonly Clip _float = new("float", 3.2f,
        Clip.Move("ghost", (0, 0, -0.15f), (0.8f, 0.3f, 0.1f), (1.6f, 0, 0.3f), (2.4f, -0.3f, 0.1f), (3.2f, 0, -0.15f)),
        Clip.Turn("ghost", (0, -5), (0.8f, 0), (1.6f, 5), (2.4f, 0), (3.2f, -5)),
        Clip.Scale("ghost", (0, 1.03f, 0.97f), (0.8f, 0.98f, 1.03f), (1.6f, 1.03f, 0.97f), (2.4f, 0.98f, 1.03f), (3.2f, 1.03f, 0.97f)),
        Clip.Turn("skin-arm-left", (0, 0), (0.4f, -24), (0.8f, 8), (1.2f, -24), (1.6f, 0), (3.2f, 0)),
        Clip.Turn("skin-arm-right", (0, 0), (1.6f, 0), (2, 24), (2.4f, -8), (2.8f, 24), (3.2f, 0)),
        Clip.Move("look", (0, 0, 0), (0.5f, -0.08f, 0), (1.2f, -0.08f, 0), (1.7f, 0.08f, 0), (2.8f, 0.08f, 0), (3.2f, 0, 0)),
        Clip.Show("lids", (0, "open"), (1.3f, "closed"), (1.45f, "open"), (2.5f, "closed"), (3.1f, "open")),
        Clip.Show("mouth", (0, "smile"), (2.4f, "open"), (3.1f, "smile")))
    { Loops = true };

    /// <summary>
    /// From nothing it shoots up tall and thin, 0.9 by 1.2, squashes to 1.1 by 0.9 and settles at 1
    /// by 1. It skips the blend, so the first frame is already at size 0.
    /// </summary>
    private static readonly Clip _appear = new("appear", 0.7f,
        Clip.Scale("ghost", (0, 0, 0), (0.3f, 0.9f, 1.2f), (0.45f, 1.1f, 0.9f), (0.6f, 0.97f, 1.04f), (0.7f, 1, 1)),
        Clip.Turn("skin-arm-left", (0, 30), (0.3f, -30), (0.7f, 0)),
        Clip.Turn("skin-arm-right", (0, -30), (0.3f, 30), (0.7f, 0)),
        Clip.Show("mouth", (0, "open")))
    { SkipsBlend = true };

    public static SceneObject Make()
    {
        var ghosts = new SceneObject("Ghosts", new SortingGroup { Order = MagicFigures.InAir });
        var groups = ghosts.Add(new MenuGhosts
        {
            _ghostGroups = [AddGroup(ghosts, _places[0], _places[1]), AddGroup(ghosts, _places[1], _places[0])],
            _disableCallDelay = MagicFigures.LeaveDelay,
        });
        groups.EnableGhostsGroup.Add(() => MagicSounds.Play(MagicSounds.GhostPeep));
        return ghosts;
    }

    /// <summary>
    /// Both arrays must be of one length, for they are read in pairs. The first ghost stands at
    /// (-8, 1.2) and its other place is (-4.8, 3), so it gets the offset (3.2, 1.8); its partner in
    /// the other group gets (-3.2, -1.8). The pace grows from 0.75 to 1.27, which keeps the five
    /// from floating in step.
    /// </summary>
    private static MenuGhostGroup AddGroup(SceneObject ghosts, Vector2[] places, Vector2[] others)
    {
        var group = ghosts.Add("Group");
        for (var i = 0; i < places.Length; i++)
            group.Add(Ghost(_colors[i], others[i] - places[i], pace: 0.75f + 0.13f * i), at: places[i]);
        // This has to follow the loop, since it gathers the ghosts that already hang below the
        // group.
        return group.Add(new MenuGhostGroup { _ghosts = [.. group.GetAllBelow<MenuTouchableGhost>()] });
    }

    /// <summary>
    /// The hiding places count from the ghost's own place, so zero is where it stands and the
    /// offset leads to the other group's place. Body and face are handed over apart from each
    /// other, and the face is no "skin-" part, so it keeps its own colors.
    /// </summary>
    private static SceneObject Ghost(Color color, Vector2 toOtherPlace, float pace)
    {
        var figure = Content.Figure("magic_school/ghost", Size).Tinted(color);
        figure.Name = "ghost";
        var parts = figure.Get<Figure>()!;
        var thing = new SceneObject("Ghost", figure);
        var sparkles = thing.Add("Sparkles", Sparkles(color)).Get<ParticleEmitter>()!;
        var ghost = thing.Add(new MenuTouchableGhost
        {
            _ghostBody = parts.Part("skin-body").Get<SpriteRenderer>()!,
            _ghostFace = parts.Part("face"),
            _hidingPlaces = [Vector3.Zero, toOtherPlace],
            _collider = figure.Add(new CircleCollider { Radius = 1.15f }),
            _sortingGroup = thing.Add(new SortingGroup()),
            _animator = thing.Add(new Animator(Machine(pace))),
            _particles = [sparkles],
            _disableCallDelay = MagicFigures.LeaveDelay,
        });
        ghost._tapped.Add(() => MagicSounds.Play(MagicSounds.GhostTitter));
        figure.Answers(ghost.OnTapAction);
        return thing;
    }

    /// <summary>
    /// Each ghost needs its own machine because the speed is part of the state. At 0.75 one round
    /// of 3.2 seconds takes about 4.3, at 1.27 about 2.5. There is no trigger for a tap here,
    /// unlike with the frogs; the touch goes to the component alone.
    /// </summary>
    private static AnimatorMachine Machine(float pace) => new()
    {
        States =
        [
            new("Appear", _appear) { Transitions = [new("Float")] },
            new("Float", _float) { Speed = pace },
            MagicFigures.Goes("ghost"),
        ],
    };

    /// <summary>
    /// The burst of 26 is followed by 60 a second for a quarter of a second, so about 41 sparkles
    /// come in all. The force points up, and they rise.
    /// </summary>
    private static ParticleEmitter Sparkles(Color color) => new()
    {
        Sprites = [Content.Art("shared/twinkle"), Content.Art("shared/little-star"), Content.Art("shared/spark")],
        Loops = false,
        Duration = 0.25f,
        Burst = 26,
        Rate = 60,
        Shape = new RoundShape { Size = (1.9f, 1.9f) },
        Life = (0.7f, 1.5f),
        Speed = (0.4f, 1.8f),
        Size = (0.4f, 1),
        Spin = (-120, 120),
        Force = (0, 1),
        StartColor = new Gradient((0, color), (0.5f, Color.White), (0.6f, Color.Parse("#ffe48a")), (1, Color.Parse("#ffb3cb"))),
        SizeOverLife = Curve.Through((0, 0.2f), (0.2f, 1), (0.5f, 0.7f), (0.7f, 1), (1, 0)),
    };
}

namespace Playhouse.Shell;

/// <summary>The present on what is new: hidden at first, it pops in, and then a star plays peekaboo in it.</summary>
internal static class NewBadge
{
    private static readonly Clip _hidden = new("hidden", 1, Clip.Scale(Clip.Middle, (0, 0)));

    private static readonly Clip _pop = new("pop", 0.5f,
        Clip.Scale(Clip.Middle, (0, 0), (0.25f, 1.3f), (0.5f, 1)),
        Clip.Call<Animator>(0.05f, _ => Content.Sound("pop").PlayOnce()));

    // The star looks out for most of the time, ducks under the lid, rattles the box, and jumps out again.
    private static readonly Clip _peek = new("peek", 4,
        Clip.Lift("star", (0, 0), (2.2f, 0), (2.5f, -0.6f), (3.2f, -0.6f), (3.45f, 0.16f), (3.7f, 0)),
        Clip.Scale("star", (0, 1), (2.2f, 1), (2.5f, 0.6f), (3.2f, 0.6f), (3.45f, 1.08f), (3.7f, 1)),
        Clip.Turn("star", (0, 0), (0.6f, 7), (1.5f, -7), (2.2f, 0)),
        Clip.Lift("lid", (0, 0.17f), (2.2f, 0.17f), (2.5f, -1), (3.2f, -1), (3.48f, 0.5f), (3.8f, 0.17f)),
        Clip.Turn("lid", (0, -10), (0.6f, 8), (1.5f, -12), (2.2f, -6), (2.5f, 0), (3.2f, 0), (3.5f, 12), (4, -10)),
        Clip.Turn("present", (0, 0), (2.6f, 0), (2.7f, 6), (2.82f, -6), (2.94f, 6), (3.06f, 0)),
        Clip.Stretch("present", (0, 1), (3, 1), (3.2f, 0.86f), (3.4f, 1.08f), (3.7f, 1)),
        Clip.Turn("rays", (0, 0), (2, -36), (4, 0)),
        Clip.Scale("sparkle-1", (0, 1), (1, 0.4f), (2, 1.1f), (3, 0.4f), (4, 1)),
        Clip.Scale("sparkle-2", (0, 0.4f), (1, 1.1f), (2, 0.4f), (3, 1.1f), (4, 0.4f)))
    { Loops = true };

    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool("CanShow"), Parameter.Bool("IsAnimated")],
        States =
        [
            new("hidden", _hidden) { Transitions = [new("peek", "IsAnimated") { Blend = 0 }, new("pop", "CanShow") { Blend = 0 }] },
            new("pop", _pop) { Transitions = [new("peek")] },
            new("peek", _peek),
        ],
    };

    /// <param name="at">Below that parent.</param>
    public static NewContentItemView View(SceneObject parent, Vector3 at, float scale) => new()
    {
        _markerTemplate = new InstantiatableObject
        {
            _rootTransform = parent.Transform,
            _object = new Template("Badge", Make),
            _position = at,
            _scale = Vector3.One * scale,
        },
    };

    private static SceneObject Make()
    {
        var badge = Content.Figure("badge-new");
        // A child will tap the present itself, which counts as a tap on what wears it.
        badge.Add(new BoxCollider { Size = (2, 2.8f), Offset = (0, 0.9f), IsTrigger = true });
        // Islands are switched off while they are out of sight.
        badge.Add(new Animator(_machine) { KeepsState = true });
        return badge;
    }
}

namespace Playhouse.Shell;

/// <summary>The tag on what is new: hidden at first, it pops in and then dangles.</summary>
internal static class NewBadge
{
    private static readonly Clip _hidden = new("hidden", 1, Clip.Scale(Clip.Middle, (0, 0)));

    private static readonly Clip _pop = new("pop", 0.5f,
        Clip.Scale(Clip.Middle, (0, 0), (0.25f, 1.3f), (0.5f, 1)),
        Clip.Call<Animator>(0.05f, _ => Content.Sound("pop").PlayOnce()));

    private static readonly Clip _dangle = new("dangle", 2,
        Clip.Turn("tag", (0, 0), (0.5f, 9), (1.5f, -9), (2, 0)),
        Clip.Scale("sparkle-1", (0, 1), (0.5f, 0.3f), (1, 1.1f), (2, 1)),
        Clip.Scale("sparkle-2", (0, 1), (1, 1.1f), (1.5f, 0.3f), (2, 1)))
    { Loops = true };

    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool("CanShow"), Parameter.Bool("IsAnimated")],
        States =
        [
            new("hidden", _hidden) { Transitions = [new("dangle", "IsAnimated") { Blend = 0 }, new("pop", "CanShow") { Blend = 0 }] },
            new("pop", _pop) { Transitions = [new("dangle")] },
            new("dangle", _dangle),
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
        // Islands are switched off while they are out of sight.
        badge.Add(new Animator(_machine) { KeepsState = true });
        return badge;
    }
}

/*
 * Puts an owl on a branch and lets her answer touches with a sound and a movement. AddTo places
 * branch and bird under one object, gives each sprite of the bird its day and night colors through
 * InLight, and hands the clips to a ClipPlayer. OwlAnimator works that player, and TouchReaction
 * calls the animator's OnClick. The clips and InLight find parts by their names in the drawing, so
 * those names must agree.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Shell;

/// <summary>The fair's night watchman, an owl on a branch at the upper right. By day her eyes are half shut.</summary>
internal static class FairOwl
{
    /// <summary>The sorting order: above the rides, whose row takes all fingers.</summary>
    private const int Order = 25;

    /// <summary>
    /// Shared by branch and owl, so a change moves both together.
    /// </summary>
    private static readonly Vector2 _place = (9.4f, 2.85f);

    /// <summary>
    /// The clips fit together at their ends. "Rezet" leaves the whole owl stretched to 0.9, and
    /// both jumps start from 0.9, so a change to one of these values needs the same change in the
    /// others, or she twitches between them. The jumps finish at a stretch of 1. Where a clip shows
    /// other lids, its last key is null, so they don't stay on after it.
    /// </summary>
    private static readonly Clip[] _clips =
    [
        new("Blinking", 1.6f,
            Show("lids", (0.3f, "shut"), (0.42f, null), (1, "shut"), (1.1f, null)),
            Stretch("body", (0, 1), (0.8f, 1.025f), (1.6f, 1))),
        new("Head", 2.6f,
            Turn("head", (0, 0), (0.3f, 24), (0.9f, 24), (1.3f, -22), (1.9f, -22), (2.4f, 0)),
            Show("lids", (0.08f, "shut"), (0.22f, null), (1, "shut"), (1.15f, null)),
            Turn("cap", (0.2f, 0), (0.45f, 8), (1.2f, -3), (1.5f, -8), (2.5f, 0))),
        new("MoveEye", 2.6f,
            Move("pupil*", (0, 0, 0), (0.2f, -0.08f, 0.02f), (0.8f, -0.08f, 0.02f), (1, 0.1f, 0), (1.6f, 0.1f, 0), (1.8f, 0.02f, -0.07f),
                (2.3f, 0, 0)),
            Turn("head", (0, 0), (0.3f, 3), (0.8f, 3), (1.1f, -4), (1.6f, -4), (2.3f, 0))),
        new("Legs", 2.4f,
            Lift("leg-left", (0, 0), (0.2f, 0.16f), (0.4f, 0), (0.6f, 0.16f), (0.8f, 0)),
            Lift("leg-right", (1, 0), (1.2f, 0.16f), (1.4f, 0), (1.6f, 0.16f), (1.8f, 0)),
            Turn("body", (0, 0), (0.2f, -6), (0.8f, -5), (1.2f, 6), (1.8f, 5), (2.3f, 0)),
            Turn("tail", ToAndFro(2, 4, 0, 9))),
        new("Jump", 1.1f,
            Lift(Whole, (0.12f, 0), (0.38f, 0.75f), (0.64f, 0)),
            Stretch(Whole, (0, 0.9f), (0.12f, 0.84f), (0.26f, 1.12f), (0.5f, 1.04f), (0.68f, 0.86f), (0.86f, 1.04f), (1.05f, 1)),
            Turn("wing-left", (0.1f, 0), (0.24f, -70), (0.34f, -20), (0.44f, -74), (0.7f, 0)),
            Turn("wing-right", (0.1f, 0), (0.24f, 70), (0.34f, 20), (0.44f, 74), (0.7f, 0)),
            Lift("cap", (0.2f, 0), (0.46f, 0.28f), (0.7f, 0)),
            Show("lids", (0, "happy"), (0.95f, null))),
        new("Jump2", 1.3f,
            Lift(Whole, (0.1f, 0), (0.28f, 0.35f), (0.46f, 0), (0.56f, 0), (0.78f, 0.6f), (1, 0)),
            Turn(Whole, (0.1f, 0), (0.28f, 12), (0.5f, 0), (0.78f, -12), (1, 0)),
            Stretch(Whole, (0, 0.9f), (0.1f, 0.86f), (0.24f, 1.08f), (0.5f, 0.88f), (0.7f, 1.1f), (1.04f, 0.87f), (1.2f, 1)),
            Turn("wing-left", (0.1f, 0), (0.26f, -62), (0.48f, 0), (0.74f, -74), (1.05f, 0)),
            Turn("wing-right", (0.1f, 0), (0.26f, 30), (0.48f, 0), (0.74f, 74), (1.05f, 0)),
            Lift("cap", (0.6f, 0), (0.86f, 0.24f), (1.08f, 0)),
            Show("lids", (0, "happy"), (1.15f, null))),
        // Crouches, ready for the jump that follows.
        new("Rezet", 0.1f, Stretch(Whole, (0, 1), (0.1f, 0.9f))),
    ];

    public static void AddTo(SceneObject root)
    {
        var tree = root.Add("Owl", at: _place, new SortingGroup { Order = Order });
        // Lit looks up a part named "land" and can't do without it, while "lights" may be missing.
        tree.Add(FairLand.Lit("fair-branch", night: Color.Parse("#8a86cc")));
        var owl = tree.Add(Content.Figure("fair-owl"));
        // Every sprite gets a NightModeColor of its own, chosen by its name. The "sleepy" part
        // turns clear at night and the three "shine" parts are clear by day. A part with a name
        // that InLight doesn't know falls to the general night tint, so a renamed shine would show
        // by day too.
        foreach (var part in owl.GetAllBelow<SpriteRenderer>(Search.All))
            part.SceneObject.Add(InLight(part.SceneObject.Name));
        // Made before the TouchReaction, which needs its OnClick.
        var animator = owl.Add(new OwlAnimator { animation = owl.Add(new ClipPlayer { Clips = _clips }) });
        owl.Add(new TouchReaction { _sound = Content.Sound("fair-owl"), _reaction = animator.OnClick });
    }

    /// <summary>The colors of a part of the owl. By night the lantern shines on her from below, and she is wide awake.</summary>
    private static NightModeColor InLight(string part) => part switch
    {
        "sleepy" => new() { colorNight = Color.Clear },
        "shine-body" or "shine-wing" or "shine-head" => new() { colorDay = Color.Clear },
        "eyes" or "pupil-left" or "pupil-right" => new() { colorNight = Color.Parse("#eeeaff") },
        _ => new() { colorNight = Color.Parse("#b8a6e4") },
    };
}

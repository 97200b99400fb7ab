using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>The rainy evening behind the window. A touch calls a frog, who likes the weather.</summary>
internal static class NookWindow
{
    /// <summary>How far the frog comes up from its hiding place below the window sill.</summary>
    private const float Rise = 1.75f;

    private static readonly Clip _popsUp = new("pops up", 3.2f,
        Clip.Lift("nook-frog", (0, 0), (0.25f, Rise * 1.1f), (0.42f, Rise * 0.96f), (0.55f, Rise), (2.7f, Rise), (3, 0)),
        Clip.Stretch("frog", (0, 1.12f), (0.3f, 1.08f), (0.45f, 0.92f), (0.65f, 1), (0.95f, 0.94f), (1.15f, 1.05f), (1.35f, 1)),
        Clip.Turn("leaf", (0.4f, 0), (0.8f, 10), (1.3f, -8), (1.8f, 6), (2.4f, 0)),
        Clip.Show("mouth", (0.5f, "open"), (1.4f, null)),
        Clip.Show("lids", (0.8f, "shut"), (1.3f, null)));

    private static readonly Clip _peeks = new("peeks", 3.2f,
        Clip.Lift("nook-frog", (0, 0), (0.7f, Rise * 0.6f), (2.3f, Rise * 0.6f), (2.9f, 0)),
        Clip.Show("lids", (1.2f, "shut"), (1.32f, null), (1.5f, "shut"), (1.62f, null)));

    /// <summary>Adds the window behind the hole in the wall.</summary>
    public static void AddTo(SceneObject root)
    {
        var window = root.Add("Window", at: Backdrops.PointAt((1790, 375)),
            new SortingGroup { Order = SortingOrders.Backdrop - 1 },
            new BoxCollider { Size = (2, 3.7f), IsTrigger = true });
        window.Add("Evening", new SpriteRenderer { Sprite = Content.Art("nook-outside") });
        window.Add(Content.Figure("nook-frog", scale: 0.85f), at: (0, -3.4f));
        window.Add("Rain", at: (0.3f, 2), Rain());
        window.WithTouchReaction(_popsUp, "nook-frog", _peeks).Get<TouchReaction>()!._idleInterval = 12;
    }

    private static ParticleEmitter Rain() => new()
    {
        Sprites = [Content.Art("nook-raindrop")],
        Shape = new BoxShape { Size = (2.4f, 0.1f) },
        Rate = 26,
        PrewarmTime = 1,
        Life = 0.75f,
        Size = (0.6f, 1),
        Velocity = ((-0.7f, -0.6f), (-6.2f, -5.2f)),
    };
}

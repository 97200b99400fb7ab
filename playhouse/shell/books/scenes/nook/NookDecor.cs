using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>
/// The cat, the teddy and the things around the bookcase. Each answers the first touch in one way, and the next in another.
/// </summary>
internal static class NookDecor
{
    private static readonly Clip _looksUp = new("looks up", 2,
        Clip.Turn("head", (0, 0), (0.18f, 9), (0.6f, -7), (1.1f, 5), (1.7f, 0)),
        Clip.Lift("head", (0, 0), (0.18f, 0.14f), (1.4f, 0.1f), (1.8f, 0)),
        Clip.Turn("ear*", Clip.ToAndFro(0.5f, 2, 0, 12, at: 0.2f)),
        Clip.Turn("tail", Clip.ToAndFro(1.6f, 2, 0, 18)),
        Clip.Show("mouth", (0.05f, "open"), (0.7f, null)),
        Clip.Show("lids", (0, "open"), (1, "happy"), (1.7f, null)));

    private static readonly Clip _purrs = new("purrs", 2.4f,
        Clip.Show("lids", (0.05f, "happy"), (2.1f, null)),
        Clip.Turn("head", (0, 0), (0.3f, -13), (0.8f, 8), (1.3f, -11), (1.8f, 6), (2.3f, 0)),
        Clip.Stretch("body", Clip.ToAndFro(2, 5, 1, 1.035f)),
        Clip.Lift("paw-left", Clip.ToAndFro(1.6f, 3, 0, 0.12f)),
        Clip.Lift("paw-right", Clip.ToAndFro(1.6f, 3, 0, 0.12f, at: 0.26f)),
        Clip.Turn("tail", (0, 0), (0.5f, 14), (1.2f, -8), (1.9f, 10), (2.4f, 0)));

    private static readonly Clip _dozes = new("dozes", 4.5f,
        Clip.Show("lids", (0, "half"), (0.5f, "shut"), (3.2f, "half"), (3.5f, "shut"), (3.65f, null)),
        Clip.Lift("head", (0, 0), (1, -0.07f), (2, -0.04f), (3, -0.07f), (3.8f, 0)),
        Clip.Stretch("body", (0, 1), (1, 1.03f), (2, 1), (3, 1.03f), (4, 1)),
        Clip.Turn("tail", (0.3f, 0), (1.2f, 12), (2.1f, -5), (3, 9), (4.2f, 0)),
        Clip.Turn("ear-right", (2.4f, 0), (2.5f, -16), (2.65f, 0), (2.75f, -10), (2.9f, 0)));

    /// <summary>The teddy hides behind its book, and looks out again.</summary>
    private static readonly Clip _peekaboo = new("peekaboo", 2.2f,
        Clip.Lift("book", (0, 0), (0.22f, 1.05f), (0.75f, 1.05f), (0.92f, -0.1f), (1.05f, 0)),
        Clip.Show("lids", (0.9f, "happy"), (1.9f, null)),
        Clip.Show("mouth", (0.9f, "open"), (1.9f, null)),
        Clip.Lift("head", (0.85f, 0), (1.05f, 0.16f), (1.2f, 0), (1.35f, 0.09f), (1.5f, 0)),
        Clip.Turn("ear-left", Clip.ToAndFro(0.7f, 2, 0, 14, at: 0.95f)),
        Clip.Turn("ear-right", Clip.ToAndFro(0.7f, 2, 0, -14, at: 0.95f)),
        Clip.Turn("leg-left", Clip.ToAndFro(0.8f, 2, 0, -12, at: 0.95f)),
        Clip.Turn("leg-right", Clip.ToAndFro(0.8f, 2, 0, 12, at: 0.95f)));

    private static readonly Clip _nods = new("nods", 1.8f,
        Clip.Show("lids", (0, "happy"), (1.4f, null)),
        Clip.Turn("head", (0, 0), (0.25f, 12), (0.7f, -12), (1.1f, 8), (1.5f, 0)),
        Clip.Turn("book", (0, 0), (0.25f, -7), (0.7f, 7), (1.1f, -4), (1.5f, 0)),
        Clip.Turn("leg-left", Clip.ToAndFro(1.4f, 3, 0, -14)),
        Clip.Turn("leg-right", Clip.ToAndFro(1.4f, 3, 0, 14, at: 0.2f)));

    /// <summary>The teddy follows the lines from left to right, and turns to the next page.</summary>
    private static readonly Clip _reads = new("reads", 4.6f,
        Clip.Show("lids", (0, "read"), (4.2f, "shut"), (4.35f, null)),
        Clip.Turn("head", (0, 0), (0.5f, 5), (1.7f, -5), (2, 5), (3.3f, -5), (4.2f, 0)),
        Clip.Turn("book", (1.7f, 0), (1.85f, -3), (2.1f, 0)));

    private static readonly Clip _whistles = new("whistles", 1.8f,
        Clip.Show("mouth", (0, "whistle"), (1.1f, null)),
        Clip.Show("lids", (0.05f, "open"), (1.4f, null)),
        Clip.Stretch("pot", (0, 1), (0.15f, 0.9f), (0.4f, 1.08f), (0.7f, 1.04f), (1, 0.96f), (1.2f, 1)),
        Clip.Lift("lid", (0.1f, 0), (0.4f, 0.4f), (0.55f, 0.3f), (0.75f, 0.42f), (1, 0), (1.1f, 0.08f), (1.2f, 0)),
        Clip.Turn("lid", (0.1f, 0), (0.4f, 13), (0.6f, -11), (0.8f, 9), (1, 0)),
        Puffs(0.12f), Puffs(0.24f), Puffs(0.36f), Puffs(0.48f), Puffs(0.6f), Puffs(0.72f), Puffs(0.84f));

    private static readonly Clip _clatters = new("clatters", 1.4f,
        Clip.Show("lids", (0, "open"), (1.1f, null)),
        Clip.Turn("pot", Clip.ToAndFro(0.9f, 3, 0, 6)),
        Clip.Lift("lid", Clip.ToAndFro(0.9f, 4, 0, 0.16f)),
        Clip.Lift("cup", Clip.ToAndFro(0.8f, 2, 0, 0.3f, at: 0.15f)),
        Clip.Turn("cup", (0.15f, 0), (0.35f, -12), (0.75f, 12), (0.95f, 0)));

    private static readonly Clip _simmers = new("simmers", 1.6f,
        Clip.Lift("lid", Clip.ToAndFro(0.8f, 4, 0, 0.05f)),
        Clip.Turn("lid", Clip.ToAndFro(0.8f, 3, 0, 3)),
        Clip.Show("lids", (0.9f, "open"), (1.4f, null)));

    private static readonly Clip _lit = new("lit", 0.1f, Clip.Fade("Stars", (0, 0)));

    private static readonly Clip _goesOff = new("goes off", 1.4f,
        Clip.Show("light", (0.04f, "off")),
        Clip.Call<LampLight>(0, static light => light.FadeTo(0.15f)),
        Clip.Fade("Stars", (0.15f, 0), (0.7f, 1)),
        Clip.Turn("cord", (0, 0), (0.15f, 16), (0.5f, -12), (0.8f, 7), (1.2f, 0)),
        Clip.Stretch("shade", (0, 1), (0.08f, 0.95f), (0.25f, 1.02f), (0.4f, 1)))
    { StaysAtEnd = true };

    private static readonly Clip _goesOn = new("goes on", 1.2f,
        Clip.Show("light", (0.04f, "on")),
        Clip.Call<LampLight>(0, static light => light.FadeTo(1)),
        Clip.Fade("Stars", (0, 1), (0.3f, 0)),
        Clip.Turn("cord", (0, 0), (0.15f, -16), (0.5f, 12), (0.8f, -6), (1.1f, 0)),
        Clip.Stretch("shade", (0, 1), (0.08f, 0.95f), (0.25f, 1.03f), (0.4f, 1)))
    { StaysAtEnd = true };

    private static readonly Clip _twinkles = new("twinkles", 3,
        Clip.Fade("odd", (0, 1), (1.5f, 0.55f), (3, 1)),
        Clip.Fade("even", (0, 0.55f), (1.5f, 1), (3, 0.55f)))
    { Loops = true };

    /// <summary>Where the stars of the lamp's shade fall on the wall, from the lamp's foot, and how large they are.</summary>
    private static readonly (float X, float Y, float Size)[] _stars =
    [
        (-0.75f, 7.35f, 0.8f), (0.3f, 7.6f, 1), (0.85f, 6.85f, 0.6f), (-0.55f, 3.2f, 0.7f), (0.8f, 3.9f, 0.9f), (0.62f, 2.6f, 0.6f),
    ];

    public static void AddTo(SceneObject root)
    {
        AddLights(root);
        AddLamp(root);
        Figure("nook-teddy", (1768, 1040)).WithTouchReaction(_reads, (_peekaboo, "nook-teddy"), (_nods, "nook-page"));
        var teapot = Figure("nook-teapot", (1330, 1046), scale: 0.82f);
        teapot.Add(new Steam { _puffs = teapot.Add("Steam", at: (0.72f, 2.5f), Steam.Make()).Get<ParticleEmitter>()! });
        teapot.WithTouchReaction(_simmers, (_whistles, "nook-kettle"), (_clatters, "nook-kettle-lid"));
        Figure("nook-cat", (590, 1058)).WithTouchReaction(_dozes, (_looksUp, "nook-cat"), (_purrs, "nook-purr"));

        SceneObject Figure(string name, Vector2 foot, float scale = 1)
        {
            var figure = root.Add(Content.Figure(name, scale), at: Backdrops.PointAt(foot));
            figure.Add(new SortingGroup());
            return figure;
        }
    }

    private static ClipItem Puffs(float time) => Clip.Call<Steam>(time, static steam => steam.Puff());

    private static void AddLights(SceneObject root)
    {
        var lights = root.Add(Content.Figure("nook-lights"), at: Backdrops.PointAt((960, 101)));
        lights.Add(new SortingGroup { Order = SortingOrders.Backdrop + 2 });
        lights.Add(new ClipPlayer { First = _twinkles });
    }

    private static void AddLamp(SceneObject root)
    {
        var lamp = root.Add("Lamp", at: Backdrops.PointAt((122, 1012)), new SortingGroup { Order = SortingOrders.Backdrop + 1 });
        var light = new SpriteRenderer { Sprite = Content.Art("nook-lamplight") };
        lamp.Add("Light", at: (0, 5.8f), light);
        lamp.Add(new LampLight { _light = light });
        var stars = lamp.Add("Stars");
        foreach (var (x, y, size) in _stars)
            stars.Add("Star", at: (x, y), new SpriteRenderer { Sprite = Content.Art("nook-wall-star") }).Transform.Scale = (size, size, 1);
        lamp.Add(Content.Figure("nook-lamp"));
        lamp.Add("Dust", at: (0.3f, 4.2f), Dust());
        lamp.Add(new BoxCollider { Size = (2.2f, 3.2f), Offset = (0, 5.6f), IsTrigger = true });
        // The ball at the end of its cord.
        lamp.Add(new BoxCollider { Size = (1.2f, 1.2f), Offset = (0.52f, 3.85f), IsTrigger = true });
        lamp.Add(new ClipPlayer { First = _lit });
        lamp.WithTouchReaction(idle: null, (_goesOff, "nook-lamp-off"), (_goesOn, "nook-lamp-on"));
    }

    /// <summary>Motes that drift through the light.</summary>
    private static ParticleEmitter Dust() => new()
    {
        Sprites = [Content.Art("spark")],
        Shape = new BoxShape { Size = (3.4f, 4.5f) },
        Rate = 2,
        PrewarmTime = 5,
        Life = (4, 7),
        Size = (0.05f, 0.13f),
        Velocity = ((-0.08f, 0.12f), (-0.12f, 0.1f)),
        StartColor = Color.Parse("#fff3c4"),
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.3f, 0.8f), (0.7f, 0.8f), (1, 0)] },
    };
}

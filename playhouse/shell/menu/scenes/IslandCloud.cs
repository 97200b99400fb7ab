using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>The friendly cloud over an island whose game must be fetched, and the ring in which the game comes.</summary>
internal static class IslandCloud
{
    /// <summary>Pixels from the middle of the ring to that of its band.</summary>
    private const float RingRadius = 166;

    private const float RingSize = 0.64f;

    /// <summary>Adds the cloud over an island's drawings.</summary>
    /// <param name="mist">That lies on them meanwhile.</param>
    /// <param name="badge">Hidden until the game is there.</param>
    /// <param name="celebration">For when it comes.</param>
    public static IslandGameButtons Over(
        SceneObject island, DownloadableGame game, IslandMist mist, SceneObject badge, ArrivalCelebration celebration)
    {
        // Below the faces of all heroes.
        var cloud = island.Add("Cloud", at: (0, -0.05f));
        var glow = new SpriteRenderer { Sprite = Content.Art("cloud-glow"), Color = Color.White.WithAlpha(0), IsAdditive = true };
        cloud.Add("Glow", at: (0, CloudAnimations.Raised / 2), glow);
        var ring = AddRing(cloud);
        var caption = island.Child("Caption")!;
        // The name stays readable, whatever flies about.
        caption.Transform.Index = island.Transform.Children.Count - 1;
        var percent = AddPercent(caption, ring);
        var figure = cloud.Add(Content.Figure("island-cloud"));
        celebration._confetti = cloud.Add("Confetti").Add(Confetti());
        return new IslandGameButtons
        {
            _game = game,
            _cloud = cloud,
            _mood = figure.Add(new Animator(CloudAnimations.Machine) { KeepsState = true }),
            _mist = mist,
            _percent = percent,
            _badge = badge,
            _celebration = celebration,
            progressVisualizer = ring,
            downloadButton = figure.Get<Figure>()!.Part("arrow"),
            _downloadAdditive = glow,
        };
    }

    private static ProgressVisualizer AddRing(SceneObject cloud)
    {
        var ring = cloud.Add("Size").Add("Ring", new SpriteRenderer { Sprite = Content.Art("arrival-track") });
        ring.Parent!.Transform.Scale = Vector3.One * RingSize;
        var canvas = ring.Add("Canvas", new Canvas { IsInWorld = true });
        var rainbow = new Image { Sprite = Content.Art("arrival-rainbow"), Fill = ImageFill.Clockwise, TakesPointers = false };
        canvas.Add("Rainbow", LayoutRect.At(Alignment.Center), rainbow);
        var edge = canvas.Add("Edge", LayoutRect.At(Alignment.Center, default, (1, 1)));
        edge.Add("Star", LayoutRect.At(Alignment.Center, (0, RingRadius)),
            new Image { Sprite = Content.Art("arrival-star"), TakesPointers = false });
        return ring.Add(new ProgressVisualizer { _roundFillImage = rainbow, _roundFillImageEdge = edge.Transform, _smoothTime = 0.25f });
    }

    /// <summary>Adds the percentage below the name, with which it fades on islands at the side.</summary>
    private static SceneObject AddPercent(SceneObject caption, ProgressVisualizer ring)
    {
        var plate = caption.Add("Percent", at: (0, -0.82f), new SpriteRenderer { Sprite = Content.Art("arrival-plate") });
        plate.Add("Text",
            LayoutRect.At(Alignment.Center, default, (140, 68)),
            new Canvas { IsInWorld = true },
            ring._text = new Label { FontSize = 38, Color = Panels.Ink, TakesPointers = false });
        return plate;
    }

    /// <summary>The confetti that bursts out of the ring.</summary>
    public static ParticleEmitter Confetti() => new()
    {
        Sprites = [Content.Art("confetti"), Content.Art("little-star")],
        Shape = new RoundShape { Size = Vector3.One * (2 * RingRadius / Screen.PixelsPerUnit), IsHollow = true },
        // With their island, when the wheel turns.
        InWorld = false,
        PlayOnEnable = false,
        Loops = false,
        Burst = 60,
        Life = (0.8f, 1.5f),
        Speed = (2, 6),
        Size = (0.5f, 1.1f),
        Turn = (0, 360),
        Spin = (-300, 300),
        Force = (0, -5),
        StartColor = Bursts.RandomPartyColors,
        SizeOverLife = Curve.Through((0, 1), (0.7f, 0.9f), (1, 0)),
    };
}

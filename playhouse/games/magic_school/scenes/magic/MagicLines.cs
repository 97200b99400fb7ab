namespace Playhouse.Games.MagicSchool;

/// <summary>Stars that draw rainbows through the air, as the child's finger does.</summary>
internal static class MagicLines
{
    /// <summary>Of one round of all stars together.</summary>
    private const float Seconds = 12;

    /// <summary>How far each swings from the middle, how often to the side and up in a round, and where it begins.</summary>
    private static readonly (Vector2 Way, int Across, int Up, float Turn)[] _stars =
    [
        ((9, 3.6f), 2, 3, 0), ((8.4f, 4.2f), 3, 4, 0.3f), ((9.4f, 3), 1, 4, 0.55f),
    ];

    public static SceneObject Make() => new("Lines", Stars(), new SceneObject("Finger", new Canvas { Order = 90 }, Finger()));

    private static SceneObject Stars()
    {
        var stars = new SceneObject("Stars", new SortingGroup { Order = 104 });
        for (var i = 0; i < _stars.Length; i++)
            stars.Add($"across-{i}").Add($"up-{i}",
                new SceneObject("Rainbow", Rainbow(width: 0.7f, life: 2.2f)),
                new SceneObject("Sparkles", Sparkles(rate: 8, ratePerUnit: 1.5f)),
                new SceneObject("star", new SpriteRenderer { Sprite = Content.Art("magic_school/magic-star") }));
        var lines = stars.Add(new MenuMagicLine { _animator = stars.Add(new Animator(new AnimatorMachine { States = [new("Fly", Fly())] })) });
        lines.MagicLineStart.Add(() => MagicSounds.Play(MagicSounds.MagicLine));
        return stars;
    }

    private static Clip Fly()
    {
        var items = new List<ClipItem> { Clip.Turn("star", Clip.ToAndFro(Seconds, 8, -18, 18)) };
        for (var i = 0; i < _stars.Length; i++)
        {
            var (way, across, up, turn) = _stars[i];
            items.Add(Clip.Move($"across-{i}", Swing(across, turn, (way.X, 0))));
            items.Add(Clip.Move($"up-{i}", Swing(up, turn, (0, way.Y))));
        }
        return new Clip("fly", Seconds, [.. items]) { Loops = true };
    }

    private static Key[] Swing(int rounds, float turn, Vector2 way)
    {
        const int KeysARound = 60;
        return [.. Enumerable.Range(0, rounds * KeysARound + 1).Select(i =>
        {
            var place = way * MathF.Sin(MathF.Tau * ((float)i / KeysARound + turn));
            return new Key(Seconds * i / (rounds * KeysARound), place.X, place.Y, Glide.Linear);
        })];
    }

    /// <summary>It lies on the picture, where a unit is a pixel.</summary>
    private static SceneObject Finger()
    {
        var sparkles = Sparkles(rate: 14, ratePerUnit: 2);
        (sparkles.PlaysAtOnce, sparkles.Burst) = (false, 12);
        var trail = Rainbow(width: 64, life: 4);
        var line = new MenuDrawLine { _lineParticle = sparkles, _lineTrail = trail };
        line._begun.Add(() => MagicSounds.Play(MagicSounds.LineBegins));
        var finger = new SceneObject("Line", line, trail, new SceneObject("Sparkles", sparkles));
        finger.Transform.Scale = new Vector3(Screen.PixelsPerUnit, Screen.PixelsPerUnit, 1);
        return finger;
    }

    private static TrailLine Rainbow(float width, float life) => new()
    {
        Sprite = Content.Art("magic_school/rainbow"),
        Width = width,
        Widths = Curve.Through((0, 0.7f), (0.1f, 1), (0.6f, 0.9f), (1, 0)),
        Colors = new Gradient { Alphas = [(0, 0.95f), (0.6f, 0.9f), (1, 0)] },
        Life = life,
        PointDistance = width * 0.35f,
    };

    private static ParticleEmitter Sparkles(float rate, float ratePerUnit) => new()
    {
        Sprites = [Content.Art("shared/twinkle"), Content.Art("shared/little-star")],
        Rate = rate,
        RatePerUnit = ratePerUnit,
        Shape = new RoundShape { Size = (0.8f, 0.8f) },
        Life = (0.6f, 1.2f),
        Speed = (0.3f, 1.6f),
        Size = (0.35f, 0.8f),
        Spin = (-120, 120),
        Force = (0, -1.5f),
        StartColor = new Gradient((0, Color.White), (0.5f, Color.Parse("#ffe48a")), (1, Color.Parse("#ffb3cb"))),
        SizeOverLife = Curve.Through((0, 0.3f), (0.2f, 1), (1, 0)),
    };
}

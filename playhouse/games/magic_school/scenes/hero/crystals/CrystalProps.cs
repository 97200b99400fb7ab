namespace Playhouse.Games.MagicSchool;

/// <summary>What the raccoon's answers to the crystals share: wings, sparkles and clouds.</summary>
internal static class CrystalProps
{
    public const int Behind = -1;
    public const int InFront = 5;

    /// <summary>A pair of wings on the raccoon's back, which flap by themselves as "name-left" and "name-right".</summary>
    /// <param name="drawing">The right one, whose pivot is its shoulder.</param>
    public static void AddWings(this Figure raccoon, string name, Vector2 at, string drawing, float scale)
    {
        var wings = raccoon.AddProp("body", name, at);
        foreach (var (side, way) in ((string, int)[])[("left", -1), ("right", 1)])
        {
            var wing = wings.Add($"{name}-{side}", at: (way * 0.35f, 0));
            wing.Add(ReactionProps.Picture(drawing, Behind));
            wing.Transform.Scale = (way * scale, scale, 1);
        }
    }

    /// <summary>Sparkles that fly to all sides at once.</summary>
    public static ParticleEmitter Burst(int count, float speed, params ReadOnlySpan<string> colors) => new()
    {
        Sprites = [Content.Art("shared/twinkle"), Content.Art("shared/little-star")],
        Shape = new RoundShape { Size = (1.2f, 1.2f) },
        Order = InFront,
        Loops = false,
        Burst = count,
        Life = (0.5f, 0.9f),
        Speed = (speed * 0.5f, speed),
        Size = (0.6f, 1.2f),
        Turn = (0, 360),
        Spin = (-120, 120),
        StartColor = ReactionProps.Mix(colors),
        SizeOverLife = Curve.Through((0, 0.3f), (0.2f, 1.1f), (0.6f, 0.9f), (1, 0)),
    };

    /// <summary>Sparkles that stay behind in the air.</summary>
    public static ParticleEmitter Trail(float rate, Vector2 around, params ReadOnlySpan<string> colors) => new()
    {
        Sprites = [Content.Art("shared/twinkle")],
        Shape = new RoundShape { Size = around },
        Order = InFront,
        Rate = rate,
        Life = (0.7f, 1.3f),
        Size = (0.4f, 0.8f),
        Spin = (-60, 60),
        StartColor = ReactionProps.Mix(colors),
        Force = (0, -0.9f),
        SizeOverLife = Curve.Through((0, 0), (0.2f, 1), (0.5f, 0.6f), (0.7f, 1), (1, 0)),
    };

    /// <summary>Soft clouds that swell and thin out.</summary>
    public static ParticleEmitter Puffs(int count, Vector2 around, float speed, float size, params ReadOnlySpan<string> colors) => new()
    {
        Sprites = [Content.Art("shared/puff")],
        Shape = new RoundShape { Size = around },
        Order = InFront,
        Loops = false,
        Burst = count,
        Life = (0.5f, 0.9f),
        Speed = (speed * 0.4f, speed),
        Size = (1.2f * size, 2.2f * size),
        Turn = (0, 360),
        Spin = (-40, 40),
        StartColor = ReactionProps.Mix(colors),
        SizeOverLife = Curve.Through((0, 0.5f), (0.25f, 1), (1, 1.25f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0.9f), (0.5f, 0.8f), (1, 0)] },
    };

    /// <summary>A thin thread of little clouds that rises.</summary>
    public static ParticleEmitter Smoke(params ReadOnlySpan<string> colors) => new()
    {
        Sprites = [Content.Art("shared/puff")],
        Shape = new RoundShape { Size = (0.5f, 0.1f) },
        Order = InFront,
        Rate = 9,
        Life = (0.9f, 1.3f),
        Size = (0.4f, 0.7f),
        Turn = (0, 360),
        StartColor = ReactionProps.Mix(colors),
        Velocity = new() { X = Curve.Through((0, 0), (0.3f, 0.5f), (0.7f, -0.5f), (1, 0.3f)), Y = (1.4f, 1.8f) },
        SizeOverLife = Curve.Through((0, 0.4f), (0.4f, 1), (1, 1.8f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0.9f), (0.5f, 0.7f), (1, 0)] },
    };
}

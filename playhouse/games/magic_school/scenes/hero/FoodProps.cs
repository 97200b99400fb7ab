namespace Playhouse.Games.MagicSchool;

/// <summary>Adds what is seen only while the raccoon eats, hidden until a clip switches it on. Places are those of its drawing, in its pixels.</summary>
internal static class FoodProps
{
    /// <summary>Before the face, and behind the paws that hold it.</summary>
    private const int InPaws = 2;

    /// <summary>A food with all that is left of it after each bite, and its crumbs: see <see cref="FoodPose.Bites"/>.</summary>
    /// <param name="above">Of its middle over the paws, in pixels.</param>
    /// <param name="turn">In degrees to the left, so that the raccoon bites off its upper end.</param>
    public static SceneObject AddFood(
        this Figure raccoon, string name, float size, float above, float turn, string[] drawings, params ReadOnlySpan<string> crumbs)
    {
        var food = raccoon.AddProp(raccoon.SceneObject, name, at: (280, 381 - above));
        for (var i = 0; i < drawings.Length; i++)
        {
            var stage = food.Add($"{name}.{i}", Picture(drawings[i], InPaws));
            stage.Transform.Scale = (size, size, 1);
            stage.Transform.Angle = turn;
            stage.Active = i == 0;
        }
        raccoon.AddProp(raccoon.SceneObject, $"{name}-crumbs", at: (292, 330), Crumbs(crumbs));
        return food;
    }

    /// <summary>Something on its face, which moves with its head.</summary>
    public static SceneObject AddToFace(this Figure raccoon, string name, string drawing, Vector2 at, int order = 0) =>
        raccoon.AddProp(raccoon.Part("head"), name, at, Picture(drawing, order));

    /// <summary>Full cheeks, and a tongue that hangs out, or licks when it is turned up.</summary>
    public static void AddFace(this Figure raccoon)
    {
        var behindMouth = raccoon.Part("mouth.smile").Transform.Index;
        raccoon.AddToFace("food-cheek-left", "food-face-cheek", at: (188, 322)).Transform.Index = behindMouth;
        var right = raccoon.AddToFace("food-cheek-right", "food-face-cheek", at: (384, 322));
        right.Transform.Index = behindMouth;
        right.Get<SpriteRenderer>()!.FlipX = true;
        raccoon.AddToFace("food-tongue", "food-face-tongue", at: (296, 326), order: 1);
    }

    /// <summary>It is heard whenever its object of the same name is switched on.</summary>
    public static void AddSound(this Figure raccoon, string sound) =>
        raccoon.AddProp(raccoon.SceneObject, sound, at: (280, 350), new SoundSource { Clip = Content.Sound($"magic_school/{sound}"), PlayOnEnable = true });

    public static SceneObject AddProp(this Figure raccoon, SceneObject carrier, string name, Vector2 at, params Component[] components)
    {
        var prop = new SceneObject(name, components) { Active = false };
        carrier.Add(prop, at: carrier.Transform.ToLocal(raccoon.Transform.ToWorld(((at.X - 280) / 100, (350 - at.Y) / 100))));
        return prop;
    }

    public static SpriteRenderer Picture(string drawing, int order) =>
        new() { Sprite = Content.Art($"magic_school/{drawing}"), Order = order };

    private static ParticleEmitter Crumbs(ReadOnlySpan<string> colors) => new()
    {
        Sprites = [Content.Art("magic_school/food-face-crumb")],
        Order = InPaws + 2,
        Loops = false,
        Burst = 11,
        Life = (0.4f, 0.6f),
        Shape = new RoundShape { Size = (0.9f, 0.3f) },
        Speed = (1.2f, 3.2f),
        Size = (0.5f, 1.1f),
        Turn = (0, 360),
        Spin = (-300, 300),
        Force = (0, -11),
        StartColor = Mix(colors),
        SizeOverLife = Curve.Line((0, 1), (1, 0.4f)),
    };

    /// <summary>A thin thread that rises from a candle.</summary>
    public static ParticleEmitter Smoke() => new()
    {
        Sprites = [Content.Art("shared/puff")],
        Order = InPaws,
        Loops = false,
        Duration = 0.5f,
        Rate = 16,
        Life = (0.6f, 0.9f),
        Size = (0.2f, 0.35f),
        StartColor = Color.Parse("#b9b3c4"),
        Velocity = new() { X = Curve.Through((0, 0), (0.3f, 0.4f), (0.7f, -0.4f), (1, 0.3f)), Y = (1.2f, 1.6f) },
        SizeOverLife = Curve.Line((0, 0.6f), (1, 1.8f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0.9f), (0.5f, 0.7f), (1, 0)] },
    };

    /// <summary>It blows to the left, at the candle.</summary>
    public static ParticleEmitter Breath() => new()
    {
        Sprites = [Content.Art("shared/puff")],
        Order = InPaws + 1,
        Loops = false,
        Duration = 0.25f,
        Rate = 40,
        Life = (0.25f, 0.4f),
        Speed = 0,
        Velocity = new() { X = (-3.4f, -2), Y = (0.2f, 1) },
        Size = (0.3f, 0.5f),
        SizeOverLife = Curve.Line((0, 0.5f), (1, 1.6f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0.9f), (0.6f, 0.6f), (1, 0)] },
    };

    public static ParticleEmitter ColdBreath() => new()
    {
        Sprites = [Content.Art("shared/puff")],
        Order = InPaws + 1,
        Rate = 7,
        Life = (0.6f, 0.9f),
        Velocity = new() { X = (0.5f, 1.2f), Y = (-0.2f, 0.5f) },
        Size = (0.4f, 0.6f),
        StartColor = Color.Parse("#d6f1fc"),
        SizeOverLife = Curve.Line((0, 0.4f), (1, 1.5f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0.9f), (0.5f, 0.7f), (1, 0)] },
    };

    public static ParticleEmitter Flakes() => new()
    {
        Sprites = [Content.Art("magic_school/food-face-flake")],
        Order = InPaws + 1,
        Rate = 9,
        Loops = false,
        Duration = 1.5f,
        Life = (0.8f, 1.2f),
        Shape = new RoundShape { Size = (3.8f, 1.6f), IsHollow = true },
        Speed = (0.3f, 0.8f),
        Size = (0.4f, 0.8f),
        Turn = (0, 60),
        Spin = (-90, 90),
        Force = (0, -0.8f),
        SizeOverLife = Curve.Through((0, 0), (0.2f, 1), (0.7f, 1), (1, 0)),
    };

    /// <summary>Stars about its face.</summary>
    public static ParticleEmitter Wonder() => new()
    {
        Sprites = [Content.Art("shared/twinkle"), Content.Art("shared/little-star")],
        Order = InPaws + 2,
        Loops = false,
        Burst = 16,
        Life = (0.6f, 1),
        Shape = new RoundShape { Size = (3.6f, 2.8f), IsHollow = true },
        Speed = (1, 2.4f),
        Size = (0.6f, 1.2f),
        Turn = (0, 360),
        Spin = (-120, 120),
        StartColor = Mix(["#ffd34e", "#fff0a8", "#ff9fb6"]),
        SizeOverLife = Curve.Through((0, 0.3f), (0.2f, 1.1f), (0.6f, 0.9f), (1, 0)),
    };

    public static ParticleEmitter Sweat() => new()
    {
        Sprites = [Content.Art("magic_school/food-face-drop")],
        Order = InPaws + 1,
        Loops = false,
        Duration = 1.6f,
        Rate = 16,
        Life = (0.5f, 0.7f),
        Shape = new RoundShape { Size = (3.2f, 1.2f), IsHollow = true },
        Speed = (2.4f, 4),
        Size = (0.7f, 1.1f),
        Force = (0, -10),
        SizeOverLife = Curve.Through((0, 1), (0.8f, 1), (1, 0.2f)),
    };

    public static ParticleEmitter Rain() => new()
    {
        Sprites = [Content.Art("magic_school/food-face-drop")],
        Order = InPaws,
        Loops = false,
        Duration = 1.1f,
        Rate = 46,
        Life = (0.35f, 0.45f),
        Shape = new BoxShape { Size = (2.6f, 0.1f) },
        Speed = 0,
        Velocity = new() { Y = (-7, -6) },
        Size = (0.6f, 0.9f),
    };

    private static ColorSpread Mix(ReadOnlySpan<string> colors)
    {
        var keys = new ColorKey[colors.Length];
        for (var i = 0; i < keys.Length; i++)
            keys[i] = new(i / MathF.Max(1, keys.Length - 1), Color.Parse(colors[i]));
        return new Gradient(keys);
    }
}

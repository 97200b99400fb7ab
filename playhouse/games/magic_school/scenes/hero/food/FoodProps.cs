namespace Playhouse.Games.MagicSchool;

/// <summary>What the raccoon eats, how its face looks then, and what is heard. Places are those of its drawing, in its pixels.</summary>
internal static class FoodProps
{
    /// <summary>Before the face, and behind the paws that hold it.</summary>
    public const int InPaws = 2;

    /// <summary>A food with all that is left of it after each bite, and its crumbs: see <see cref="FoodClipBuilder.Bites"/>.</summary>
    /// <param name="above">How far its middle lies over the paws, in pixels.</param>
    /// <param name="turn">Its angle in degrees to the left, so that the raccoon bites off its upper end.</param>
    public static SceneObject AddFood(
        this Figure raccoon, string name, float size, float above, float turn, string[] drawings, params ReadOnlySpan<string> crumbs)
    {
        var food = raccoon.AddProp(raccoon.SceneObject, name, at: (280, 381 - above));
        for (var i = 0; i < drawings.Length; i++)
        {
            var stage = food.Add($"{name}.{i}", ReactionProps.Picture(drawings[i], InPaws));
            stage.Transform.Scale = (size, size, 1);
            stage.Transform.Angle = turn;
            stage.Active = i == 0;
        }
        raccoon.AddProp(raccoon.SceneObject, $"{name}-crumbs", at: (292, 330), Crumbs(crumbs));
        return food;
    }

    /// <summary>Something on its face, which moves with its head.</summary>
    public static SceneObject AddToFace(this Figure raccoon, string name, string drawing, Vector2 at, int order = 0) =>
        raccoon.AddProp(raccoon.Part("head"), name, at, ReactionProps.Picture(drawing, order));

    /// <summary>Full cheeks, and a tongue that hangs out, or is turned up and heard to lick.</summary>
    public static void AddFace(this Figure raccoon)
    {
        var behindMouth = raccoon.Part("mouth.smile").Transform.Index;
        raccoon.AddToFace("food-cheek-left", "food-face-cheek", at: (188, 322)).Transform.Index = behindMouth;
        var right = raccoon.AddToFace("food-cheek-right", "food-face-cheek", at: (384, 322));
        right.Transform.Index = behindMouth;
        right.Get<SpriteRenderer>()!.FlipX = true;
        raccoon.AddToFace("food-tongue", "food-face-tongue", at: (296, 326), order: 1);
        raccoon.AddSound("food-slurp");
    }

    /// <summary>It is heard whenever its object of the same name is switched on.</summary>
    public static void AddSound(this Figure raccoon, string sound) =>
        raccoon.AddProp("", sound, at: (280, 350)).AddSound($"magic_school/{sound}");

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
        StartColor = ReactionProps.Mix(colors),
        SizeOverLife = Curve.Line((0, 1), (1, 0.4f)),
    };
}

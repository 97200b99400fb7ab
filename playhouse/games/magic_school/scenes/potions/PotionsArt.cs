namespace Playhouse.Games.MagicSchool;

/// <summary>The drawings of the potions' room.</summary>
internal static class PotionsArt
{
    public static Sprite Picture(string name) => Content.Art($"{PotionsRoom.Pack}/{name}");

    public static SceneObject Figure(string name) => Content.Figure($"{PotionsRoom.Pack}/{name}");

    /// <summary>Cream on nothing: it fits on every fruit.</summary>
    public static Sprite Pattern(PatternType pattern) => Picture(pattern switch
    {
        PatternType.peasPattern => "pattern-peas",
        PatternType.stripsHorizontalPattern => "pattern-strips-horizontal",
        PatternType.zigZagPattern => "pattern-zig-zag",
        PatternType.stripsVerticalPattern => "pattern-strips-vertical",
        PatternType.wavesDiagonalPattern => "pattern-waves-diagonal",
        PatternType.trianglesPattern => "pattern-triangles",
        PatternType.speckPattern => "pattern-speck",
        _ => "pattern-meshes",
    });

    /// <summary>A potion's fill, as in the panel. It is hidden.</summary>
    public static SceneObject AddFill(this SceneObject bottle, PotionRecipe recipe)
    {
        var picture = Content.Art($"{MagicSchoolGame.Pack}/{FileNames.Of(GameType.Potions, recipe.Color)}");
        var fill = bottle.Add($"{recipe.Color}", new SpriteRenderer { Sprite = picture });
        fill.Active = false;
        return fill;
    }

    /// <summary>Adds the picture of the bottle, which lies over the fills.</summary>
    public static void AddGlass(this SceneObject bottle) =>
        bottle.Add("Glass", new SpriteRenderer { Sprite = Content.Art($"{MagicSchoolGame.Pack}/potion-bottle") });
}

/*
 * Builds the pictures of a fruit under one child named by FruitFeedback.Look, so that a tween on
 * that child moves them together. AddTo makes them for a kind, and CopyFrom gives them the sprites
 * of another fruit.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>The pictures of a fruit. They cut its pattern to its shape.</summary>
internal sealed class FruitVisual : Component
{
    /// <summary>
    /// The top is drawn at this plus one, so a pattern at 1 stays beneath the top at 2.
    /// </summary>
    public const int PatternOrder = 1;

    internal SpriteRenderer _skin = null!;
    internal SpriteRenderer _outline = null!;
    internal SpriteRenderer _top = null!;

    /// <param name="kind">Such as "apple".</param>
    public static FruitVisual AddTo(SceneObject fruit, string kind)
    {
        var skin = PotionsArt.Picture($"fruit-{kind}-skin");
        var visual = new FruitVisual
        {
            _skin = new SpriteRenderer { Sprite = skin },
            _outline = new SpriteRenderer { Sprite = skin, Masking = Masking.Mask },
            _top = new SpriteRenderer { Sprite = PotionsArt.Picture($"fruit-{kind}"), Order = PatternOrder + 1 },
        };
        fruit.Add(FruitFeedback.Look,
            new SortingGroup(),
            new Figure(),
            new SceneObject("Skin", visual._skin),
            new SceneObject("Outline of pattern", visual._outline),
            new SceneObject("Top", visual._top),
            visual);
        return visual;
    }

    public void CopyFrom(FruitVisual other)
    {
        // Skin and mask change together, or the pattern would be cut to the shape of the fruit
        // before.
        _skin.Sprite = _outline.Sprite = other._skin.Sprite;
        _top.Sprite = other._top.Sprite;
    }
}

using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringBook;

/// <summary>A sticker that hangs at a finger, a little above the place where it will stick.</summary>
internal static class HeldSticker
{
    private static readonly Vector2 _raised = (0, 0.16f);
    private static readonly Color _shadow = Color.Black.WithAlpha(0.22f);

    /// <param name="scale">Scale of the sticker on the paper.</param>
    public static SceneObject Make(Sprite picture, float scale)
    {
        var sticker = new SceneObject("Sticker", new SortingGroup { Order = SortingOrders.Carried },
            new SceneObject("Shadow", new SpriteRenderer { Sprite = picture, Color = _shadow }));
        sticker.Add("Picture", at: _raised, new SpriteRenderer { Sprite = picture });
        sticker.Transform.Scale = (scale, scale, 1);
        return sticker;
    }
}

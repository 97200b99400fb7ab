/*
 * Passes a sprite renderer's color through IColorizer, keeping no copy itself.
 */
namespace Playhouse.Gameplay;

public sealed class SpriteColorProxy : Component, IColorizer
{
    internal SpriteRenderer _sprite = null!;

    public Color GetColor() => _sprite.Color;

    public void SetColor(Color color) => _sprite.Color = color;
}

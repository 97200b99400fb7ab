namespace Playhouse.Gameplay;

/// <summary>Gives its renderer the sprite of the one that it is handed.</summary>
public sealed class SpriteChanger : Component, IValueSetter<SpriteRenderer>
{
    internal IProvider<SpriteRenderer> _spriteProvider = null!;

    public void SetValue(SpriteRenderer value) => _spriteProvider.Get().Sprite = value.Sprite;
}

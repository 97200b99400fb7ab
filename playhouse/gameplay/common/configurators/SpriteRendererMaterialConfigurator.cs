namespace Playhouse.Gameplay;

public sealed class SpriteRendererMaterialConfigurator : Component, ISpriteConfigure
{
    /// <summary>That of its own object when none is set.</summary>
    internal SpriteRenderer? _mainSpriteRenderer;

    public SpriteRenderer GetValue() => _mainSpriteRenderer ??= Get<SpriteRenderer>()!;

    public void SetSprite(Sprite? sprite) => GetValue().Sprite = sprite;

    public void SetMaterial(Material? material) => GetValue().Material = material;
}

namespace Playhouse.Gameplay;

public sealed class SpriteRendererMaterialConfigurator : Component, ISpriteConfigure
{
    /// <summary>The renderer to configure; by default that of its own object.</summary>
    internal SpriteRenderer? _mainSpriteRenderer;

    public SpriteRenderer GetValue() => _mainSpriteRenderer ??= Get<SpriteRenderer>()!;

    public void SetSprite(Sprite? sprite) => GetValue().Sprite = sprite;

    public void SetMaterial(Material? material) => GetValue().Material = material;
}

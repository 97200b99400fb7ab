using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Shows a juice as bands in one picture, by a shader.</summary>
public sealed class GlassColorFiller : Component, IValueSetter<Color[]>
{
    internal readonly SceneEvent _colorSet = new();
    internal SpriteRenderer _glassFillSprite = null!;
    internal string _shader = "Juice";

    /// <summary>The picture that is filled; by default that of the sprite.</summary>
    internal Texture? _texture;
    internal IValueSetter<MaterialColor> _colorSetter = null!;

    private Collider? _collider;

    public void SetValue(Color[] colors)
    {
        var material = Material.From(_shader)!;
        if (_texture != null)
            material.SetTexture("_MainTex", _texture);
        _glassFillSprite.Material = material;
        _colorSetter.SetValue(new MaterialColor(material, colors));
        _colorSet.Raise();
    }

    /// <summary>Remembers who gets the juice.</summary>
    public void CacheCollider(Collider collider) => _collider = collider;

    public void ResetCollider() => _collider = null;

    /// <summary>Shows the juice in the guest's straw.</summary>
    public void SetCharacterGlassMaterial()
    {
        if (_glassFillSprite.Material is { } material)
            _collider.Alive()?.SceneObject.Get<IValueSetter<Material>>()?.SetValue(material);
    }
}

using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Shows the juice in the blender's jug as bands in one picture, by a shader. The glass has <see cref="GlassFill"/>.</summary>
public sealed class GlassColorFiller : Component, IValueSetter<Color[]>
{
    /// <summary>The picture filled with equal bands of "_Colors", the first one at the bottom.</summary>
    private static readonly Shader _juice = new("Juice", """
        vec4 shade()
        {
            if (_ColorsCount < 1.0)
                return vec4(0.0);
            float height = share.y * _ColorsCount - 0.5;
            int below = int(floor(height));
            int last = min(int(_ColorsCount), _Colors.length()) - 1;
            vec4 color = mix(
                premultiplied(_Colors[clamp(below, 0, last)]),
                premultiplied(_Colors[clamp(below + 1, 0, last)]),
                clamp((fract(height) - 0.5) / fwidth(height) + 0.5, 0.0, 1.0));
            return picture() * color * tint;
        }
        """,
        ShaderProperty.MainTexture,
        new("_Colors", ShaderPropertyKind.Colors),
        new("_ColorsCount", 0f));

    internal readonly SceneEvent _colorSet = new();
    internal SpriteRenderer _glassFillSprite = null!;
    internal Shader _shader = _juice;

    /// <summary>The picture that is filled; by default that of the sprite.</summary>
    internal Texture? _texture;
    internal IValueSetter<MaterialColor> _colorSetter = null!;

    private Collider? _collider;

    public void SetValue(Color[] colors)
    {
        var material = new Material(_shader);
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

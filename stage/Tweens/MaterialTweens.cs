/*
 * Builds tweens for single material values by handing Tweens.To a reader and a writer for the
 * named property. The lambdas capture that name, so they can't be static, but they get the
 * material as their argument.
 */
namespace Stage;

/// <summary>Moves the values of materials, also of <see cref="Shaders.Global"/>.</summary>
public static class MaterialTweens
{
    public static Tween NumberTo(this Material material, NameId property, float end, float seconds) =>
        Tweens.To(material, m => m.GetNumber(property), (m, v) => m.SetNumber(property, v), end, seconds);

    public static Tween ColorTo(this Material material, NameId property, Color end, float seconds) =>
        Tweens.To(material, m => m.GetColor(property), (m, v) => m.SetColor(property, v), end, seconds);

    /// <summary>Scrolls a texture.</summary>
    public static Tween OffsetTo(this Material material, NameId texture, Vector2 end, float seconds) =>
        Tweens.To(material, m => m.GetOffset(texture), (m, v) => m.SetOffset(texture, v), end, seconds);
}

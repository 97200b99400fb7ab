namespace Stage;

/// <summary>Moves the values of materials, also of <see cref="Shaders.Global"/>.</summary>
public static class MaterialTweens
{
    public static Tween NumberTo(this Material material, NameId property, float end, float seconds) =>
        Tweens.To(material, m => m.GetNumber(property), (m, v) => m.SetNumber(property, v), end, seconds);

    public static Tween ColorTo(this Material material, NameId property, Color end, float seconds) =>
        Tweens.To(material, m => m.GetColor(property), (m, v) => m.SetColor(property, v), end, seconds);

    /// <summary>Moves only the alpha of a colour.</summary>
    public static Tween FadeTo(this Material material, NameId property, float alpha, float seconds) =>
        Tweens.To(material, m => m.GetColor(property).A, (m, v) => m.SetColor(property, m.GetColor(property).WithAlpha(v)), alpha, seconds);

    /// <summary>Takes a colour through all those of a gradient.</summary>
    public static Tween ColorAlong(this Material material, NameId property, Gradient colors, float seconds) =>
        Tweens.To(material, static _ => 0, (m, share) => m.SetColor(property, colors.At(share)), 1, seconds);

    /// <summary>Scrolls a texture.</summary>
    public static Tween OffsetTo(this Material material, NameId texture, Vector2 end, float seconds) =>
        Tweens.To(material, m => m.GetOffset(texture), (m, v) => m.SetOffset(texture, v), end, seconds);
}

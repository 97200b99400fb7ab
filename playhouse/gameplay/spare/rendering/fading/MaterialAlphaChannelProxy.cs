/*
 * Fades a material through the alpha of one named color.
 */
namespace Playhouse.Gameplay;

public sealed class MaterialAlphaChannelProxy : Component, IRendererAlphaChannel
{
    internal Material _material = null!;

    /// <summary>A color, of which only the alpha changes.</summary>
    internal string _fieldName = "";

    public float GetAlpha() => _material.GetColor(_fieldName).A;

    /// <summary>
    /// Reads the color first, so that its red, green and blue survive the write.
    /// </summary>
    public void SetAlpha(float alpha) => _material.SetColor(_fieldName, _material.GetColor(_fieldName).WithAlpha(alpha));
}

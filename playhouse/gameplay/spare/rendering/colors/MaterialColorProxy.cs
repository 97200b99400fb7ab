/*
 * Offers one named color of a material as an IColorizer; it is set at once, not over time as in
 * MaterialColorSmoothChanger.
 */
namespace Playhouse.Gameplay;

public sealed class MaterialColorProxy : Component, IColorizer
{
    internal Material _material = null!;
    internal string _propertyName = "";

    public Color GetColor() => _material.GetColor(_propertyName);

    public void SetColor(Color color) => _material.SetColor(_propertyName, color);
}

/*
 * Keeps a color as an asset, which ColorsChanger can read through IColorData.
 */
namespace Playhouse.Gameplay;

public class ColorData : Asset, IColorData
{
    internal Color _color;

    public Color GetValue() => _color;
}

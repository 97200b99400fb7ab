/*
 * Lets an image be colored through IColorizer, such as by ColorsChanger.
 */
namespace Playhouse.Gameplay;

public sealed class ImageColorProxy : Component, IColorizer
{
    internal Image _image = null!;

    public Color GetColor() => _image.Color;

    public void SetColor(Color color) => _image.Color = color;
}

namespace Playhouse.Gameplay;

/// <summary>A picture or a text that changes its color with a button.</summary>
public sealed class ColoredItem
{
    internal Image? image;
    internal RawImage? rawImage;
    internal Label? text;
    internal Color normalColor = Color.White;
    internal Color pressedColor = new Color32(150, 150, 150);

    public void SetColor(Color color)
    {
        image?.Color = color;
        rawImage?.Color = color;
        text?.Color = color;
    }
}

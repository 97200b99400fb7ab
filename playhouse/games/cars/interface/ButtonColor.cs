namespace Playhouse.Games.Cars;

/// <summary>Darkens pictures and texts while their button is held.</summary>
public sealed class ButtonColor : Component
{
    internal ColoredItem[] coloredItems = [];

    public void HeightLightedColor()
    {
        foreach (var item in coloredItems)
            item.SetColor(item.pressedColor);
    }

    public void RestoreColor()
    {
        foreach (var item in coloredItems)
            item.SetColor(item.normalColor);
    }
}

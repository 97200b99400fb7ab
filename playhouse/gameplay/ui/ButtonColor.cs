namespace Playhouse.Gameplay;

/// <summary>Darkens pictures and texts while their button is held.</summary>
public sealed class ButtonColor : Component
{
    internal ColoredItem[] coloredItems = [];

    // A button that goes away under the finger doesn't hear that it is let go.
    protected override void OnDisable() => RestoreColor();

    public void HighLightColor()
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

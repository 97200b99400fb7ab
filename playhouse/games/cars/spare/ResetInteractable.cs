namespace Playhouse.Games.Cars;

/// <summary>A panel that can be used again each time it is shown.</summary>
public sealed class ResetInteractable : Component
{
    internal Button[] buttons = [];
    internal Image[] images = [];
    internal Label[] texts = [];

    protected override void OnEnable()
    {
        foreach (var button in buttons)
            button.Interactable = true;
        foreach (var image in images)
            image.TakesPointers = true;
        foreach (var text in texts)
            text.TakesPointers = true;
    }
}

namespace Stage;

public class Button : UiControl, IPointerClick
{
    /// <summary>Raised by a tap on it, or by code.</summary>
    public SceneEvent Clicked { get; set; } = new();

    public virtual void OnPointerClick(PointerEvent pointer) => Click();

    /// <summary>As if it were tapped: does nothing while it is switched off.</summary>
    public void Click()
    {
        if (IsInteractable)
            Clicked.Raise();
    }
}

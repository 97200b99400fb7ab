namespace Playhouse.Books;

/// <summary>
/// Opens one scene over the page. Its picture holds four looks: on the right as it is pressed, and below once the game there was won.
/// </summary>
public sealed class PopupButton : RawImage, IPointerDown, IPointerUp, IPointerEnter, IPointerExit, IPointerClick
{
    internal Player player = null!;
    internal Scene popup = null!;

    /// <summary>A finger holds it down.</summary>
    internal bool hovered;

    /// <summary>The finger came down here, wherever it is now.</summary>
    internal bool pressed;

    /// <summary>Its game was won on this page.</summary>
    public bool Passed { get; set => Change(ref field, value); }

    /// <summary>Its game was not played on this page yet.</summary>
    public bool Disabled { get; set => Change(ref field, value); }

    protected override void OnStart() => UpdateState();

    /// <summary>Lets go of the finger, as a hidden button doesn't hear it lift.</summary>
    protected override void OnDisable()
    {
        pressed = false;
        Change(ref hovered, false);
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        // So the page below doesn't take it for a finger of its own.
        player.project.hudScene?.sceneCamera?.isTouchDown = true;
        pressed = true;
        Change(ref hovered, true);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        pressed = false;
        Change(ref hovered, false);
    }

    public void OnPointerEnter(PointerEvent pointer) => Change(ref hovered, hovered || pressed);

    public void OnPointerExit(PointerEvent pointer) => Change(ref hovered, false);

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!Disabled)
            player.ShowPopup(popup);
    }

    internal void UpdateState()
    {
        Source = new Rect(hovered && !Disabled ? 0.5f : 0, Passed ? 0 : 0.5f, 0.5f, 0.5f);
        Color = Color.White.WithAlpha(Disabled ? 0.5f : 1);
    }

    private void Change(ref bool state, bool value)
    {
        state = value;
        UpdateState();
    }
}

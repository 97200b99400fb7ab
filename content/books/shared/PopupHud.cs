namespace Books;

/// <summary>The button that closes what lies open over a page, where home is on pages.</summary>
internal sealed class PopupHud : PopupHudPage
{
    protected override void Direct() => Button("close", Does.ClosePopup, at: (-9.25f, 4.72f), active: "close-pressed", anchored: true);
}

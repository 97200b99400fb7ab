namespace Bookmaker;

/// <summary>The buttons around every window over a page, such as the one that closes it. It shows 9 % more than pages do.</summary>
public abstract class PopupHudPage : Page
{
    protected internal sealed override PageKind Kind => PageKind.HudPopup;
}

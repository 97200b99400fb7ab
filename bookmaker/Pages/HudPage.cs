namespace Bookmaker;

/// <summary>The buttons that lie above every page.</summary>
public abstract class HudPage : Page
{
    protected internal sealed override PageKind Kind => PageKind.Hud;
}

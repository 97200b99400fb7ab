namespace Bookmaker;

/// <summary>The first page, which the HUD stays away from: title, read modes, languages.</summary>
public abstract class MainMenu : Page
{
    protected internal sealed override PageKind Kind => PageKind.MainMenu;
}

namespace Bookmaker;

/// <summary>What a page is in the book.</summary>
public enum PageKind
{
    Page,
    MainMenu,

    /// <summary>The buttons that lie above every page.</summary>
    Hud,
    Contents,
    ReadPage,
    Page3D,
    Video,
}

namespace Bookmaker;

/// <summary>What a page is in the book.</summary>
public enum PageKind
{
    Page,
    MainMenu,

    /// <summary>The buttons that lie above every page.</summary>
    Hud,
    Contents,

    /// <summary>Opens over a page.</summary>
    Popup,

    /// <summary>The buttons around what opens over a page.</summary>
    HudPopup,
    ReadPage,
    Page3D,
    Video,
}

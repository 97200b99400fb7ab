using System.Globalization;

namespace Playhouse;

/// <summary>What parents read whose computer can't draw the game: no content is loaded yet that could tell it.</summary>
internal static class StartFailure
{
    /// <summary>In plain letters alone: the simplest of the windows that show it ends a line at any other.</summary>
    /// <param name="system">The system's language.</param>
    public static string NoticeIn(CultureInfo system) => system.TwoLetterISOLanguageName switch
    {
        "de" => """
            Playhouse kann auf diesem Computer nicht starten.
            Es braucht eine Grafikkarte mit OpenGL 3.3. Vielleicht hilft ein neuerer Treiber.
            """,
        _ => """
            Playhouse can't start on this computer.
            It needs a graphics card with OpenGL 3.3. A newer driver may help.
            """,
    };
}

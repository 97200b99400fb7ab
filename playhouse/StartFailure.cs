using System.Globalization;

namespace Playhouse;

/// <summary>What parents read when the game can't start: no content is loaded yet that could tell it.</summary>
/// <remarks>In plain letters alone: the simplest of the windows that show it ends a line at any other.</remarks>
internal static class StartFailure
{
    /// <summary>The computer can't draw the game.</summary>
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

    /// <summary>The program was opened inside the zip, or copied without its folder.</summary>
    /// <param name="system">The system's language.</param>
    public static string IncompleteNoticeIn(CultureInfo system) => system.TwoLetterISOLanguageName switch
    {
        "de" => """
            Playhouse kann ohne die Dateien aus seinem Ordner nicht starten.
            Bitte den ganzen Ordner entpacken und Playhouse darin starten.
            """,
        _ => """
            Playhouse can't start without the files from its folder.
            Please unpack the whole folder, and start Playhouse from there.
            """,
    };

    /// <summary>Another program, such as one that copies or checks files, keeps one of the game's for itself.</summary>
    /// <param name="system">The system's language.</param>
    public static string InUseNoticeIn(CultureInfo system) => system.TwoLetterISOLanguageName switch
    {
        "de" => """
            Playhouse kann noch nicht starten: Ein anderes Programm benutzt gerade seine Dateien.
            Bitte etwas warten und Playhouse noch einmal starten.
            """,
        _ => """
            Playhouse can't start yet: another program is using its files.
            Please wait a little, and start Playhouse again.
            """,
    };

    /// <summary>Two at a time would save over each other's paintings.</summary>
    /// <param name="system">The system's language.</param>
    public static string OpenNoticeIn(CultureInfo system) => system.TwoLetterISOLanguageName switch
    {
        "de" => """
            Playhouse ist schon offen, vielleicht auf einem anderen Computer mit diesem Konto.
            Bitte erst dort beenden und dann hier noch einmal starten.
            """,
        _ => """
            Playhouse is open already, perhaps on another computer with this account.
            Please close it there before you start it here.
            """,
    };
}

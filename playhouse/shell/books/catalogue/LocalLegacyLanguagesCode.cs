namespace Playhouse.Shell;

/// <summary>The languages that books may have while no server has been asked.</summary>
public static class LocalLegacyLanguagesCode
{
    public static IReadOnlyList<string> LanguagesCode => ["en", "ru", "de", "es", "it", "pt", "fr", "nl", "sv"];
}

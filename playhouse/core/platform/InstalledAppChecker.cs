namespace Playhouse.Core;

/// <summary>Tells which other apps of the maker are on the device. Only phones know that: a desktop has none.</summary>
public static class InstalledAppChecker
{
    /// <summary>The maker's other apps by their short codes.</summary>
    public static readonly (string Code, string Id)[] AppIdCheck =
    [
        ("books", "org.example.playhouse.books"),
        ("songs", "org.example.playhouse.songs"),
        ("letters", "org.example.playhouse.letters"),
    ];

    public static bool CheckInstallApp(string? idApp)
    {
        if (string.IsNullOrEmpty(idApp))
            Log.Warn("[Utils Module], InstalledAppChecker is empty app id");
        return false;
    }
}

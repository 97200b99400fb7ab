using System.Text.RegularExpressions;

namespace Stage;

/// <summary>Takes out of the log what only concerns the user, who may hand it on: names, mail addresses, keys in web addresses.</summary>
internal sealed partial class LogRedactor(FolderPaths folders)
{
    /// <summary>The system may call the user's folder something else than the user.</summary>
    private readonly string[] _names =
    [
        .. new[] { Environment.UserName, Path.GetFileName(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile)) }
            .Where(static name => name != "").Distinct().Select(static name => $@"(?<!\w){Regex.Escape(name)}(?!\w)"),
    ];

    public string Redact(string text)
    {
        text = folders.Redact(text);
        foreach (var name in _names)
            text = Regex.Replace(text, name, "~", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant);
        text = ShortName.Replace(text, "~");
        text = SignIn.Replace(text, "");
        text = Query.Replace(text, "");
        return Mail.Replace(text, "~");
    }

    /// <summary>Windows has a second name for each folder, as in "C:\Users\JRGMLL~1", and uses it for temporary files.</summary>
    [GeneratedRegex("""(?<=[\\/]Users[\\/]+)[^\s\\/]+~\d+""", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex ShortName { get; }

    /// <summary>As in "https://name:password@example.org".</summary>
    [GeneratedRegex("""(?<=://)[^\s"/]+@""")]
    private static partial Regex SignIn { get; }

    /// <summary>All that follows the path of an address, whole or not.</summary>
    [GeneratedRegex("""\?[^\s"]+|(?<=://[^\s"#]*)#[^\s"]+""")]
    private static partial Regex Query { get; }

    [GeneratedRegex("""[^\s"/:;,<>()]{1,64}@[^\s"]*""")]
    private static partial Regex Mail { get; }
}

namespace Playhouse.Core;

/// <summary>Takes the advertising identifier out of the sources of an iOS project, which then needs no consent for it.</summary>
public sealed class IdfaProcessor : IProcessable
{
    private const string Include = "#include <AdSupport/ASIdentifierManager.h>";

    /// <summary>The folder below "Classes" with the generated source, and that source's name.</summary>
    internal string _deviceSettingFolder = "";
    internal string _deviceSettingFile = "";

    // Declarations of functions, as they stand there.
    internal string _identifierManager = "";
    internal string _advertisingIdentifier = "";
    internal string _trackingEnabled = "";

    public void Process(string buildPath)
    {
        var path = Path.Combine(buildPath, "Classes", _deviceSettingFolder, _deviceSettingFile);
        if (!File.Exists(path))
        {
            Log.Warn($"Device settings -- File not found: {path}");
            return;
        }
        var text = File.ReadAllText(path).Replace(Include, "");
        text = RemoveMethod(text, _identifierManager);
        text = ReplaceMethodBody(text, _advertisingIdentifier, "{ \n    return NULL; \n}");
        text = ReplaceMethodBody(text, _trackingEnabled, "{ \n    return 0; \n}");
        File.WriteAllText(path, text);
    }

    /// <summary>The name goes everywhere, the body where it stands first.</summary>
    internal static string RemoveMethod(string text, string name)
    {
        var start = Find(text, name);
        text = text.Replace(name, "");
        return text.Remove(start, EndOfBlock(text, start + 1) - start + 1);
    }

    internal static string ReplaceMethodBody(string text, string name, string body)
    {
        var start = Find(text, name) + name.Length + 1;
        return text.Remove(start, EndOfBlock(text, start) - start + 1).Insert(start, body);
    }

    /// <summary>The brace that closes the one at <paramref name="start"/>: 0 when there is none to close, -1 when it stays open.</summary>
    internal static int FindPairBracketIndex(string text, int start)
    {
        if (start >= text.Length || text[start] != '{')
        {
            Log.Error("IdfaProcessor FindPairBracketIndex the given startBracketIndex is not valid");
            return 0;
        }
        var open = 0;
        for (var i = start; i < text.Length; i++)
        {
            open += text[i] == '{' ? 1 : text[i] == '}' ? -1 : 0;
            if (open == 0)
                return i;
        }
        return -1;
    }

    private static int Find(string text, string name) =>
        name != "" && text.IndexOf(name, StringComparison.Ordinal) is >= 0 and var at
            ? at
            : throw new InvalidDataException($"The device settings have no function \"{name}\"");

    private static int EndOfBlock(string text, int start) =>
        FindPairBracketIndex(text, start) is var end && end > start
            ? end
            : throw new InvalidDataException("The device settings have a function without a body in the line below it");
}

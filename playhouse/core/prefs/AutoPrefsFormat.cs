namespace Playhouse.Core;

/// <summary>What the enciphered file holds: a table in CBOR, in which a queue is a list.</summary>
internal static class AutoPrefsFormat
{
    /// <summary>The mark that CBOR has for itself. Files of earlier installations begin otherwise.</summary>
    private static ReadOnlySpan<byte> Mark => [0xD9, 0xD9, 0xF7];

    public static bool Holds(object? value) => value is null or bool or int or float or Queue<int>;

    public static byte[] Encode(Dictionary<string, object?> prefs)
    {
        var table = new Table(prefs.Count);
        foreach (var (name, value) in prefs)
            table[name] = value is Queue<int> queue ? queue.Cast<object?>().ToList() : value;
        return [.. Mark, .. CBOR.Encode(table, stringReferences: false)];
    }

    public static Dictionary<string, object?> Decode(byte[] content)
    {
        if (!content.AsSpan().StartsWith(Mark))
            return LegacyAutoPrefs.Decode(content);

        var prefs = new Dictionary<string, object?>();
        foreach (var (name, value) in (Table)CBOR.Decode(content)!)
            prefs[(string)name] = value is List<object?> list ? new Queue<int>(list.Cast<int>()) : value;
        return prefs;
    }
}

namespace Playhouse.Core;

/// <summary>What the enciphered file holds: a table in CBOR, in which a queue is a list.</summary>
internal static class AutoPrefsFormat
{
    /// <summary>The mark that CBOR has for itself. Files of earlier installations begin otherwise.</summary>
    private static ReadOnlySpan<byte> Mark => [0xD9, 0xD9, 0xF7];

    public static bool Holds(object? value) => value is null or bool or int or float or Queue<int>;

    /// <summary>A copy for <see cref="Encode"/>, with which later changes have nothing to do.</summary>
    public static Table Copy(Dictionary<string, object?> prefs)
    {
        var table = new Table(prefs.Count);
        foreach (var (name, value) in prefs)
            table[name] = value is Queue<int> queue ? queue.Cast<object?>().ToList() : value;
        return table;
    }

    public static byte[] Encode(Table prefs) => [.. Mark, .. CBOR.Encode(prefs, stringReferences: false)];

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

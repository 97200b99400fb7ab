using System.Formats.Nrbf;

namespace Playhouse.Core;

/// <summary>
/// The file of earlier installations: a dictionary whose objects name their classes ([MS-NRBF]). Only its data is read, no
/// class is looked up, and values of other kinds than the game saves are left out.
/// </summary>
internal static class LegacyAutoPrefs
{
    public static Dictionary<string, object?> Decode(byte[] content)
    {
        var dictionary = NrbfDecoder.DecodeClassRecord(new MemoryStream(content));
        var pairs = (SZArrayRecord<SerializationRecord>)dictionary.GetArrayRecord("KeyValuePairs")!;
        // A few bytes can stand for billions of empty places.
        if (pairs.Length > content.Length)
            throw new ArgumentOutOfRangeException(null, $"{content.Length} bytes can't hold {pairs.Length} values");

        var prefs = new Dictionary<string, object?>();
        foreach (var pair in pairs.GetArray().Cast<ClassRecord>())
        {
            if (Value(pair.GetRawValue("value")) is { } value)
                prefs[pair.GetString("key")!] = value;
        }
        return prefs;
    }

    private static object? Value(object? value) => value switch
    {
        bool or int or float => value,
        ClassRecord record when record.TypeNameMatches(typeof(Queue<int>)) => Queue(record),
        _ => null,
    };

    private static Queue<int> Queue(ClassRecord record)
    {
        var ring = ((SZArrayRecord<int>)record.GetArrayRecord("_array")!).GetArray();
        var head = record.GetInt32("_head");
        return new Queue<int>(ring[head..].Concat(ring[..head]).Take(record.GetInt32("_size")));
    }
}

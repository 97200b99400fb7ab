/*
 * Finds a key among a table's entries and passes the object number beside it to the method of the
 * same name that takes a number; the entries come from an earlier GetDict.
 */
namespace Playhouse.Core;

/// <summary>Reads single values of a table. One that is not there is null, 0 or false.</summary>
public sealed partial class Plist
{
    public KeyValue[]? GetDict(string key, KeyValue[] dict) => Read(key, dict, GetDict);
    public int[]? GetArray(string key, KeyValue[] dict) => Read(key, dict, GetArray);
    public string? GetString(string key, KeyValue[] dict) => Read(key, dict, GetString);
    public int GetInt(string key, KeyValue[] dict) => Read(key, dict, GetInt);
    public double GetNumber(string key, KeyValue[] dict) => Read(key, dict, GetNumber);
    public bool GetBool(string key, KeyValue[] dict) => Read(key, dict, GetBool);
    public DateTime GetDate(string key, KeyValue[] dict) => Read(key, dict, GetDate);
    public byte[]? GetData(string key, KeyValue[] dict) => Read(key, dict, GetData);

    /// <summary>
    /// Goes through the entries from the front, so the first of several equal keys counts. A
    /// missing key never reaches the reader.
    /// </summary>
    private static T? Read<T>(string key, KeyValue[] dict, Func<int, T> read)
    {
        foreach (var entry in dict)
        {
            if (entry.Key == key)
                return read(entry.Value);
        }
        return default;
    }

    /// <param name="Value">The value's object number.</param>
    public readonly record struct KeyValue(string Key, int Value);
}

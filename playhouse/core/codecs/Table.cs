using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Text.Json.Serialization;

namespace Playhouse.Core;

/// <summary>
/// A table of a table tree: the game's decoded data. Keys are mostly strings, values of any kind: numbers, strings, lists
/// (<c>List&lt;object?&gt;</c>), more tables. It keeps the order in which its keys came.
/// </summary>
[JsonConverter(typeof(TableConverter))]
public sealed class Table(int capacity = 0) : IEnumerable<KeyValuePair<object, object?>>
{
    private readonly OrderedDictionary<object, object?> _entries = new(capacity, TableKeyComparer.Instance);

    public int Count => _entries.Count;

    public IReadOnlyList<object> Keys => _entries.Keys;

    public IReadOnlyList<object?> Values => _entries.Values;

    public static Table Of(IReadOnlyCollection<KeyValuePair<object, object?>> entries)
    {
        var table = new Table(entries.Count);
        foreach (var (key, value) in entries)
            table.Add(key, value);
        return table;
    }

    /// <summary>Null for a key that is not there.</summary>
    public object? this[object key]
    {
        get => _entries.TryGetValue(key, out var value) ? value : null;
        set => _entries[key] = value;
    }

    /// <summary>Fails when the key is there already.</summary>
    public void Add(object key, object? value) => _entries.Add(key, value);

    public bool TryGetValue(object key, [MaybeNullWhen(false)] out object? value) => _entries.TryGetValue(key, out value);

    public bool ContainsKey(object key) => _entries.ContainsKey(key);

    public bool Remove(object key) => _entries.Remove(key);

    public void Clear() => _entries.Clear();

    public OrderedDictionary<object, object?>.Enumerator GetEnumerator() => _entries.GetEnumerator();

    IEnumerator<KeyValuePair<object, object?>> IEnumerable<KeyValuePair<object, object?>>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}

using System.Text.Json;

namespace Playhouse.Core;

/// <summary>Lists as JSON objects with one member, "Items".</summary>
public static class JsonHelper
{
    // A vector is its fields; what follows from them would never end.
    private static readonly JsonSerializerOptions _options = new() { IncludeFields = true, IgnoreReadOnlyProperties = true };

    public static string ToJson<T>(T[] array) => JsonSerializer.Serialize(new Wrapper<T>(array), _options);

    public static string ListToJson<T>(List<T> list) => ToJson(list.ToArray());

    /// <summary>Empty, and a line in the log, when the text holds no items.</summary>
    public static T[] FromJson<T>(string json)
    {
        if (TolerantJson.Read<Wrapper<T>>(json, _options)?.Items is { } items)
            return items;
        Log.Error($"Failed to deserialize object: '{json}' type {typeof(T).FullName}");
        return [];
    }

    /// <inheritdoc cref="FromJson"/>
    public static List<T> ListFromJson<T>(string json) => [.. FromJson<T>(json)];

    public sealed record Wrapper<T>(T[]? Items);
}

using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Playhouse.Core;

/// <summary>
/// Reads JSON that others write. With its <see cref="Settings"/>, names of members come in any case, and one that can't be
/// converted keeps what its record began with, while the others are read.
/// </summary>
internal static class TolerantJson
{
    private static readonly JsonSerializerOptions _quiet = MakeSettings(logs: false);
    private static readonly JsonSerializerOptions _logging = MakeSettings(logs: true);

    /// <summary>Null for what can't be read at all.</summary>
    public static T? Read<T>(string json, JsonSerializerOptions? settings = null) where T : class
    {
        try
        {
            return JsonSerializer.Deserialize<T>(json, settings);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>Null for a record with half a character in a text, which may have come in an answer.</summary>
    public static string? Write<T>(T record)
    {
        try
        {
            return JsonSerializer.Serialize(record);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>The settings, which are shared: they work out how to read a record type only once.</summary>
    /// <param name="logs">Whether members that are left out get a line in the log.</param>
    public static JsonSerializerOptions Settings(bool logs) => logs ? _logging : _quiet;

    private static JsonSerializerOptions MakeSettings(bool logs) => new(JsonSerializerDefaults.Web)
    {
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { record => Tolerate(record, logs) } },
    };

    /// <summary>Lets each member take any value first, and converts that on its own.</summary>
    private static void Tolerate(JsonTypeInfo record, bool logs)
    {
        for (var i = 0; i < record.Properties.Count; i++)
        {
            var member = record.Properties[i];
            if (member.Set == null || member.IsExtensionData)
                continue;
            record.Properties[i] = record.CreateJsonPropertyInfo(typeof(JsonElement), member.Name);
            record.Properties[i].Set = (target, value) => Fill(target, member, (JsonElement)value!, logs);
        }
    }

    private static void Fill(object target, JsonPropertyInfo member, JsonElement value, bool logs)
    {
        try
        {
            member.Set!(target, value.Deserialize(member.PropertyType, member.Options));
        }
        catch (JsonException error)
        {
            if (logs)
                Log.Warn($"Warning Object: {target.GetType().Name}\nPath: {member.Name}{error.Path?[1..]}\nMember: {member.Name}");
        }
    }
}

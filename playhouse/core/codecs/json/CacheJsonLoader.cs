using System.Text.Json;
using System.Text.Json.Serialization;

namespace Playhouse.Core;

/// <summary>Keeps objects that can be fetched again, one a file, in a folder of the app's data.</summary>
public sealed class CacheJsonLoader(string directoryFolderName)
{
    private static readonly JsonSerializerOptions _options = new()
    {
        IncludeFields = true,
        NumberHandling = JsonNumberHandling.AllowReadingFromString,
    };

    /// <summary>Only what has members is kept: a list comes back as null. What can't be saved, the log tells.</summary>
    public void SaveDataInCacheFile<T>(string key, T data)
    {
        if (GetTemporaryCachePathByPlatform(key) is not { } path)
            return;
        var tree = Tree(JsonSerializer.SerializeToElement(data, _options)) as Table;
        SafeFile.Save(path, () => () => BOR.Encode(tree));
    }

    /// <summary>Calls back before it returns, or not at all when nothing is saved under the key or the file is damaged.</summary>
    public void LoadLocalData<T>(string key, Action<T?> onUpdate)
    {
        if (GetTemporaryCachePathByPlatform(key) is not { } path || SafeFile.Read(path) is not { } file)
            return;
        T? data;
        try
        {
            if (JSON.JsonEncode(BOR.Decode(file) as Table) is not { } json)
                return;
            data = JsonSerializer.Deserialize<T>(json, _options);
        }
        catch (Exception error) when (error is ArgumentException or JsonException)
        {
            Log.Warn($"{path} is damaged and left out: {error.Message}");
            return;
        }
        onUpdate(data);
    }

    /// <summary>Null, and a line in the log, when the key can't be part of a file's name.</summary>
    public string? GetTemporaryCachePathByPlatform(string key)
    {
        var path = Folders.Below(Folders.Data, $"{directoryFolderName}/{key}_data.bor");
        if (path != null)
            CreateDirectory(Path.GetDirectoryName(path)!);
        return path;
    }

    public void CreateDirectory(string path) => Directory.CreateDirectory(path);

    private static object? Tree(JsonElement json) => json.ValueKind switch
    {
        JsonValueKind.Object => Table(json),
        JsonValueKind.Array => json.EnumerateArray().Select(Tree).ToList(),
        JsonValueKind.String => json.GetString(),
        JsonValueKind.Number => Number(json),
        JsonValueKind.True => true,
        JsonValueKind.False => false,
        _ => null,
    };

    private static Table Table(JsonElement json)
    {
        var table = new Table();
        foreach (var member in json.EnumerateObject())
            table[member.Name] = Tree(member.Value);
        return table;
    }

    /// <summary>Numbers that would lose digits, like long ids, stay text, from which numbers can be read too.</summary>
    private static object Number(JsonElement json)
    {
        if (json.TryGetInt32(out var whole))
            return whole;
        var text = json.GetRawText();
        var number = json.GetDouble();
        return JSON.JsonEncode(number) == text ? number : text;
    }
}

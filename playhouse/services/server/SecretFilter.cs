using System.Text.Json.Nodes;

namespace Playhouse.Services;

/// <summary>Takes out of a record what could let somebody in, before it is kept.</summary>
internal static class SecretFilter
{
    private static readonly string[] _secrets = ["password", "hash", "token", "cookie", "secret"];

    /// <summary>Null for a record that can't be written.</summary>
    public static string? ToJson<T>(T record)
    {
        if (TolerantJson.Write(record) is not { } json)
            return null;
        var tree = JsonNode.Parse(json);
        Clean(tree);
        return tree?.ToJsonString() ?? "null";
    }

    private static void Clean(JsonNode? node)
    {
        if (node is JsonObject record)
            foreach (var name in record.Select(member => member.Key).Where(IsSecret).ToList())
                record.Remove(name);
        foreach (var child in Children(node))
            Clean(child);
    }

    private static IEnumerable<JsonNode?> Children(JsonNode? node) => node switch
    {
        JsonObject record => record.Select(member => member.Value),
        JsonArray items => items,
        _ => [],
    };

    private static bool IsSecret(string name) => _secrets.Any(secret => name.Contains(secret, StringComparison.OrdinalIgnoreCase));
}

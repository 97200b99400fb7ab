using System.Text.Json;

namespace Stage;

/// <summary>A table of whole numbers and the file that it is kept in.</summary>
internal sealed class NumberFile(string path)
{
    public Dictionary<string, int> Numbers { get; } = Load(path);

    /// <summary>After a failure the next change saves everything again.</summary>
    public void Save() => SafeFile.Save(path, TakeState);

    private Func<byte[]> TakeState()
    {
        var numbers = new Dictionary<string, int>(Numbers);
        return () => JsonSerializer.SerializeToUtf8Bytes(numbers);
    }

    private static Dictionary<string, int> Load(string path)
    {
        if (SafeFile.Read(path) is not { } content)
            return [];
        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, int>>(content) ?? [];
        }
        catch (JsonException error)
        {
            SafeFile.SetAside(path, error.Message);
            return [];
        }
    }
}

namespace Stage;

/// <summary>Whole numbers by key that outlive the run: counters, flags, choices. Each change is saved with its frame.</summary>
public static class NumberStore
{
    private static readonly PerRun<NumberFile> _file = new(() => new NumberFile(Path.Combine(Folders.Data, "numbers.json")));

    public static int Get(string key, int otherwise = 0) => _file.Value.Numbers.GetValueOrDefault(key, otherwise);

    public static bool Has(string key) => _file.Value.Numbers.ContainsKey(key);

    public static void Set(string key, int value)
    {
        var file = _file.Value;
        if (file.Numbers.TryGetValue(key, out var present) && present == value)
            return;
        file.Numbers[key] = value;
        file.Save();
    }

    public static void Remove(string key)
    {
        if (_file.Value.Numbers.Remove(key))
            _file.Value.Save();
    }
}

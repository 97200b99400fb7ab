namespace Stage;

/// <summary>
/// The coarse order of drawing. Each layer has a name and an id; higher ids are drawn over lower ones, "Default" is 0.
/// </summary>
public static class SortingLayers
{
    private const string Default = "Default";

    private static readonly PerRun<(string[] Names, int Zero)> _layers = new(() => ([Default], 0));

    /// <summary>Names all layers from back to front; the app does it once at its start.</summary>
    public static void Define(params string[] names)
    {
        var zero = Array.IndexOf(names, Default);
        _layers.Value = zero < 0 ? ([Default, .. names], 0) : ([.. names], zero);
    }

    public static bool Exists(int id) => (uint)(id + _layers.Value.Zero) < (uint)_layers.Value.Names.Length;

    /// <summary>An unknown name is logged and counts as "Default".</summary>
    public static int IdOf(string name)
    {
        var (names, zero) = _layers.Value;
        var place = Array.IndexOf(names, name);
        if (place >= 0)
            return place - zero;
        Log.Warn($"There is no sorting layer \"{name}\"");
        return 0;
    }

    /// <summary>Empty for an unknown id.</summary>
    public static string NameOf(int id) => Exists(id) ? _layers.Value.Names[id + _layers.Value.Zero] : "";
}

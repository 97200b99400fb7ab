namespace Stage;

/// <summary>Names for the 32 object layers. Layer 0 is "Default"; the app names the others once at its start.</summary>
public static class ObjectLayers
{
    private static readonly PerRun<string[]> _names = new(() => ["Default", .. Enumerable.Repeat("", 31)]);

    /// <summary>A mask of all layers.</summary>
    public const int Everything = -1;

    public static void Name(int layer, string name) => _names.Value[layer] = name;

    public static string NameOf(int layer) => _names.Value[layer];

    /// <summary>-1 when no layer has this name.</summary>
    public static int Find(string name) => Array.IndexOf(_names.Value, name);

    /// <summary>A mask of these layers; unknown names are left out.</summary>
    public static int Mask(params ReadOnlySpan<string> names)
    {
        var mask = 0;
        foreach (var name in names)
            if (Find(name) is >= 0 and var layer)
                mask |= 1 << layer;
        return mask;
    }
}

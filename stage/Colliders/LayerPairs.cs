namespace Stage;

/// <summary>
/// Which object layers collide with each other: at first, all. Colliders on two separated layers have neither contacts nor triggers;
/// pointers and queries find them as before.
/// </summary>
public static class LayerPairs
{
    public static void Separate(int layer, int other) => Set(layer, other, meet: false);

    public static void Join(int layer, int other) => Set(layer, other, meet: true);

    internal static bool Meet(Host host, int layer, int other) => (host.Colliders.Separated[layer] >> other & 1) == 0;

    private static void Set(int layer, int other, bool meet)
    {
        var separated = Host.Current.Colliders.Separated;
        separated[layer] = meet ? separated[layer] & ~(1 << other) : separated[layer] | 1 << other;
        separated[other] = meet ? separated[other] & ~(1 << layer) : separated[other] | 1 << layer;
    }
}

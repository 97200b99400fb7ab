namespace Stage;

/// <summary>
/// Which object layers collide with each other: at first, all. Colliders on two layers whose collisions are disabled have neither contacts
/// nor triggers; pointers and queries find them as before.
/// </summary>
public static class LayerCollisions
{
    public static void Disable(int layer, int other) => Set(layer, other, enabled: false);

    public static void Enable(int layer, int other) => Set(layer, other, enabled: true);

    internal static bool AreEnabled(Host host, int layer, int other) => (host.Colliders.Separated[layer] >> other & 1) == 0;

    private static void Set(int layer, int other, bool enabled)
    {
        var separated = Host.Current.Colliders.Separated;
        separated[layer] = enabled ? separated[layer] & ~(1 << other) : separated[layer] | 1 << other;
        separated[other] = enabled ? separated[other] & ~(1 << layer) : separated[other] | 1 << layer;
        Host.Current.Physics.WakeAll();
    }
}

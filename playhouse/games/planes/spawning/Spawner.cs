namespace Playhouse.Games.Planes;

/// <summary>Puts one thing after the other before the plane.</summary>
public sealed class Spawner : Component
{
    private static readonly PerRun<bool> _isSpawningAllowed = new();

    public static bool IsSpawningAllowed { get => _isSpawningAllowed.Value; set => _isSpawningAllowed.Value = value; }
}

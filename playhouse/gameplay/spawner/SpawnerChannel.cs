namespace Playhouse.Gameplay;

/// <summary>Asks for objects without knowing the spawner, beside which a <see cref="SignalToEditorEvent"/> listens.</summary>
public sealed class SpawnerChannel : BaseChannel
{
    public sealed class SpawnObjects : ASignal;

    public sealed class SpawnObjectsCount : ASignal<int>;
}

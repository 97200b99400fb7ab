/*
 * Hands out its one stored identifier object, so that repeated requests can share a load.
 */
namespace Playhouse.Gameplay;

/// <summary>Always the same sound.</summary>
public sealed class SoundItem : Component, ISoundItem
{
    internal ISoundIdentifier _soundIdentifier = null!;

    public ISoundIdentifier GetIdentifier() => _soundIdentifier;
}

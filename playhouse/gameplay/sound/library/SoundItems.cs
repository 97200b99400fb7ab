namespace Playhouse.Gameplay;

/// <summary>Sounds in the order in which they play.</summary>
public sealed class SoundItems : Component
{
    internal ISoundIdentifier[] _soundIdentifier = [];

    public ISoundIdentifier[] GetIdentifiers() => _soundIdentifier;
}

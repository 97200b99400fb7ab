namespace Playhouse.Gameplay;

/// <summary>Any of its sounds each time, perhaps the same one again.</summary>
public sealed class RandomSoundItem : Component, ISoundItem
{
    internal ISoundIdentifier[] _soundIdentifiers = [];

    public ISoundIdentifier GetIdentifier() => Chance.Pick(_soundIdentifiers);
}

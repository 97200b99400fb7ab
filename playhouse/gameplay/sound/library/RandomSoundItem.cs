namespace Playhouse.Gameplay;

/// <summary>Any of its sounds each time, perhaps the same one again.</summary>
public sealed class RandomSoundItem : Component, ISoundItem
{
    internal ISoundIdentifier[] _soundIdentifiers = [];

    public ISoundIdentifier GetIdentifier() => _soundIdentifiers.Length > 0
        ? Chance.Pick(_soundIdentifiers)
        : throw new InvalidOperationException($"{this} has no sounds: give it some with AddRandomSoundItem");
}

namespace Playhouse.Gameplay;

/// <summary>A sequence, in the order in which it plays.</summary>
public sealed class SequenceSoundItems : Component, IProvider<SequenceSoundItem[]>
{
    internal SequenceSoundItem[] _soundItems = [];

    public SequenceSoundItem[] Get() => _soundItems;
}

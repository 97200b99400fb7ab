using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Plays sounds without end, in the order that a randomizer gives them.</summary>
internal sealed class ProxyLoopedSequencedSoundPlayer : Component, IProvider<SequenceSoundItem>
{
    internal LoopedSequencedSoundPlayer _sequenced = null!;
    internal SequenceSoundItems _sounds = null!;
    internal IRandomizer _randomizer = null!;

    /// <summary>Tells the randomizer how many sounds there are. Call it after the randomizer's own initialization.</summary>
    public void Initialize() => _randomizer.SetMax(_sounds.Get().Length);

    public void PlayByProvider() => _sequenced.PlaySoundItems(this).Forget();

    public SequenceSoundItem Get() => _sounds.Get()[_randomizer.GetIndex()];
}

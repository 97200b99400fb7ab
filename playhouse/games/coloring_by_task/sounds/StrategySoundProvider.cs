using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Knows what is said of the chosen way to play; null for one without a sound.</summary>
internal sealed class StrategySoundProvider : Component, IProvider<ISoundIdentifier?>
{
    internal PrefsKeySelector _strategyIdKey = PrefsKeyData.Strategy;
    internal ColoringStrategyCollection _strategyCollection = null!;
    internal ColoringSoundItem[] _strategySounds = [];

    public ISoundIdentifier? Get()
    {
        var strategy = _strategyIdKey.ReadIndex(_strategyCollection.GameStrategyPatterns.Count);
        return Array.Find(_strategySounds, sound => sound.SelectedPaint == strategy)?.SoundIdentifier;
    }
}

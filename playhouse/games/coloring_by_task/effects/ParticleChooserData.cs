/*
 * Compares the selected strategy's identifiers with the listed ones anew on each call, so a
 * changed way to play yields another template.
 */
namespace Playhouse.Games.ColoringByTask;

/// <summary>Chooses particles by the way to play.</summary>
internal sealed class ParticleChooserData : Asset
{
    internal Template _defaultParticle = null!;
    internal ColoringStrategyCollection _coloringStrategyCollection = null!;
    internal List<ParticleStrategy> _particleStrategies = [];

    public Template GetParticleTemplate()
    {
        var chosen = _coloringStrategyCollection.SelectedStrategy.ExerciseStrategyIdentifier.SelectedIdentifiers;
        // The first match wins, so order matters where entries overlap.
        foreach (var strategy in _particleStrategies)
            if (strategy.IdentifiersData.Compare(chosen))
                return strategy.ParticleObject;
        return _defaultParticle;
    }
}

namespace Playhouse.Gameplay;

/// <summary>A <see cref="Pooler"/> whose randomizer chooses what is copied next.</summary>
public class RandomizerPooler(IReadOnlyList<Template> poolingObjects, IRandomizer randomizer, Component owner)
    : Pooler(poolingObjects, owner)
{
    protected IRandomizer Randomizer { get; } = randomizer;

    protected override int GetIndex(int maxValue)
    {
        Randomizer.SetMax(maxValue);
        return Randomizer.GetIndex();
    }
}

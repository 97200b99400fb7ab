namespace Playhouse.Gameplay;

/// <summary>A <see cref="ContentPooler"/> whose randomizer chooses what is copied next.</summary>
public class RandomizerContentPooler(IReadOnlyList<string> poolingObjects, IRandomizer randomizer, Component owner)
    : ContentPooler(poolingObjects, owner)
{
    protected IRandomizer Randomizer { get; } = randomizer;

    protected override int GetIndex(int maxValue)
    {
        Randomizer.SetMax(maxValue);
        return Randomizer.GetIndex();
    }
}

namespace Playhouse.Games.AnimalMixing;

/// <summary>Brings a sheep to bed for each one that is counted, so that the night ends among all of them.</summary>
internal sealed class SleepingSheep : Component
{
    internal SheepCounter _counter = null!;

    /// <summary>The sleepers, in the order in which they come.</summary>
    internal SceneObject[] _sheep = [];

    /// <summary>Seconds in which the counted sheep has become a star and twinkles away.</summary>
    private const float StarTime = 1.2f;

    protected override void OnWake() => _counter._counted.Add(() => Delay(ShowCounted, StarTime));

    public void WakeAll()
    {
        CancelDelays();
        foreach (var sheep in _sheep)
            sheep.Active = false;
    }

    private void ShowCounted()
    {
        foreach (var sheep in _sheep.AsSpan(0, _counter.Count))
            sheep.Active = true;
    }
}

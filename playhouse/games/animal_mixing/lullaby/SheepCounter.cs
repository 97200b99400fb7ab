using Playhouse.Shell;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Has the narrator count the tapped sheep, until they are enough.</summary>
internal sealed class SheepCounter : Component
{
    internal Narrator _narrator = null!;

    /// <summary>The spoken numbers from one on, as many as there are sheep to count.</summary>
    internal SoundClip[] _numbers = [];
    internal readonly SceneEvent _allCounted = new();

    // Seconds after the tap: the sheep speaks first.
    private const float NumberDelay = 0.3f;
    private const float EndDelay = 1.4f;

    public int Count { get; private set; }

    public void CountSheep()
    {
        if (Count == _numbers.Length)
            return;
        var number = _numbers[Count++];
        Delay(() => _narrator.Say(number), NumberDelay);
        if (Count == _numbers.Length)
            Delay(_allCounted.Raise, EndDelay);
    }

    public void BeginAnew()
    {
        CancelDelays();
        Count = 0;
    }
}

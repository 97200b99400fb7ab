using Playhouse.Shell;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Has the narrator count the tapped sheep, until they are enough.</summary>
internal sealed class SheepCounter : Component
{
    internal Narrator _narrator = null!;
    internal int _goal;
    internal readonly SceneEvent _counted = new();
    internal readonly SceneEvent _allCounted = new();

    /// <summary>Seconds between a tap and its number, in which the sheep is heard.</summary>
    private const float NumberDelay = 0.3f;

    public int Count { get; private set; }

    public bool IsDone => Count >= _goal;

    public void CountSheep()
    {
        if (IsDone)
            return;
        StartCoroutine(CountAloud(++Count));
        _counted.Raise();
    }

    public void BeginAnew()
    {
        StopCoroutines();
        Count = 0;
    }

    private IEnumerator<Wait> CountAloud(int number)
    {
        yield return Wait.Seconds(NumberDelay);
        _narrator.SayNext(Content.Sound($"number-{number}"));
        if (number < _goal)
            yield break;
        yield return Wait.While(() => _narrator.IsSpeaking);
        _allCounted.Raise();
    }
}

namespace Playhouse.Games.Dressing;

/// <summary>While the child rests, the hero that waits for clothes gets bored again and again.</summary>
internal sealed class Boredom : Component
{
    private const float FirstSeconds = 3;
    private const float NextSeconds = 12;

    internal CurrentHeroBoredAnimationDispatcher _hero = null!;

    private Routine? _waiting;

    public void Begin()
    {
        End();
        _waiting = StartRoutine(Wait());
    }

    public void End() => _waiting?.Stop();

    private IEnumerator<Wait> Wait()
    {
        yield return Stage.Wait.Seconds(FirstSeconds);
        while (true)
        {
            _hero.Dispatch();
            yield return Stage.Wait.Seconds(NextSeconds);
        }
    }
}

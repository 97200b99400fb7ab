namespace Playhouse.Games.Dressing;

/// <summary>While the child rests, the hero that waits for clothes gets bored again and again.</summary>
internal sealed class IdleReminder : Component
{
    private const float FirstSeconds = 3;
    private const float NextSeconds = 12;

    internal CurrentHeroBoredAnimationDispatcher _hero = null!;

    private Coroutine? _waiting;

    /// <summary>Unless it waits already.</summary>
    public void Begin()
    {
        if (_waiting is not { IsRunning: true })
            _waiting = StartCoroutine(GetBored());
    }

    public void End() => _waiting?.Stop();

    private IEnumerator<Wait> GetBored()
    {
        yield return Wait.Seconds(FirstSeconds);
        while (true)
        {
            _hero.Dispatch();
            yield return Wait.Seconds(NextSeconds);
        }
    }
}

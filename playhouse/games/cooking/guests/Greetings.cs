namespace Playhouse.Games.Cooking;

/// <summary>A guest says hello to a child who comes in, and then, with nothing to do, now and then.</summary>
internal sealed class Greetings : Component
{
    internal CommonCharacterAnimator _animator = null!;

    /// <summary>Average number of seconds between two greetings.</summary>
    internal float _rest = 40;

    /// <summary>Seconds before the first greeting.</summary>
    internal float _delay;

    protected override void OnEnable() => StartCoroutine(GreetAgain());

    protected override void OnDisable() => StopCoroutines();

    private IEnumerator<Wait> GreetAgain()
    {
        yield return Wait.Seconds(_delay);
        while (true)
        {
            if (Touches.AreAtRest && !_animator.IsBusy() && !_animator.IsOpenMouth)
                _animator.PlayHello();
            yield return Wait.Seconds(Chance.Range(_rest * 0.5f, _rest * 1.5f));
        }
    }
}

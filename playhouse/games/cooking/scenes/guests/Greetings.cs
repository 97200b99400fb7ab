namespace Playhouse.Games.Cooking;

/// <summary>A guest with nothing to do says hello now and then.</summary>
internal sealed class Greetings : Component
{
    internal CommonCharacterAnimator _animator = null!;

    /// <summary>Seconds between two of them, on average.</summary>
    internal float _rest = 40;

    protected override void OnEnable() => StartRoutine(GreetAgain());

    protected override void OnDisable() => StopRoutines();

    private IEnumerator<Wait> GreetAgain()
    {
        while (true)
        {
            yield return Wait.Seconds(Chance.Range(_rest * 0.5f, _rest * 1.5f));
            if (Touches.Count == 0 && !_animator.IsBusy() && !_animator.IsOpenMouth)
                _animator.PlayHello();
        }
    }
}

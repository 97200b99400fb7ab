using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Closes all mouths again and again, whenever its filter permits.</summary>
public sealed class CloseMouthDispatcher : Component
{
    internal GlobalGameplayVisualization _characterSetter = null!;
    internal IFilterBehaviour? _filter;

    /// <summary>Seconds between two checks. Read once, as the component wakes.</summary>
    internal float _delay = 1;

    private float _waiter;
    private Coroutine? _coroutine;

    protected override void OnWake() => _waiter = _delay;

    protected override void OnStart() => _coroutine = StartCoroutine(CloseMouths());

    public void StopCloseMouthRoutine() => _coroutine?.Stop();

    public void DispatchCloseMouthAnimation() => _characterSetter.DispatchCloseMouthAnimation();

    private IEnumerator<Wait> CloseMouths()
    {
        while (true)
        {
            yield return Wait.Seconds(_waiter);
            if (_filter.Permits())
                DispatchCloseMouthAnimation();
        }
    }
}

namespace Playhouse.Games.Cooking;

/// <summary>Tells again and again that nothing has happened.</summary>
public sealed class InactivityHandler : Component
{
    /// <summary>Seconds of rest before it tells. Read once, as the component wakes.</summary>
    internal float _inactivityDelay = 5;
    internal readonly SceneEvent _inactive = new();

    private float _waiter;
    private Coroutine? _inactivityRoutine;

    protected override void OnWake() => _waiter = _inactivityDelay;

    /// <summary>Counts from now on.</summary>
    public void StartWaiting()
    {
        StopWaiting();
        _inactivityRoutine = StartCoroutine(TellInactivity());
    }

    public void StopWaiting()
    {
        _inactivityRoutine?.Stop();
        _inactivityRoutine = null;
    }

    private IEnumerator<Wait> TellInactivity()
    {
        while (IsRunning)
        {
            yield return Wait.Seconds(_waiter);
            _inactive.Raise();
        }
    }
}

/*
 * Shows the gate screen and turns the signals that gates share into one of two events, _passed or
 * _notPassed. BeginPassing subscribes, and the first close or answer ends the wait, even a wrong
 * answer after which the gate goes on with a new sum. Disabling ends it with no event.
 */
namespace Playhouse.Shell;

/// <summary>Opens the parental gate, and tells once how it went.</summary>
public sealed class ParentalGatePassing : Component
{
    internal ScreenInternalID _parentalGateId = ScreenIds.ParentGate;
    internal readonly SceneEvent _passed = new();
    internal readonly SceneEvent _notPassed = new();

    protected override void OnDisable() => StopListening();

    public void BeginPassing()
    {
        // A double tap must not be answered twice.
        StopListening();
        if (!GateLock.TryPass())
        {
            _notPassed.Raise();
            return;
        }
        _parentalGateId.Show();
        Signals.Get<ParentGateCloseSignal>().AddListener(OnParentGateClosed);
        Signals.Get<ParentalGatePassedSignal>().AddListener(DispatchPassedState);
    }

    public void OnParentGateClosed() => DispatchPassedState(false);

    public void DispatchPassedState(bool passed)
    {
        // Comes before the event, so that a handler which begins a new passing keeps its new
        // listeners.
        StopListening();
        (passed ? _passed : _notPassed).Raise();
    }

    private void StopListening()
    {
        Signals.Get<ParentGateCloseSignal>().RemoveListener(OnParentGateClosed);
        Signals.Get<ParentalGatePassedSignal>().RemoveListener(DispatchPassedState);
    }
}

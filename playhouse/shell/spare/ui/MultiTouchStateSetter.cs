namespace Playhouse.Shell;

/// <summary>Decides whether more than one finger counts, from its scene on.</summary>
public sealed class MultiTouchStateSetter : Component
{
    internal bool _state;

    protected override void OnWake() => Touches.MultiTouch = _state;
}

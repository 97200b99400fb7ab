namespace Playhouse.Games.MagicSchool;

/// <summary>Raises an event again and again, in real time.</summary>
public sealed class RepetitiveDelayedEventInvoke : Component
{
    internal bool _invokeOnStart;
    internal float _startDelay;
    internal float _invokeDelay = 5;
    internal readonly SceneEvent Event = new();

    private Tween? _startInvokeTween;
    private Sequence? _invokeSequence;

    protected override void OnStart()
    {
        if (_invokeOnStart)
            _startInvokeTween = Tweens.Call(_startDelay, InitializeRepetitiveInvoke).InRealTime();
    }

    protected override void OnDestroy() => StopRepetitiveInvoke();

    /// <summary>The first event comes at once.</summary>
    public void InitializeRepetitiveInvoke()
    {
        _invokeSequence?.Kill();
        _invokeSequence = new Sequence().Call(InvokeEvent).Interval(_invokeDelay).Endless().InRealTime();
    }

    public void StopRepetitiveInvoke()
    {
        _startInvokeTween?.Kill();
        _invokeSequence?.Kill();
    }

    public void InvokeEvent() => Event.Raise();
}

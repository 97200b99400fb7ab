namespace Playhouse.Shell;

/// <summary>The start of its scene is a good moment to ask for a rating.</summary>
public sealed class RateShowSceneProxy : Component
{
    private Tween? _delay;

    protected override void OnStart() =>
        _delay = Tweens.Call(0.2f, Signals.Get<RateShowSceneSignals>().Dispatch).InRealTime().BoundTo(this);

    /// <summary>Cancels the request for a rating that is under way.</summary>
    public void KillTween() => _delay?.Kill();
}

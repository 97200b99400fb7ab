using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Completes after its time. Another start begins the wait anew.</summary>
public sealed class TimerAction : BaseAction
{
    internal TweenUI.Base? tween;

    public override void Start()
    {
        StopPlaying();
        base.Start();
        // Whoever heard of the start may have started it again.
        StopPlaying();
        tween = TweenUI.Delay(time, Complete);
        Run(tween);
    }

    public override void StopPlaying()
    {
        tween?.Stop();
        tween = null;
    }

    public override void Complete()
    {
        var outer = scene.endedTimer;
        scene.endedTimer = this;
        base.Complete();
        scene.endedTimer = outer;
    }
}

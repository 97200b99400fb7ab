using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Plays the frames of its node, or takes one step or one by chance. Frames count from 1 here.</summary>
public sealed class AnimateAction : BaseAction
{
    /// <summary>Seconds before a loop begins anew. <see cref="BaseAction.time"/> is the length of one frame.</summary>
    internal float interval;

    internal bool loop;
    internal bool pingPong;

    /// <summary>Each start shows one by chance.</summary>
    internal bool isRandom;

    /// <summary>Each start shows the next one.</summary>
    internal bool isSequence;

    /// <summary>The steps go back.</summary>
    internal bool reversed;

    internal int fromFrame;

    /// <summary>The last frame, which may be lower than <see cref="fromFrame"/>. All frames play when both are 1.</summary>
    internal int toFrame;

    internal FrameAnimationComponent? animation;
    internal TweenUI.Base? animationTween;

    private int First => Math.Min(fromFrame, animation!.TotalFrames);

    private int Last => fromFrame == 1 && toFrame == 1 ? animation!.TotalFrames : Math.Min(toFrame, animation!.TotalFrames);

    protected override void ReadSettings(Table data)
    {
        interval = data.GetFloat("interval", 0.1f);
        loop = data.Get("loop", false);
        pingPong = data.Get("pingpong", false);
        isRandom = data.Get("random", false);
        isSequence = data.Get("sequence", false);
        fromFrame = Math.Max(data.Get("from", 1), 1);
        toFrame = Math.Max(data.Get("to", 1), 1);
    }

    public override void Start()
    {
        StopPlaying();
        base.Start();
        animation = targetNode.Alive()?.frameAnimationComponent;
        if (animation == null)
            return;
        if (animation.TotalFrames >= 2 && !isSequence && !isRandom)
        {
            Animate(wait: 0);
            return;
        }
        if (isSequence)
            NextSequence();
        else if (isRandom)
            Show(Chance.Range(Math.Min(First, Last), Math.Max(First, Last) + 1));
        Complete();
    }

    public override void Stop()
    {
        base.Stop();
        Show(1);
    }

    public override void StopPlaying()
    {
        animationTween?.Stop();
        animationTween = null;
    }

    public override void ResetAction()
    {
        base.ResetAction();
        reversed = false;
    }

    private void NextSequence()
    {
        var (first, last, shown) = (First, Last, animation!.CurrentFrame + 1);
        var (low, high) = (Math.Min(first, last), Math.Max(first, last));
        if (shown < low || shown > high)
        {
            Show(first);
            return;
        }
        if (low == high)
            return;
        if (IsAtEnd() && pingPong && (loop || !reversed))
            reversed = !reversed;
        if (!IsAtEnd())
            Show(shown + Way());
        else if (loop)
            Show(first);

        int Way() => last > first != reversed ? 1 : -1;
        bool IsAtEnd() => shown == (Way() > 0 ? high : low);
    }

    private void Animate(float wait)
    {
        var (first, last) = (First, Last);
        var steps = Math.Abs(last - first);
        Show(first);
        animationTween = TweenUI.Value(time * steps, wait).From(0).To(steps + 1)
            .OnUpdate(step => Show(first + Math.Min((int)step, steps) * Math.Sign(last - first)))
            .SetPingPong(pingPong)
            .OnStop(() => Show(pingPong ? fromFrame : toFrame))
            .OnComplete(() => EndRound(time * steps));
        Run(animationTween);
    }

    private void EndRound(float seconds)
    {
        if (!loop)
            Complete();
        else if (seconds > 0 || interval > 0)
            Animate(interval);
        else
            Log.Error("Invalid timing for animate action");
    }

    private void Show(int frame) => animation.Alive()?.CurrentFrame = frame - 1;
}

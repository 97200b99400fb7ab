using Playhouse.Gameplay;

namespace Playhouse.Books;

// Playing without an action, as its buttons do.
public sealed partial class TimelineComponent
{
    /// <summary>The tag on tweens of actions that play a timeline.</summary>
    internal const string ActionTag = "timeline";

    public bool IsPlaying() => tween != null;

    /// <summary>
    /// From a time to the end; from the beginning when there is nothing left. Nodes with keys then stand where they stood.
    /// </summary>
    /// <param name="onComplete">Doesn't come when somebody ends it before.</param>
    public void Play(float startTime, Action? onComplete)
    {
        currentTime = startTime;
        foreach (var track in timelines ?? [])
            track.Remember();
        Pause();
        TweenUI.Stop(this, ActionTag);
        if (currentTime < 0 || currentTime >= TotalTime)
            currentTime = 0;
        var playback = TweenUI.Value(TotalTime - currentTime).From(currentTime).To(TotalTime).OnUpdate(SetTime);
        tween = playback;
        playback.OnComplete(() =>
        {
            tween = null;
            foreach (var track in timelines ?? [])
                track.PutBack();
            onComplete?.Invoke();
        }).Start();
    }

    public void Resume(Action? onComplete) => Play(currentTime, onComplete);

    public void Pause()
    {
        var playback = tween;
        tween = null;
        playback?.Stop();
    }

    /// <summary>A clip goes back to its first frame.</summary>
    public void Stop()
    {
        Pause();
        currentTime = 0;
        SetFrame(0);
    }
}

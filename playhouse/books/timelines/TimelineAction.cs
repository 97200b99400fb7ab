/*
 * Drives a timeline with a tween of its own instead of the component's playback. Start ends what
 * this action was playing; Play then stops others on the same timeline, settles the range and runs
 * one tween, over frames for a clip and over seconds for keys. Actions with the same target stop
 * each other through StopPlaying, so the last to start wins.
 */
using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Plays its node's timeline, or a part of it.</summary>
public sealed class TimelineAction : BaseAction
{
    internal bool loop;
    internal bool pingPong;

    /// <summary>Frames of a clip count from 0, keys of properties in whole seconds. With both at 0, all of it plays.</summary>
    internal int fromFrame;

    internal int toFrame;

    /// <summary>2 is twice as fast.</summary>
    internal float speed = 1;

    internal bool isPlaying;
    internal TimelineComponent? timeline;
    internal TweenUI.Base? tween;

    protected override void ReadSettings(Table data)
    {
        loop = data.Get("loop", false);
        pingPong = data.Get("pingpong", false);
        fromFrame = Math.Max(data.GetInt("from", 0), 0);
        toFrame = Math.Max(data.GetInt("to", 0), 0);
        // Durations are divided by the speed, so it must stay above 0.
        speed = Calc.Clamp(data.GetFloat("speed", 1), 0.001f, 100);
    }

    public override void Start()
    {
        StopPlaying();
        timeline = targetNode.Alive()?.Get<TimelineComponent>();
        if (timeline is { HasData: true })
            Play(timeline);
        base.Start();
    }

    public override void StopPlaying()
    {
        isPlaying = false;
        // The field is emptied before the tween stops, so whatever runs during Stop finds this
        // action idle.
        var playing = tween;
        tween = null;
        playing?.Stop();
    }

    private void Play(TimelineComponent timeline)
    {
        foreach (var other in scene.allSceneActions)
            if (other is TimelineAction { isPlaying: true } rival && rival.targetNode == targetNode)
                rival.StopPlaying();
        timeline.Pause();
        TweenUI.Stop(timeline, TimelineComponent.ActionTag);
        isPlaying = true;
        var (from, to) = (fromFrame, toFrame);
        // A clip of 10 frames gets 0 to 9. Keys that end at 2.5 seconds get 3, which PlaySeconds
        // cuts back to 2.5.
        if (from == 0 && to == 0)
            to = timeline.IsSWF ? timeline.FramesCount - 1 : (int)MathF.Ceiling(timeline.TotalTime);
        tween = timeline.IsSWF ? PlayFrames(timeline, from, to) : PlaySeconds(timeline, from, to);
        tween.SetPingPong(pingPong).SetLoop(loop).OnComplete(Complete);
        Run(tween, timeline, TimelineComponent.ActionTag);
    }

    /// <summary>Each frame for the same time, backward too.</summary>
    private TweenUI.Base PlayFrames(TimelineComponent timeline, int from, int to)
    {
        var (low, high) = (Math.Min(from, to), Math.Max(from, to));
        var count = high - low + 1;
        timeline.SetFrame(from);
        var isForward = to > from;
        // From 2 to 4 the count is 3: a share of 0.5 gives 3.5, so frame 3. A share of 1 gives 5,
        // which the clamp brings back to 4.
        return TweenUI.Value(count / timeline.FrameRate / speed).From(isForward ? 0 : 1).To(isForward ? 1 : 0)
            .OnUpdate(share => timeline.SetFrame(Math.Clamp((int)MathF.Floor(count * share + low), low, high)));
    }

    private TweenUI.Base PlaySeconds(TimelineComponent timeline, int from, int to)
    {
        var start = MathF.Min(Math.Min(from, to), timeline.TotalTime);
        var end = MathF.Min(Math.Max(from, to), timeline.TotalTime);
        timeline.SetTime(start);
        return TweenUI.Value((end - start) / speed).From(start).To(end).OnUpdate(timeline.SetTime);
    }
}

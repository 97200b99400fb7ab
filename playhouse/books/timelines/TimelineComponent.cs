using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Moves nodes in time: by keys of their properties, or by a vector clip that places its shapes anew in every frame.</summary>
public sealed partial class TimelineComponent : BaseComponent
{
    /// <summary>Null when its record has none.</summary>
    internal Timeline[]? timelines;

    /// <summary>Null while no clip is loaded.</summary>
    internal SwfData? swfData;

    /// <summary>Null while it doesn't play by itself.</summary>
    internal TweenUI.Base? tween;

    internal float currentTime;

    public bool HasData => timelines != null || swfData != null;

    public bool IsSWF => swfData != null;

    /// <summary>The frames of a clip in a second.</summary>
    public float FrameRate { get; private set; }

    /// <summary>In seconds.</summary>
    public float TotalTime { get; private set; }

    /// <summary>The number of frames of a clip.</summary>
    public int FramesCount { get; private set; }

    public int CurrentFrame => swfData?.currentFrame ?? 0;

    public float CurrentTime => currentTime;

    public override void Initialize(Table data)
    {
        if (data["swf"] is string clip)
        {
            node!.player.assetsManager.Register<Table>(this, clip, TakeClip);
            return;
        }
        if (data.GetTable("timeline") is { } tracks)
            ReadTracks(tracks);
        data.Remove("timeline");
    }

    public override void Reset()
    {
        foreach (var track in timelines ?? [])
            track.FindTarget(node!.project);
        swfData?.FindShapes(node!);
    }

    /// <summary>Shows how everything is at this time.</summary>
    public void SetTime(float time)
    {
        currentTime = time;
        foreach (var track in timelines ?? [])
            track.Show(time);
        if (swfData != null)
            SetFrame((int)Calc.Clamp(MathF.Floor(FrameRate * time), 0, FramesCount - 1));
    }

    /// <summary>Shows a frame of the clip, counted from 0.</summary>
    public void SetFrame(int frame) => swfData?.Show(Math.Clamp(frame, 0, Math.Max(FramesCount - 1, 0)));

    protected override void OnEnable()
    {
        swfData?.Forget();
        SetTime(0);
        swfData?.Forget();
    }

    protected override void OnDisable() => Stop();

    private void TakeClip(Table? clip)
    {
        swfData = null;
        if (clip == null)
            return;
        var data = new SwfData(clip);
        if (data.framesCount <= 0 || data.frameRate <= 0)
            throw new FormatException($"a clip can't have {data.framesCount} frames at {data.frameRate} in a second");
        swfData = data;
        FramesCount = data.framesCount;
        FrameRate = data.frameRate;
        TotalTime = data.framesCount / data.frameRate;
    }

    private void ReadTracks(Table tracks)
    {
        var read = new List<Timeline>();
        foreach (var (id, properties) in tracks)
            if (id is int target && properties is Table table)
                foreach (var (key, keys) in table)
                    if (keys is List<object?> { Count: > 0 } list)
                        read.Add(new Timeline(target, $"{key}", list));
        timelines = [.. read];
        TotalTime = read.SelectMany(static track => track.timeline).Select(static key => key.time).Append(0).Max();
    }
}

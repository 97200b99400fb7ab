namespace Playhouse.Books;

/// <summary>Shows one of several meshes, each with its own pictures.</summary>
public sealed class FrameAnimationComponent : MeshComponent
{
    /// <summary>The frame that is shown at the start and after a reset.</summary>
    internal int defaultFrame;

    private int _currentFrame = -1;

    public int TotalFrames => Looks.Length;

    /// <summary>From 0 on; -1 before the first one is shown.</summary>
    public int CurrentFrame
    {
        get => _currentFrame;
        set
        {
            if (TotalFrames == 0)
                return;
            value = Math.Clamp(value, 0, TotalFrames - 1);
            if (_currentFrame == value)
                return;
            _currentFrame = value;
            Show(Looks[value]);
        }
    }

    public override void Reset()
    {
        base.Reset();
        CurrentFrame = defaultFrame;
    }

    private protected override MeshLook[] CreateMesh(Table data)
    {
        var shader = GetShaderName(data);
        var frames = data.GetTables("frames").Select(frame => ReadLook(frame, shader)).ToArray();
        defaultFrame = Math.Clamp(data.Get("default_frame", 0), 0, Math.Max(frames.Length - 1, 0));
        return frames;
    }
}

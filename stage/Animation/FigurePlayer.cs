namespace Stage;

/// <summary>
/// Moves the parts of the figure that it sits on. It holds only what the clips in play move, and puts that back into its
/// rest pose when the next ones don't move it; all the rest is free for tweens, physics and code. Switched off, it leaves the pose as it
/// is.
/// </summary>
public abstract class FigurePlayer : Component
{
    private Pose? _pose;
    private bool _wasReset;

    private protected FigurePlayer() { }

    /// <summary>1 is as written; 0 stands still.</summary>
    public float Speed { get; set; } = 1;

    internal int RunnerSlot { get; set; } = -1;

    private protected abstract ReadOnlySpan<Playback> Playbacks { get; }

    internal override void Enter()
    {
        _pose ??= new Pose(SceneObject);
        SceneObject.Host.Animators.Add(this);
    }

    internal override void Leave() => SceneObject.Host.Animators.Remove(this);

    internal virtual void Advance(float seconds)
    {
        foreach (var playback in Playbacks)
            playback.Advance(seconds, this);
    }

    internal void Show()
    {
        if (_pose == null)
            return;
        var (changed, blends) = (_wasReset, false);
        _wasReset = false;
        foreach (var playback in Playbacks)
        {
            changed |= playback.Prepare(_pose);
            blends |= playback.IsBlending;
        }
        if (changed)
            Hold(_pose, blends);
        foreach (var playback in Playbacks)
            playback.Write(_pose);
        _pose.Apply();
    }

    /// <summary>At once, everything that clips moved stands as it was drawn.</summary>
    private protected void Rest()
    {
        _pose?.Reset();
        _wasReset = true;
    }

    /// <summary>The copy is to begin as the figure was drawn, not in the middle of a movement.</summary>
    internal override void CopyBasics(Component source)
    {
        base.CopyBasics(source);
        // The parts' own places are copied after this; their switches were before.
        ((FigurePlayer)source).Rest();
        CopySwitches(source.SceneObject, SceneObject);
    }

    private void Hold(Pose pose, bool keep)
    {
        foreach (var playback in Playbacks)
            if (playback is { Bound: not null, IsSeen: true })
                pose.Want(playback.Bound);
        pose.Hold(keep);
    }

    private static void CopySwitches(SceneObject source, SceneObject copy)
    {
        for (var i = 0; i < source.Transform.Children.Count; i++)
        {
            copy.Child(i).Active = source.Child(i).Active;
            CopySwitches(source.Child(i), copy.Child(i));
        }
    }
}

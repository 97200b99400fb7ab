namespace Stage;

/// <summary>Moves all running tweens, in the order in which they were made.</summary>
internal sealed class TweenRunner(Host host)
{
    private readonly TweenList _frames = new();
    private readonly TweenList _steps = new();

    public void Add(Tween tween) => (tween.Settings.IsInSteps ? _steps : _frames).Add(tween);

    public void Advance() => _frames.Advance(host.Clock.FrameTime, host.Clock.UnscaledFrameTime);

    /// <summary>Moves those that run in the physics steps.</summary>
    public void AdvanceStep() => _steps.Advance(host.Clock.FrameTime, host.Clock.FrameTime);

    /// <param name="targetOrId">Null for all tweens.</param>
    public void ForEach(object? targetOrId, Action<Tween> action)
    {
        _frames.ForEach(targetOrId, action);
        _steps.ForEach(targetOrId, action);
    }
}

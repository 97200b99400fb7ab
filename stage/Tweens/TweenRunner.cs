namespace Stage;

/// <summary>Moves all running tweens, in the order in which they were made.</summary>
internal sealed class TweenRunner(Host host)
{
    public Host Host => host;

    public void Advance() { }

    /// <summary>Those that run in the physics step.</summary>
    public void AdvanceStep() { }
}

namespace Stage.Tests;

/// <summary>A window that nobody sees, for the hosts of several tests, one after the other.</summary>
public sealed class OffscreenWindow : IDisposable
{
    public HostOptions Options { get; } = new() { Window = new(new WindowOptions { Offscreen = true }), DrawsOnlyShots = true };

    public void Dispose() => Options.Window!.Dispose();
}

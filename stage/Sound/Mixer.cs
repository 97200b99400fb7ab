namespace Stage;

/// <summary>Mixes all sounding sources for the device, or silently in step with the host's clock.</summary>
internal sealed class Mixer(Host host) : IDisposable
{
    public Host Host => host;

    /// <summary>Once a frame.</summary>
    public void Advance(float seconds) { }

    /// <summary>The mix stands still while the app is paused.</summary>
    public void Pause(bool paused) { }

    public void Dispose() { }
}

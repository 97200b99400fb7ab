namespace Stage;

/// <summary>Loads packs on worker threads and hands their pictures, sounds and texts to the game's thread.</summary>
internal sealed class ContentLoader(Host host)
{
    public Host Host => host;

    /// <summary>Completes what the workers have finished.</summary>
    public void Advance() { }
}

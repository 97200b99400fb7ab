namespace Stage;

/// <summary>Poses all figures, calls the events of their clips, then applies constraints.</summary>
internal sealed class AnimatorRunner(Host host)
{
    public Host Host => host;

    public void Advance() { }
}

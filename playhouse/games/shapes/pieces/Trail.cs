namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public sealed class Trail : Component
{
    internal ParticleEmitter? Particles;

    public Transform? Source { get; set; }

    public void Play() { }

    public void Stop() { }
}

namespace Playhouse.Games.Shapes;

/// <summary>Particles that something leaves behind.</summary>
public sealed class Trail : Component
{
    internal ParticleEmitter? Particles;

    /// <summary>What it follows.</summary>
    public Transform? Source { get; set; }

    public bool IsPlaying => Particles?.IsPlaying == true;

    /// <summary>Something has it still, or its last particles are seen.</summary>
    public bool IsBusy => IsPlaying || Source != null;

    protected override void OnLateFrame()
    {
        if (Source != null)
            Transform.Position = Source.Position;
    }

    public void Play() => Particles?.Play();

    public void Stop() => Particles?.Stop();
}

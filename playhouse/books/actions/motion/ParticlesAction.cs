namespace Playhouse.Books;

/// <summary>Lets the particles of its node fly, for its time or until it is stopped.</summary>
public sealed class ParticlesAction : BaseAction
{
    private ParticlesComponent? Particles => targetNode.Alive()?.particlesComponent;

    /// <summary>What flies from the beginning is there when the page is first seen.</summary>
    public override void Awake()
    {
        base.Awake();
        if (autoStart && parent is not ComponentAction)
            Particles?.PrewarmIfNeeded();
    }

    public override void InvokeMethod(string? name)
    {
        if (name == "Pause" && Particles is { } particles)
        {
            particles.Stop();
            Complete();
        }
        base.InvokeMethod(name);
    }

    public override void Start()
    {
        Particles?.Play(time, Complete);
        base.Start();
    }

    public override void StopPlaying() => Particles?.Stop();

    public override void Pause()
    {
        base.Pause();
        Particles?.Pause();
    }

    public override void Unpause()
    {
        base.Unpause();
        Particles?.UnPause();
    }
}

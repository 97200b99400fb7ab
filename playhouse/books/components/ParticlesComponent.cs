using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Lets many small pictures fly when an action says so: snow, sparks, bubbles.</summary>
public sealed partial class ParticlesComponent : MeshComponent
{
    private const string CompleteTag = "complete";

    /// <summary>Null until it has a picture.</summary>
    internal ParticleEmitter? particleSystem;

    /// <summary>It flies until it is stopped or its time is over.</summary>
    internal bool playing;

    public float MaxLifeTime => maxLifeTime;

    public override int RendererSortingOrder
    {
        get => base.RendererSortingOrder;
        set
        {
            base.RendererSortingOrder = value;
            particleSystem?.Order = value;
        }
    }

    /// <summary>Shots end by themselves, or after a time. What flies all the time ends only after a time, if there is one.</summary>
    public void Play(float time, Action? onComplete)
    {
        if (particleSystem == null)
            return;
        if (node is { visible: false })
        {
            node.Opacity = 1;
            node.Visible = true;
        }
        if (shots)
        {
            Shoot(shotsCount, time, onComplete);
            return;
        }
        playing = true;
        PrewarmIfNeeded();
        particleSystem.Play();
        TweenUI.Stop(this, CompleteTag);
        if (time > 0)
            TweenUI.Delay(time, () =>
            {
                Stop();
                onComplete?.Invoke();
            }).RealTime.Tags(CompleteTag).Start(this);
    }

    /// <summary>Lets no more particles fly. Those in the air finish.</summary>
    public void Stop()
    {
        TweenUI.Stop(this);
        particleSystem?.Stop();
        playing = false;
    }

    /// <summary>Its time stands still, while what flies goes on.</summary>
    public void Pause() => TweenUI.Pause(this);

    public void UnPause()
    {
        TweenUI.Unpause(this);
        if (playing)
            particleSystem?.Play();
    }

    /// <summary>Spreads the particles out as if they had flown for long, if the record asks for that and none fly yet.</summary>
    public void PrewarmIfNeeded()
    {
        if (!prewarm || particleSystem is not { Count: 0 } waiting)
            return;
        Turn(Transform.Rotation);
        waiting.Simulate(maxLifeTime);
    }

    public override void Reset() => playing = false;

    /// <summary>What flies finishes, though the node is going to be destroyed.</summary>
    internal void LetFly()
    {
        // It may have begun in this moment.
        if (playing && particleSystem is { Count: 0 } waiting)
            waiting.Simulate(ShortestStep);
        if (particleSystem is not { Count: > 0 } flying)
            return;
        Stop();
        flying.SceneObject.SetParent(node!.scene.SceneObject);
        flying.SceneObject.Destroy(maxLifeTime);
        particleSystem = null;
    }

    protected override void OnStep()
    {
        if (drift == Vector3.Zero || particleSystem == null)
            return;
        var reach = drift * Clock.FrameTime;
        foreach (ref var particle in particleSystem.Particles)
            particle.Velocity += new Vector3(
                Chance.Range(-reach.X, reach.X), Chance.Range(-reach.Y, reach.Y), Chance.Range(-reach.Z, reach.Z));
    }

    protected override void OnLateFrame()
    {
        if (particleSystem == null)
            return;
        // Switched off, it would forget what flies.
        particleSystem.Color = IsShown ? color : default(Color);
        if (Transform.Rotation != _rotation)
            Turn(Transform.Rotation);
    }

    protected override void OnDestroy() => TweenUI.Stop(this);

    private void Shoot(int left, float time, Action? onComplete)
    {
        particleSystem?.Emit(shotsParticles);
        var goesOn = left is <= 0 or >= 2;
        if (time > 0)
        {
            time -= shotsStep;
            goesOn &= time > 0;
        }
        if (goesOn)
            TweenUI.Delay(shotsStep, () => Shoot(left - 1, time, onComplete)).Start(this);
        else if (onComplete != null)
            TweenUI.Delay(shotsStep, onComplete).Start(this);
    }
}

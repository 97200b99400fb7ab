using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>Water that a boat throws up, from when it is put on the sea until the scene ends.</summary>
public abstract class BoatWaterEffect : Component
{
    private protected bool CanPool { get; private set; }

    private protected abstract ReadOnlySpan<ParticleEmitter> Emitters { get; }

    protected override void OnStart() => ListenUntilDestroyed(SceneTransition.OnSceneLoadStart, DisablePooling);

    public void InitializeParticles() => SetPooling(true);

    public void DisablePooling() => SetPooling(false);

    private void SetPooling(bool isOn)
    {
        CanPool = isOn;
        foreach (var emitter in Emitters)
            emitter.SceneObject.Active = isOn;
    }
}

namespace Playhouse.Games.Cars;

/// <summary>A splash that goes by itself.</summary>
public sealed class GooParticleDestroy : Component
{
    internal float _time = 0.5f;

    protected override void OnStart() => SceneObject.Destroy(_time);
}

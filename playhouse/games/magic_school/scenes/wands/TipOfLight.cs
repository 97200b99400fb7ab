namespace Playhouse.Games.MagicSchool;

/// <summary>Leaves stars behind while it is switched on. They live on when it isn't.</summary>
public sealed class TipOfLight : Component
{
    internal ParticleEmitter _stars = null!;

    protected override void OnEnable()
    {
        Follow();
        _stars.Play();
    }

    protected override void OnDisable() => _stars.Stop();

    protected override void OnLateFrame() => Follow();

    private void Follow() => _stars.Transform.Position = Transform.Position;
}

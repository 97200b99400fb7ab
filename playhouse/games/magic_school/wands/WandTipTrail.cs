namespace Playhouse.Games.MagicSchool;

/// <summary>Leaves stars behind while it is switched on. They live on when it isn't.</summary>
internal sealed class WandTipTrail : Component
{
    internal ParticleEmitter _stars = null!;

    protected override void OnDisable() => _stars.Stop();

    protected override void OnLateFrame()
    {
        // Played from here and not from OnEnable, when it may still be where the last line ended.
        _stars.Transform.Position = Transform.Position;
        _stars.Play();
    }
}

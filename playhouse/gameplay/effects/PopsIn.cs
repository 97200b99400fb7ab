namespace Playhouse.Gameplay;

/// <summary>Grows out of nothing whenever it is switched on.</summary>
internal sealed class PopsIn : Component
{
    internal float _delay;

    protected override void OnEnable()
    {
        Tweens.Kill(Transform);
        Transform.Scale = Vector3.Zero;
        Transform.ScaleTo(1, 0.4f).Ease(Ease.OutBack).Delay(_delay);
    }
}

namespace Playhouse.Gameplay;

/// <summary>Grows out of nothing, to the size that its scene gave it, whenever it is switched on.</summary>
public sealed class PopsIn : Component
{
    internal float _delay;

    private Vector3 _size;

    protected override void OnWake() => _size = Transform.Scale;

    protected override void OnEnable()
    {
        Tweens.Kill(Transform);
        Transform.Scale = Vector3.Zero;
        Transform.ScaleTo(_size, 0.4f).Ease(Ease.OutBack).Delay(_delay);
    }
}

namespace Playhouse.Gameplay;

/// <summary>Grows out of nothing, to the size that its scene gave it, whenever it is switched on.</summary>
public sealed class PopInOnEnable : Component
{
    internal float _delay;

    /// <summary>The point out of which it grows, from its own middle.</summary>
    internal Vector2 _root;

    private const float Seconds = 0.4f;

    private Vector3 _size;
    private Vector3 _place;

    protected override void OnWake() => (_size, _place) = (Transform.Scale, Transform.LocalPosition);

    protected override void OnEnable()
    {
        Tweens.Kill(Transform);
        Transform.Scale = Vector3.Zero;
        Transform.ScaleTo(_size, Seconds).Ease(Ease.OutBack).Delay(_delay);
        if (_root == Vector2.Zero)
            return;
        Transform.LocalPosition = _place + (_root.X * _size.X, _root.Y * _size.Y, 0);
        Transform.MoveLocalTo(_place, Seconds).Ease(Ease.OutBack).Delay(_delay);
    }
}

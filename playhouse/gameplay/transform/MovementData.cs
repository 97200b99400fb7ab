namespace Playhouse.Gameplay;

/// <summary>A steady movement. Whoever shares it also shares changes of its speed.</summary>
public class MovementData : Asset
{
    internal Vector2 _direction = (1, 0);

    /// <summary>Units a second along <see cref="_direction"/>.</summary>
    internal float _speed = 5;

    private float? _changedSpeed;

    public Vector2 Direction => _direction;

    /// <summary>The present one.</summary>
    public float Speed => _changedSpeed ?? _speed;

    public float DefaultSpeed => _speed;

    public void ChangeSpeed(float speed) => _changedSpeed = speed;
}

namespace Playhouse.Gameplay;

/// <summary>Glides to each new position in the same time, slower towards its end.</summary>
public sealed class SmoothDisplacement : Component, IPositionSetter
{
    /// <summary>Seconds. Up to about 0.08 it feels held by the finger that it follows, above that towed.</summary>
    internal float _speed = 0.2f;

    private RetargetableTween? _retargetableTween;

    public bool IsMoving => _retargetableTween is { IsMoving: true };

    protected override void OnDestroy() => Stop();

    public void SetPosition(Vector2 position) => (_retargetableTween ??= new RetargetableTween(Transform)).To(position, _speed);

    /// <summary>Takes it to its goal at once.</summary>
    public void Finish() => _retargetableTween?.Finish();

    /// <summary>Leaves it where it is.</summary>
    public void Stop() => _retargetableTween?.Stop();
}

namespace Playhouse.Gameplay;

/// <summary>Glides to each new position in the same time, slower towards its end.</summary>
public sealed class SmoothDisplacement : Component, IPositionSetter
{
    /// <summary>Seconds. Up to about 0.08 it feels held by the finger that it follows, above that towed.</summary>
    internal float _speed = 0.2f;

    private Glide? _glide;

    public bool IsMoving => _glide is { IsMoving: true };

    protected override void OnDestroy() => Stop();

    public void SetPosition(Vector2 position) => (_glide ??= new Glide(Transform)).To(position, _speed);

    /// <summary>Takes it to its goal at once.</summary>
    public void Finish() => _glide?.Finish();

    /// <summary>Leaves it where it is.</summary>
    public void Stop() => _glide?.Stop();
}

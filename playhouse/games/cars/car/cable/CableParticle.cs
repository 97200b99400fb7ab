namespace Playhouse.Games.Cars;

/// <summary>A point of a rope, which moves on by itself or is pinned to something.</summary>
public sealed class CableParticle(Vector3 place)
{
    // Bodies are drawn between two physics steps.
    private const float Ahead = 0.5f;

    private Vector3 _oldPosition = place;
    private Transform? _boundTo;
    private Body? _boundRigid;

    public Vector3 Position { get; internal set; } = place;

    /// <summary>The way that it went in the last physics step.</summary>
    public Vector3 Velocity => Position - _oldPosition;

    public bool IsFree() => _boundTo == null;

    public bool IsBound() => _boundTo != null;

    public void Bind(Transform to)
    {
        (_boundTo, _boundRigid) = (to, to.Get<Body>());
        _oldPosition = Position = to.Position;
    }

    public void UnBind() => (_boundTo, _boundRigid) = (null, null);

    public void UpdatePosition(Vector3 place)
    {
        _oldPosition = Position;
        Position = place;
    }

    /// <param name="fall">What a free point gains by its weight in a physics step.</param>
    internal void Step(Vector3 fall)
    {
        if (_boundTo == null)
            UpdatePosition(Position + Velocity + fall);
        else if (_boundTo.IsGone)
            UnBind();
        else
            UpdatePosition(_boundTo.Position + (Vector3)((_boundRigid?.Velocity ?? default) * (HostClock.StepTime * Ahead)));
    }
}

namespace Playhouse.Games.Boats;

/// <summary>Goes only a share of its target's way, as things do that are farther away.</summary>
public class LinkPositionParallax : LinkPosition
{
    internal float xValue = 0.5f;
    internal float yValue = 0.5f;

    /// <summary>Where the target was at first.</summary>
    private protected Vector3 _tOffset;

    public float XValue { get => xValue; set => xValue = value; }

    public float YValue { get => yValue; set => yValue = value; }

    protected override void OnStart()
    {
        _offset = Transform.Position;
        _tOffset = target?.Position ?? Vector3.Zero;
    }

    public override void UpdatePosition()
    {
        if (target.Alive() is { } leader)
            Place((_offset.X + Way(leader).X, _offset.Y + Way(leader).Y, 0));
    }

    private protected Vector2 Way(Transform leader) =>
        ((leader.Position.X - _tOffset.X) * xValue, (leader.Position.Y - _tOffset.Y) * yValue);
}

namespace Playhouse.Gameplay;

/// <summary>Lets an object that leaves an area on one side come in again on the other.</summary>
public sealed class ObjectPositionRepeater : Component, IMovementBehaviour
{
    /// <summary>Null for its own object.</summary>
    internal Transform? _transform;
    internal RepeatPositionData _repeatPositionData = null!;
    internal readonly SceneEvent _onReplacedEvent = new();

    private bool _isWatching;

    /// <summary>The object's position in the space that its data names, at depth 0.</summary>
    public Vector2 ObjectPosition
    {
        get => _repeatPositionData.IsLocalPosition ? Moved.LocalPosition : Moved.Position;
        set
        {
            if (_repeatPositionData.IsLocalPosition)
                Moved.LocalPosition = value;
            else
                Moved.Position = value;
        }
    }

    private Transform Moved => _transform ?? Transform;

    /// <summary>It wraps after all movements of the frame, so that the object is never seen outside.</summary>
    protected override void OnLateFrame()
    {
        if (!_isWatching)
            return;
        var (position, reach) = (ObjectPosition, _repeatPositionData.MaxAxisDistance);
        var wrapped = new Vector2(Wrap(position.X, reach.X), Wrap(position.Y, reach.Y));
        if (wrapped == position)
            return;
        ObjectPosition = wrapped;
        _onReplacedEvent.Raise();
    }

    public void Begin() => _isWatching = true;

    public void End() => _isWatching = false;

    private static float Wrap(float place, float reach) =>
        reach > 0 && MathF.Abs(place) > reach ? place - MathF.CopySign(2 * reach, place) : place;
}

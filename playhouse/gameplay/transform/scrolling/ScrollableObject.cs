namespace Playhouse.Gameplay;

/// <summary>Works out where a pointer leads its object. It moves nothing: an <see cref="IPositionSetter"/> that listens does.</summary>
public sealed class ScrollableObject : Component, IScrollableBehaviour
{
    /// <summary>Null for its own object.</summary>
    internal Transform? _selfTransform;
    internal ScrollableData _scrollableData = null!;
    internal readonly SceneEvent<Vector2> _onScroll = new();
    internal readonly SceneEvent<Vector2> _onEndScroll = new();

    private Vector2 _contentBeginPosition;
    private Vector2 _touchPosition;

    private Vector2 Place => (_selfTransform ?? Transform).Position;

    public void BeginScroll(Vector2 position) => (_contentBeginPosition, _touchPosition) = (Place, position);

    public void Scroll(Vector2 position)
    {
        var target = _contentBeginPosition - (position - _touchPosition) * _scrollableData.DragMultiplier;
        _onScroll.Raise(_scrollableData.GetCurrentDirectionValues(Place, target));
    }

    /// <param name="position">Doesn't count: listeners get the object's own.</param>
    public void EndScroll(Vector2 position) => _onEndScroll.Raise(Place);
}

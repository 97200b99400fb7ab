namespace Playhouse.Gameplay;

/// <summary>Tells the way of each swipe that its filter permits.</summary>
public sealed class SwipeDetector : Component, ISwipeBehaviour
{
    internal IConditionFilterBehaviour<Vector2>? _filter;

    /// <summary>Raised with a way of length 1, or 0 when the finger left where it had come down.</summary>
    internal readonly SceneEvent<Vector2> _swiped = new();

    /// <summary>Null while none has begun: a finger that something on the object has answered is only heard to leave.</summary>
    private Vector2? _startPosition;

    public void BeginSwipe(Vector2 position)
    {
        _filter?.SetCondition(position);
        _startPosition = position;
    }

    public void EndSwipe(Vector2 position)
    {
        if (_startPosition is { } start && _filter.Permits())
            _swiped.Raise((position - start).Normalized);
        _startPosition = null;
    }
}

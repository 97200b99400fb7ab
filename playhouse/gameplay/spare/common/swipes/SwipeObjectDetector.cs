using System.Diagnostics.CodeAnalysis;

namespace Playhouse.Gameplay;

/// <summary>
/// Tells which object was swiped, and which way. A swipe that begins beside everything still belongs to the object of the last one.
/// </summary>
public sealed class SwipeObjectDetector : Component, ISwipeBehaviour
{
    internal IConditionFilterBehaviour<Vector2>? _filter;

    /// <summary>Converts pixels into points of the world. Without one, positions are points of the world already.</summary>
    internal IValueTransferer<Vector2, Vector2>? _screenToWorld;
    internal int _layers = ObjectLayers.Everything;
    internal readonly SceneEvent<(SceneObject Swiped, Vector2 Way)> _swiped = new();

    private Vector2 _startPosition;
    private SceneObject? _swipedObject;

    public void BeginSwipe(Vector2 position)
    {
        _filter?.SetCondition(position);
        if (TryGetSwipedObject(_screenToWorld?.Transfer(position) ?? position, out var swiped))
            _swipedObject = swiped.SceneObject;
        _startPosition = position;
    }

    /// <summary>Of all that lie at a point of the world, the topmost counts.</summary>
    public bool TryGetSwipedObject(Vector2 point, [NotNullWhen(true)] out Transform? swiped)
    {
        swiped = ColliderQuery.Topmost(point, _layers)?.Transform;
        return swiped != null;
    }

    public void EndSwipe(Vector2 position)
    {
        if (_filter.Permits() && _swipedObject.Alive() is { } swiped)
            _swiped.Raise((swiped, (position - _startPosition).Normalized));
    }
}

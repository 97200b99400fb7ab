namespace Playhouse.Gameplay;

/// <summary>Keeps what the scroll tells its modifiers.</summary>
public abstract class BaseScrollModifier : IScrollModifier
{
    protected ScrollType _scrollType;
    protected Transform[] _childObjects = [];
    protected float _distanceBetweenObjects;
    protected ScrollDirection _scrollDirection = null!;

    public virtual void SetScrollType(ScrollType currentScrollType) => _scrollType = currentScrollType;

    public virtual void UpdateContentPosition() => OnUpdateContentPosition();

    public virtual void SetScrollingObjects(Transform[] currentChildObjects)
    {
        _childObjects = currentChildObjects;
        OnInitChilds();
    }

    public virtual void SetDistanceBetweenObjects(float distance) => _distanceBetweenObjects = distance;

    public virtual void SetScrollDirection(ScrollDirection scrollDirection) => _scrollDirection = scrollDirection;

    protected virtual void OnUpdateContentPosition() { }

    protected virtual void OnInitChilds() { }

    /// <summary>Where a point of the world lies along the row; the center is 0.</summary>
    protected float Along(Vector3 position) => _scrollDirection.GetCurrentVector(position, _scrollType);
}

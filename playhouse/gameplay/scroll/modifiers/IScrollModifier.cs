namespace Playhouse.Gameplay;

/// <summary>Something that a scroll does besides moving.</summary>
public interface IScrollModifier
{
    void SetScrollType(ScrollType currentScrollType);

    /// <summary>Called at every step of the content.</summary>
    void UpdateContentPosition();

    /// <summary>Called after every layout, and after all other settings. An object's id is its index.</summary>
    void SetScrollingObjects(Transform[] currentChildObjects);

    void SetDistanceBetweenObjects(float distance);

    void SetScrollDirection(ScrollDirection scrollDirection);
}

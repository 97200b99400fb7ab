/*
 * Places an object sideways from _relatedTransform, at a distance that derived classes pass at
 * their start.
 */
namespace Playhouse.Core;

/// <summary>Stands beside something else.</summary>
public class BaseRelatedPosition : Component
{
    internal Transform _relatedTransform = null!;

    public virtual void SetPositionX(float deltaX) => Transform.SetPositionX(_relatedTransform.Position.X + deltaX);
}

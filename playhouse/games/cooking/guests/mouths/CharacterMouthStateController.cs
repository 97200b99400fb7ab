/*
 * Passes colliders on to the guest's animator as requests to open or close the mouth, provided
 * that their object can be eaten and is being dragged.
 */
namespace Playhouse.Games.Cooking;

/// <summary>Opens a guest's mouth for food that comes near in the child's hand.</summary>
public sealed class CharacterMouthStateController : Component
{
    internal CommonCharacterAnimator _animator = null!;

    public void OpenMouth(Collider collidedObject)
    {
        if (IsObjectEatable(collidedObject))
            _animator.OpenMouth();
    }

    public void CloseMouth(Collider collidedObject)
    {
        // Food that was let go fails the check, so its leaving doesn't close the mouth.
        if (IsObjectEatable(collidedObject))
            _animator.CloseMouth();
    }

    public bool IsObjectEatable(Collider collidedObject) =>
        collidedObject.SceneObject.Get<IEatable>()?.CanEat() == true
        && collidedObject.SceneObject.Get<IDraggable>()?.IsDragging() == true;
}

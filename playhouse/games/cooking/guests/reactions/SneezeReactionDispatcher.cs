namespace Playhouse.Games.Cooking;

/// <summary>Makes a guest sneeze, by the collider that was hit.</summary>
public sealed class SneezeReactionDispatcher : Component
{
    private Collider? _lastCachedCollider;
    private CommonCharacterAnimator? _lastCachedAnimator;

    public void React(Collider? characterCollider)
    {
        if (characterCollider == null)
            return;
        if (characterCollider != _lastCachedCollider)
        {
            _lastCachedCollider = characterCollider;
            _lastCachedAnimator = characterCollider.SceneObject.GetBelow<CommonCharacterAnimator>();
        }
        _lastCachedAnimator?.PlaySneeze();
    }
}

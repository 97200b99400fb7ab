namespace Playhouse.Games.Cooking;

/// <summary>Makes a guest sneeze, by the collider that was hit.</summary>
public sealed class SneezeReactionDispatcher : Component
{
    public void React(Collider? characterCollider) =>
        characterCollider?.SceneObject.GetBelow<CommonCharacterAnimator>()?.PlaySneeze();
}

using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Smears this cream onto a guest's face, by the collider that it touches.</summary>
public sealed class CreamFaceReactionDispatcher : Component
{
    internal IObjectIdentifier _identifier = null!;

    private Collider? _lastCachedCollider;
    private CreamFaceAnimator? _lastCachedAnimator;

    public void React(Collider? characterCollider)
    {
        if (characterCollider == null)
            return;
        if (characterCollider != _lastCachedCollider)
        {
            _lastCachedCollider = characterCollider;
            _lastCachedAnimator = characterCollider.SceneObject.GetBelow<CreamFaceAnimator>();
        }
        _lastCachedAnimator?.PlayCream(_identifier);
    }
}

using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Smears this cream onto a guest's face, by the collider that it touches.</summary>
public sealed class CreamFaceReactionDispatcher : Component
{
    internal IObjectIdentifier _identifier = null!;

    public void React(Collider? characterCollider) =>
        characterCollider?.SceneObject.GetBelow<CreamFaceAnimator>()?.PlayCream(_identifier);
}

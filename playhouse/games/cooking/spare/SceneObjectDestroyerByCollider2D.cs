namespace Playhouse.Games.Cooking;

/// <summary>Destroys whatever a trigger or a contact tells it of.</summary>
public sealed class SceneObjectDestroyerByCollider2D : Component
{
    public void DestroySceneObject(Collider target) => target.SceneObject.Destroy();
}

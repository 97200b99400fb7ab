/*
 * Destroys the object that the caller passes; its own survives unless passed.
 */
namespace Playhouse.Gameplay;

public sealed class DestroyObject : Component
{
    public void DestroyTarget(SceneObject target) => target.Destroy();
}

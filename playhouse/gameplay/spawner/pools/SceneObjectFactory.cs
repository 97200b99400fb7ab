namespace Playhouse.Gameplay;

/// <summary>Makes copies at the top of its owner's scene, and none once the owner is gone: they would come into the next scene.</summary>
public class SceneObjectFactory(Component owner) : IFactorySceneObject<SceneObject?>
{
    public SceneObject? Create(Template template) => owner.IsGone ? null : template.Make(owner.SceneObject.Scene?.Root);
}

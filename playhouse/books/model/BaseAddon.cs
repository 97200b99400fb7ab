namespace Playhouse.Books;

/// <summary>Sits in a scene that is loaded beside a page, and hears when pages are prepared.</summary>
public abstract class BaseAddon : Component
{
    /// <summary>Comes each time a page, menu or HUD is about to be shown.</summary>
    public virtual void SceneInitialize(Scene scene) { }

    protected override void OnEnable() => Player.instance?.addons.Add(this);

    protected override void OnDisable() => Player.instance?.addons.Remove(this);
}

namespace Playhouse.Books;

/// <summary>Something that slides or fades in beside a page, and goes when the page turns.</summary>
public abstract class HUDPanel : Component
{
    internal Node node = null!;

    public virtual void Show() { }

    public virtual void Hide() { }

    /// <summary>Follows another panel that is this far open, from 0 to 1.</summary>
    public virtual void SetProgress(float progress) { }

    protected override void OnEnable() => (node.scene.hudPanels ??= []).Add(this);

    protected override void OnDisable() => node.scene.hudPanels?.Remove(this);
}

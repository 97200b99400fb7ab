namespace Stage;

/// <summary>Something visible on a rectangle of a canvas.</summary>
public abstract class InterfaceElement : Renderer
{
    public virtual Color Color { get; set; } = Color.White;

    /// <summary>It blocks what lies below it from pointers.</summary>
    public bool TakesPointers { get; set; } = true;

    public LayoutRect Rect => (LayoutRect)Transform;

    internal override void OnAdded() => _ = SceneObject.Rect;
}

namespace Playhouse.Books;

/// <summary>Shows a mesh, and feels fingers in its shape as long as somebody wants to hear of them.</summary>
public class MeshComponent : BaseComponent, IRenderOrder
{
    internal int hierarchyIndex;
    internal int hieraryIndexParent;

    /// <summary>From 0 to 1, beside that of the nodes.</summary>
    public float DefaultOpacity { get; set; } = 1;

    /// <summary>Its own switch, beside those of the nodes.</summary>
    public virtual bool Visible { get; set; } = true;

    public bool VisibleInHierarchy => throw new NotImplementedException();
    public virtual bool IsEmpty => throw new NotImplementedException();

    /// <summary>How many want to hear of fingers or of what it meets.</summary>
    public int ColliderReferenceCount { get; set; }

    /// <summary>Copies of its materials that nobody else has.</summary>
    public Material[] MaterialsClone => throw new NotImplementedException();

    public virtual int VirtualRenderOrder => throw new NotImplementedException();
    public virtual int SortingOrder { get; set; }
    public virtual int RendererSortingOrder { get; set; }

    /// <summary>Lets go of the arrays that all meshes share.</summary>
    public static void ClearCache() { }

    public virtual Scene? GetScene() => node?.scene;
    public virtual int GetSortingOrder() => RendererSortingOrder;
    public virtual void UpdateVisibility(bool visible, float opacity) => throw new NotImplementedException();
    public void AddEvent(PointerEventType type, Action<PointerEvent> listener) => throw new NotImplementedException();
    public void RemoveEvent(PointerEventType type, Action<PointerEvent> listener) => throw new NotImplementedException();
    public virtual void SetMask(Vector4 rectangle) => throw new NotImplementedException();
    public void RemoveMask() => throw new NotImplementedException();
}

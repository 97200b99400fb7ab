namespace Playhouse.Books;

// The place of a mesh in the order in which the book is drawn.
public partial class MeshComponent : IRenderOrder
{
    /// <summary>The order that its node's record asks for, which counts before everything else.</summary>
    internal int renderOrder;

    /// <summary>Lifts it for a while, as when it is carried.</summary>
    internal int shiftSortingOrder;

    /// <summary>The number of its node in the scene.</summary>
    internal int hierarchyIndex;

    internal int hieraryIndexParent;

    /// <summary>In place of <see cref="hierarchyIndex"/>, for a shape that a clip lays above or below others; -1 for none.</summary>
    internal int hierarchyIndexOverride = -1;

    public virtual int VirtualRenderOrder
    {
        get
        {
            var depth = 0f;
            for (var at = Transform; at != null; at = at.Parent)
                depth += at.LocalPosition.Z;
            var index = hierarchyIndexOverride == -1 ? hierarchyIndex : hierarchyIndexOverride;
            var band = shiftSortingOrder + renderOrder + 1 - Calc.Clamp01(depth / 100 + 0.5f);
            return (node?.scene.VirtualRenderOrder ?? 0) + index + (int)(band * (double)RenderOrder.Band);
        }
    }

    public int SortingOrder { get; set; }

    public virtual int RendererSortingOrder
    {
        get;
        set
        {
            field = value;
            meshRenderer?.Order = value;
        }
    }

    public int GetSortingOrder() => RendererSortingOrder;

    protected override void OnEnable() => node?.player.renderOrderManager.Register(this);

    protected override void OnDisable()
    {
        node?.player.renderOrderManager.UnRegister(this);
        Unpose();
    }
}

namespace Playhouse.Books;

/// <summary>Cuts off what the nodes below its own show outside of an upright rectangle. Within another mask, both cut.</summary>
public sealed class MaskComponent : BaseComponent
{
    /// <summary>The size of the rectangle, in the node's own units.</summary>
    internal Vector2 size = new(1, 1);

    /// <summary>Left, bottom, right and top of the mask around it, in the world.</summary>
    internal Vector4? parentRect;

    private int _pose;

    public override void Initialize(Table data) => size = data.Get("size", size);

    protected override void OnEnable() => _pose = -1;

    protected override void OnLateFrame()
    {
        if (Transform.ChangedSince(ref _pose))
            Calculate();
    }

    /// <summary>Passes the rectangle to all nodes below.</summary>
    public void Calculate()
    {
        var middle = Transform.Position;
        var half = Vector3.Scale(Transform.WorldScale, size) / 2;
        var sides = new Vector4(middle.X - half.X, middle.Y - half.Y, middle.X + half.X, middle.Y + half.Y);
        if (parentRect is { } outer)
            sides = (MathF.Max(sides.X, outer.X), MathF.Max(sides.Y, outer.Y), MathF.Min(sides.Z, outer.Z), MathF.Min(sides.W, outer.W));
        if (node != null)
            Cut(node, sides);
    }

    private static void Cut(Node above, Vector4 sides)
    {
        foreach (var child in above.children)
        {
            child.meshComponent?.SetMask(sides);
            if (child.maskComponent is { } mask)
            {
                mask.parentRect = sides;
                mask.Calculate();
            }
            else if (child is Node node)
            {
                Cut(node, sides);
            }
        }
    }
}

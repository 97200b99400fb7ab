namespace Playhouse.Books;

/// <summary>A thing on a page. It shows as far as it and all nodes above it do.</summary>
public sealed class Node : BaseBehaviour
{
    internal float opacity = 1;
    internal bool visible = true;

    /// <summary>From 0 to 1, without that of the nodes above.</summary>
    public float Opacity
    {
        get => opacity;
        set
        {
            value = Calc.Clamp01(value);
            if (opacity == value)
                return;
            opacity = value;
            UpdateVisibility();
        }
    }

    public bool Visible
    {
        get => visible;
        set
        {
            if (visible == value)
                return;
            visible = value;
            UpdateVisibility();
        }
    }

    /// <summary>The opacity of its mesh alone, before that of the nodes is applied.</summary>
    public float DefaultOpacity
    {
        get => meshComponent?.DefaultOpacity ?? 1;
        set => meshComponent?.DefaultOpacity = value;
    }

    /// <summary>It was copied by an action, or lies below a copy.</summary>
    private bool IsCopied => parent?.instantiatedChildren?.Contains(this) == true || parent is Node { IsCopied: true };

    public override void Reset()
    {
        base.Reset();
        visible = data.Get("visible", true);
        opacity = visible ? 1 : 0;
    }

    /// <summary>Leaves its parent for another one, as the last of its children. It stays where it is in the world.</summary>
    public void MoveInto(BaseBehaviour newParent)
    {
        if (parent is { } old)
        {
            var isCopied = IsCopied;
            if (old.instantiatedChildren?.Remove(this) != true)
                old.children = Array.FindAll(old.children, child => child != this);
            if (isCopied)
                (newParent.instantiatedChildren ??= []).Add(this);
            else
                newParent.children = [.. newParent.children, this];
        }
        parent = newParent;
        SceneObject.SetParent(newParent.SceneObject);
    }

    /// <summary>Applies a change of opacity or visibility, on this node or above, to it and all below it.</summary>
    public void UpdateVisibility() => UpdateVisibility(1);

    /// <param name="share">How much of its opacity shows, while it comes or goes with its page.</param>
    internal void UpdateVisibility(float share)
    {
        var (isVisible, total) = (true, share);
        for (var above = parent as Node; above != null; above = above.parent as Node)
            (isVisible, total) = (isVisible && above.visible, total * above.opacity);
        UpdateChildrenVisibility(this, isVisible, total);
    }

    /// <summary>Applies the visibility and opacity of the nodes above to a node and all below it.</summary>
    public static void UpdateChildrenVisibility(Node node, bool visibility, float opacity)
    {
        visibility &= node.visible;
        opacity *= node.opacity;
        node.meshComponent?.UpdateVisibility(visibility, opacity);
        UpdateBelow(node, visibility, opacity);
    }

    public static void UpdateChildrenVisibility(Scene scene) => UpdateBelow(scene, visibility: true, opacity: 1);

    private static void UpdateBelow(BaseBehaviour above, bool visibility, float opacity)
    {
        foreach (var child in above.children)
            if (child is Node node)
                UpdateChildrenVisibility(node, visibility, opacity);
        if (above.instantiatedChildren == null)
            return;
        foreach (var copy in above.instantiatedChildren)
            if (copy.Alive() is Node node)
                UpdateChildrenVisibility(node, visibility, opacity);
    }
}

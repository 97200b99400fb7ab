namespace Playhouse.Books;

/// <summary>Hands out the order in which the parts of a book are drawn, once in each frame in which something has changed.</summary>
public sealed class RenderOrderManager : Component
{
    private const int Topmost = 32000;

    internal readonly List<IRenderOrder> components = [];
    internal bool updateRequired;

    private long[] _keys = [];
    private IRenderOrder[] _sorted = [];

    public void Register(IRenderOrder component)
    {
        components.Add(component);
        updateRequired = true;
    }

    /// <summary>Removes a component. The order of the others doesn't change.</summary>
    public void UnRegister(IRenderOrder? component)
    {
        if (component != null)
            components.Remove(component);
    }

    /// <summary>Sorts anew if a component now asks for another order.</summary>
    public void UpdatePosition(IRenderOrder component)
    {
        var wanted = component.VirtualRenderOrder;
        if (component.SortingOrder == wanted)
            return;
        component.SortingOrder = wanted;
        updateRequired = true;
    }

    /// <summary>Updates an element and all below it.</summary>
    public void UpdateHierarchy(BaseBehaviour element)
    {
        if (element.meshComponent != null)
            UpdatePosition(element.meshComponent);
        foreach (var child in element.children)
            UpdateHierarchy(child);
        if (element.instantiatedChildren == null)
            return;
        foreach (var copy in element.instantiatedChildren)
            if (copy.Alive() != null)
                UpdateHierarchy(copy);
    }

    public void UpdateAll() => updateRequired = true;

    public void RemoveAll()
    {
        components.Clear();
        updateRequired = false;
    }

    protected override void OnLateFrame()
    {
        if (!updateRequired)
            return;
        updateRequired = false;
        var count = components.Count;
        if (_keys.Length < count)
            (_keys, _sorted) = (new long[count * 2], new IRenderOrder[count * 2]);
        components.CopyTo(_sorted);
        // The highest first, and among equals the one that came first.
        for (var i = 0; i < count; i++)
            _keys[i] = -((long)components[i].SortingOrder << 24) + i;
        Array.Sort(_keys, _sorted, 0, count);
        var order = Topmost;
        for (var i = 0; i < count; i++)
        {
            _sorted[i].RendererSortingOrder = --order;
            (_sorted[i] as TemplateObjectComponent)?.SetRenderOrder(ref order);
        }
        Array.Clear(_sorted);
    }
}

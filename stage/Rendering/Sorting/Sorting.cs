using System.Runtime.InteropServices;

namespace Stage;

/// <summary>
/// The one order of drawing. It is kept from frame to frame: a frame in which nothing changes its place only looks at the keys.
/// </summary>
internal sealed class Sorting
{
    private readonly TreeOrder _tree;
    private readonly SortingNode _worldNode = new();
    private readonly SortingNode _overlayNode = new();
    private readonly List<Renderer> _added = [];
    private List<Renderer> _renderers = [];
    private List<Renderer> _sorted = [];
    private bool _isStale = true;

    public Sorting(Host host)
    {
        _tree = new TreeOrder(host);
        Groups = new InheritedComponents<SortingGroup>(_tree);
        Clips = new InheritedComponents<ClipRect>(_tree);
        Figures = new InheritedComponents<Figure>(_tree);
    }

    public InheritedComponents<SortingGroup> Groups { get; }
    public InheritedComponents<ClipRect> Clips { get; }
    public InheritedComponents<Figure> Figures { get; }

    /// <summary>What cameras see, from back to front.</summary>
    public ReadOnlySpan<Renderer> World => CollectionsMarshal.AsSpan(_sorted)[.._worldNode.End];

    /// <summary>What lies over everything, from back to front.</summary>
    public ReadOnlySpan<Renderer> Overlay => CollectionsMarshal.AsSpan(_sorted)[_worldNode.End..];

    public void Add(Renderer renderer)
    {
        _isStale = true;
        if (renderer.IsListed)
            return;
        renderer.IsListed = true;
        _added.Add(renderer);
    }

    /// <summary>It leaves the list with the next look.</summary>
    public void Remove(Renderer renderer) => _isStale |= renderer.IsListed;

    /// <summary>A renderer has become a mask, or is none any more.</summary>
    public void MasksChanged() => _isStale = true;

    /// <summary>The masks that hold for what is masked there; null when there are none.</summary>
    public List<Renderer>? MasksFor(Transform at)
    {
        var node = _worldNode;
        for (var group = Groups[at]; group != null; group = Groups.Outside(group))
        {
            if (group.Node.Masks.Count > 0)
                return group.Node.Masks;
            node = group.Node.IsOverlay ? _overlayNode : _worldNode;
        }
        return node.Masks.Count > 0 ? node.Masks : null;
    }

    /// <summary>Brings the order up to date with the scene.</summary>
    public void Refresh()
    {
        var hasChanged = IsStale;
        if (hasChanged)
            Regroup();
        hasChanged |= _worldNode.Sort(this) | _overlayNode.Sort(this);
        foreach (var group in Groups.All)
            hasChanged |= group.Node.Sort(this);
        if (hasChanged)
            Flatten();
    }

    /// <summary>
    /// Where an object lies in the whole order; of its own pictures, or else of those below it, the topmost counts. What has
    /// a collider of its own is a thing by itself and not its carrier's picture.
    /// </summary>
    public float PlaceOf(SceneObject sceneObject)
    {
        if (IsStale)
            Refresh();
        var top = TopPlace(sceneObject);
        return top >= 0 ? top : PlaceWithoutPicture(sceneObject.Transform);
    }

    /// <summary>Renderers count from 0 upwards, groups from -1 downwards.</summary>
    public SortKey KeyOf(int item)
    {
        if (item >= 0)
        {
            var renderer = _renderers[item];
            return KeyOf(renderer.SortingLayerId, renderer.Order, renderer.Transform, item, renderer.Queue);
        }
        var group = Groups.All[~item];
        return KeyOf(group.SortingLayerId, group.Order, group.Transform, item);
    }

    private SortKey KeyOf(int layer, int order, Transform at, int item, int queue = Material.DefaultQueue) =>
        SortKey.Of(layer, order, queue, DepthOf(at), at.TreeIndex, item);

    /// <summary>The parts of a figure lie on it like paper: they stay in order when it turns over.</summary>
    private float DepthOf(Transform at)
    {
        if (Figures[at] is not { } figure)
            return at.World.Origin.Z;
        while (Figures.Outside(figure) is { } wearer)
            figure = wearer;
        var depth = figure.Transform.World.Origin.Z;
        for (; at != figure.Transform; at = at.Parent!)
            depth += at.LocalPosition.Z;
        return depth;
    }

    private bool IsStale
    {
        get
        {
            if (_isStale || _tree.IsStale || Groups.IsStale || Clips.IsStale || Figures.IsStale)
                return true;
            // A canvas lies over everything as long as it has no camera, and cameras go without telling it.
            foreach (var group in Groups.All)
                if (group.IsOverlay != group.Node.IsOverlay)
                    return true;
            return false;
        }
    }

    private void Regroup()
    {
        _isStale = false;
        _tree.Refresh();
        Groups.Refresh();
        Clips.Refresh();
        Figures.Refresh();

        // Starting from the last order leaves little to sort.
        (_renderers, _sorted) = (_sorted, _renderers);
        _renderers.AddRange(_added);
        _added.Clear();
        _renderers.RemoveAll(static renderer => !IsStillThere(renderer));

        _worldNode.Clear();
        _overlayNode.Clear();
        foreach (var group in Groups.All)
            group.Node.Clear();
        for (var i = 0; i < Groups.All.Length; i++)
        {
            var group = Groups.All[i];
            group.Node.IsOverlay = group.IsOverlay;
            // A canvas that lies over everything does so from inside a group of the world too.
            var isOutermost = group.SortsAtRoot || group is Canvas { IsOverlay: true } canvas && canvas.Root == canvas;
            var outer = isOutermost ? null : Groups.Outside(group)?.Node;
            group.Node.OnlyCamera = outer?.OnlyCamera ?? group.OnlyCamera;
            (outer ?? (group.IsOverlay ? _overlayNode : _worldNode)).Add(~i);
        }
        for (var i = 0; i < _renderers.Count; i++)
        {
            var renderer = _renderers[i];
            renderer.ClippedBy = Clips[renderer.Transform];
            var node = NodeOf(renderer.Transform);
            renderer.OnlyCamera = node.OnlyCamera;
            node.Add(i);
            if (renderer.Masking == Masking.Mask)
                node.Masks.Add(renderer);
        }
    }

    /// <summary>One that is switched off lets go of its camera, which may belong to a scene that ends before it is seen again.</summary>
    private static bool IsStillThere(Renderer renderer)
    {
        renderer.IsListed = renderer.IsRunning;
        if (!renderer.IsListed)
            renderer.OnlyCamera = null;
        return renderer.IsListed;
    }

    private SortingNode NodeOf(Transform at) => Groups[at]?.Node ?? _worldNode;

    private void Flatten()
    {
        _sorted.Clear();
        Flatten(_worldNode);
        Flatten(_overlayNode);
        for (var i = 0; i < _sorted.Count; i++)
            _sorted[i].Place = i;
    }

    private void Flatten(SortingNode node)
    {
        node.Start = _sorted.Count;
        foreach (ref readonly var key in node.Keys)
        {
            if (key.Item >= 0)
                _sorted.Add(_renderers[key.Item]);
            else
                Flatten(Groups.All[~key.Item].Node);
        }
        node.End = _sorted.Count;
    }

    private static int TopPlace(SceneObject sceneObject)
    {
        var top = -1;
        foreach (var component in sceneObject.ComponentList)
            if (component is Renderer { IsRunning: true } renderer)
                top = Math.Max(top, renderer.Place);
        if (top >= 0)
            return top;
        foreach (var child in sceneObject.Transform.ChildList)
            if (child.Get<Collider>() == null)
                top = Math.Max(top, TopPlace(child.SceneObject));
        return top;
    }

    private float PlaceWithoutPicture(Transform at)
    {
        var node = NodeOf(at);
        var own = KeyOf(0, 0, at, 0);
        var place = node.Start;
        foreach (ref readonly var key in node.Keys)
        {
            if (own.ComesBefore(key))
                break;
            place = key.Item >= 0 ? _renderers[key.Item].Place + 1 : Groups.All[~key.Item].Node.End;
        }
        return place - 0.5f;
    }
}

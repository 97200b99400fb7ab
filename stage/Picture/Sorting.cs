using System.Runtime.InteropServices;

namespace Stage;

/// <summary>
/// The one order of drawing. It is kept from frame to frame: a frame in which nothing changes its place only looks at the keys.
/// </summary>
internal sealed class Sorting(Host host)
{
    private readonly List<SortingGroup> _groups = [];
    private readonly SortingNode _worldNode = new();
    private readonly SortingNode _overlayNode = new();
    private readonly List<Renderer> _added = [];
    private List<Renderer> _renderers = [];
    private List<Renderer> _sorted = [];
    private SortingGroup?[] _groupOf = [];
    private int[] _lastBelow = [];
    private int _treeVersion = -1;
    private int _overlayStart;
    private bool _isStale = true;

    /// <summary>What cameras see, from back to front.</summary>
    public ReadOnlySpan<Renderer> World => CollectionsMarshal.AsSpan(_sorted)[.._overlayStart];

    /// <summary>What lies over everything, from back to front.</summary>
    public ReadOnlySpan<Renderer> Overlay => CollectionsMarshal.AsSpan(_sorted)[_overlayStart..];

    public void Add(Renderer renderer)
    {
        _isStale = true;
        if (renderer.IsListed)
            return;
        renderer.IsListed = true;
        _added.Add(renderer);
    }

    public void Add(SortingGroup group)
    {
        _isStale = true;
        _groups.Add(group);
    }

    public void Remove(SortingGroup group)
    {
        _isStale = true;
        _groups.Remove(group);
    }

    /// <summary>A renderer was switched off; it leaves the list with the next look.</summary>
    public void Changed() => _isStale = true;

    /// <summary>Brings the order up to date with the scene.</summary>
    public void Refresh()
    {
        var hasChanged = _isStale || _treeVersion != host.TreeVersion;
        if (hasChanged)
            Regroup();
        hasChanged |= _worldNode.Sort(this) | _overlayNode.Sort(this);
        foreach (var group in _groups)
            hasChanged |= group.Node.Sort(this);
        if (hasChanged)
            Flatten();
    }

    /// <summary>Where an object lies in the whole order; of its own pictures, or else of those below it, the topmost counts.</summary>
    public float PlaceOf(SceneObject sceneObject)
    {
        if (_isStale || _treeVersion != host.TreeVersion)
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
            var at = renderer.Transform;
            return SortKey.Of(renderer.SortingLayerId, renderer.Order, at.World.Origin.Z, at.TreeIndex, item);
        }
        var group = _groups[~item];
        var place = group.Transform;
        return SortKey.Of(group.SortingLayerId, group.Order, place.World.Origin.Z, place.TreeIndex, item);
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
            top = Math.Max(top, TopPlace(child.SceneObject));
        return top;
    }

    private float PlaceWithoutPicture(Transform at)
    {
        var node = NodeAt(at.TreeIndex, false);
        var own = SortKey.Of(0, 0, at.World.Origin.Z, at.TreeIndex, 0);
        var place = node.Start;
        foreach (ref readonly var key in node.Keys)
        {
            if (own.ComesBefore(key))
                break;
            place = key.Item >= 0 ? _renderers[key.Item].Place + 1 : _groups[~key.Item].Node.End;
        }
        return place - 0.5f;
    }

    private void Regroup()
    {
        _isStale = false;
        if (_treeVersion != host.TreeVersion)
        {
            _treeVersion = host.TreeVersion;
            CountTree();
        }

        // Starting from the last order leaves little to sort.
        (_renderers, _sorted) = (_sorted, _renderers);
        _renderers.AddRange(_added);
        _added.Clear();
        _renderers.RemoveAll(static r => !(r.IsListed = r.IsRunning));

        _worldNode.Clear();
        _overlayNode.Clear();
        Array.Clear(_groupOf);
        // Outer groups come first in the tree, so that inner ones take their part from them.
        _groups.Sort(static (a, b) => a.Transform.TreeIndex.CompareTo(b.Transform.TreeIndex));
        for (var i = 0; i < _groups.Count; i++)
        {
            var group = _groups[i];
            var start = group.Transform.TreeIndex;
            group.Node.Clear();
            NodeAt(start, group.IsOverlay).Add(~i);
            _groupOf.AsSpan(start, _lastBelow[start] - start + 1).Fill(group);
        }
        for (var i = 0; i < _renderers.Count; i++)
            NodeAt(_renderers[i].Transform.TreeIndex, false).Add(i);
    }

    private SortingNode NodeAt(int treeIndex, bool isOverlay) =>
        _groupOf[treeIndex]?.Node ?? (isOverlay ? _overlayNode : _worldNode);

    private void CountTree()
    {
        var count = 0;
        // What survives scene changes comes last: it lies over the scene, everything else being equal.
        for (var i = host.Scenes.All.Count - 1; i >= 0; i--)
            Count(host.Scenes.All[i].Root.Transform, ref count);
        if (_groupOf.Length < count)
            Array.Resize(ref _groupOf, _lastBelow.Length);
    }

    private void Count(Transform at, ref int count)
    {
        var index = at.TreeIndex = count++;
        if (index >= _lastBelow.Length)
            Array.Resize(ref _lastBelow, Math.Max(64, _lastBelow.Length * 2));
        foreach (var child in at.ChildList)
            Count(child, ref count);
        _lastBelow[index] = count - 1;
    }

    private void Flatten()
    {
        _sorted.Clear();
        Flatten(_worldNode);
        _overlayStart = _sorted.Count;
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
                Flatten(_groups[~key.Item].Node);
        }
        node.End = _sorted.Count;
    }
}

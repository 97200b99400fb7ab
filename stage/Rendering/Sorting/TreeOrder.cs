namespace Stage;

/// <summary>Numbers all objects from back to front of the tree, and counts anew when the tree has changed.</summary>
internal sealed class TreeOrder(Host host)
{
    private int[] _lastBelow = new int[64];
    private int _version = -1;

    public int Count { get; private set; }

    public bool IsStale => _version != host.TreeVersion;

    /// <summary>The number of the last object below this one, or its own.</summary>
    public int LastBelow(Transform at) => _lastBelow[at.TreeIndex];

    public void Refresh()
    {
        if (!IsStale)
            return;
        _version = host.TreeVersion;
        Count = 0;
        // What survives scene changes comes last: it lies over the scene, everything else being equal.
        for (var i = host.Scenes.All.Count - 1; i >= 0; i--)
            Number(host.Scenes.All[i].Root.Transform);
    }

    private void Number(Transform at)
    {
        var index = at.TreeIndex = Count++;
        if (index >= _lastBelow.Length)
            Array.Resize(ref _lastBelow, _lastBelow.Length * 2);
        foreach (var child in at.ChildList)
            Number(child);
        _lastBelow[index] = Count - 1;
    }
}

namespace Stage;

/// <summary>The nearest component of a kind on an object or above it, looked for anew only when the tree has changed.</summary>
internal struct NearestAncestor<T> where T : class
{
    private T? _found;
    private int _treeVersion;

    public T? From(SceneObject? start)
    {
        if (start == null)
            return null;
        if (_treeVersion != start.Host.TreeVersion)
            (_treeVersion, _found) = (start.Host.TreeVersion, start.GetAbove<T>());
        return _found;
    }
}

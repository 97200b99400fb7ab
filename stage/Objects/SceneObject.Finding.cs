namespace Stage;

// Looking around in the tree.
public sealed partial class SceneObject
{
    /// <summary>The first component of this kind on this object or the nearest ancestor that has one.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var at = this; at != null; at = at.Parent)
            if (at.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>The first component of this kind on this object or below it, parents before children.</summary>
    public T? GetBelow<T>(Search search = Search.Active) where T : class
    {
        if (search == Search.Active && !_active)
            return null;
        if (Get<T>() is { } own)
            return own;
        foreach (var child in Transform.ChildList)
            if (child.SceneObject.GetBelow<T>(search) is { } found)
                return found;
        return null;
    }

    /// <summary>All components of this kind on this object, in the order in which they were added.</summary>
    public List<T> GetAll<T>() where T : class
    {
        var found = new List<T>();
        foreach (var component in ComponentList)
            if (component is T match)
                found.Add(match);
        return found;
    }

    public List<T> GetAllAbove<T>() where T : class
    {
        var found = new List<T>();
        for (var at = this; at != null; at = at.Parent)
            found.AddRange(at.GetAll<T>());
        return found;
    }

    /// <summary>All components of this kind here and below, parents before children.</summary>
    public List<T> GetAllBelow<T>(Search search = Search.Active) where T : class
    {
        var found = new List<T>();
        CollectBelow(found, search);
        return found;
    }

    internal void CollectBelow<T>(List<T> found, Search search) where T : class
    {
        if (search == Search.Active && !_active)
            return;
        foreach (var component in ComponentList)
            if (component is T match)
                found.Add(match);
        foreach (var child in Transform.ChildList)
            child.SceneObject.CollectBelow(found, search);
    }

    /// <summary>A direct child, or one further down: "arm-left/hand".</summary>
    public SceneObject? Child(string path)
    {
        var at = this;
        foreach (var name in path.Split('/'))
        {
            at = at.Transform.ChildList.Find(c => c.SceneObject.Name == name)?.SceneObject;
            if (at == null)
                return null;
        }
        return at;
    }

    public SceneObject Child(int index) => Transform.ChildList[index].SceneObject;

    /// <summary>The first object of this name anywhere below, inactive ones too.</summary>
    public SceneObject? Find(string name)
    {
        foreach (var child in Transform.ChildList)
        {
            if (child.SceneObject.Name == name)
                return child.SceneObject;
            if (child.SceneObject.Find(name) is { } found)
                return found;
        }
        return null;
    }
}

namespace Playhouse.Gameplay;

/// <summary>Finds direct children by a part of their names, and logs what it has found.</summary>
public static class ChildObjectFinder
{
    /// <summary>The first child found for any of the names, which are tried in their order.</summary>
    public static Transform? GetChildTransformByNames(Transform root, params IEnumerable<string> names) =>
        names.Select(name => GetChildTransformByName(root, name)).FirstOrDefault(static child => child != null);

    public static Transform? GetChildTransformByName(Transform root, string name)
    {
        var found = root.Children.FirstOrDefault(child => child.SceneObject.Name.Contains(name, StringComparison.Ordinal));
        if (found != null)
            Log.Info($"[ChildObjectFinder] {name} is found!");
        else
            Log.Error($"[ChildObjectFinder] {name} is not found!");
        return found;
    }
}

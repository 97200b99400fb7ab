namespace Playhouse.Gameplay;

/// <summary>
/// Looks around an object that may be missing, and then finds nothing. A child is a direct one; a recursive search begins with the
/// object itself and takes parents before their children. Inactive objects are found too.
/// </summary>
public static class SceneObjectEx
{
    public static SceneObject? FindChild(this SceneObject? sceneObject, string name, bool ignoreCase = false) =>
        Children(sceneObject).FirstOrDefault(child => IsCalled(child, name, ignoreCase));

    /// <summary>Null when the first child of this name has no such component, whatever others have.</summary>
    public static T? FindChild<T>(this SceneObject? sceneObject, string name, bool ignoreCase = false) where T : class =>
        FindChild(sceneObject, name, ignoreCase)?.Get<T>();

    /// <summary>The object itself, if it will do, or else a child.</summary>
    public static SceneObject? FindChild(this SceneObject? sceneObject, Predicate<SceneObject> match) =>
        sceneObject.Alive() is { } self && match(self) ? self : Children(sceneObject).FirstOrDefault(child => match(child));

    public static SceneObject? FindRecursive(this SceneObject? sceneObject, string name, bool ignoreCase = false) =>
        FindRecursive(sceneObject, at => IsCalled(at, name, ignoreCase));

    /// <summary>Null when the first object of this name has no such component, whatever others have.</summary>
    public static T? FindRecursive<T>(this SceneObject? sceneObject, string name) where T : class =>
        FindRecursive(sceneObject, name)?.Get<T>();

    public static SceneObject? FindRecursive(this SceneObject? sceneObject, Predicate<SceneObject> match) =>
        Tree(sceneObject).FirstOrDefault(at => match(at));

    public static T? FindRecursive<T>(this SceneObject? sceneObject, bool excludeInactive = false) where T : class =>
        Tree(sceneObject).Where(at => at.ActiveInTree || !excludeInactive).Select(at => at.Get<T>()).FirstOrDefault(found => found != null);

    /// <summary>The first match in the tree. Of each object only the first component of this kind is asked.</summary>
    public static T? FindRecursive<T>(this SceneObject? sceneObject, Predicate<T> match) where T : class =>
        Tree(sceneObject).Select(at => at.Get<T>()).FirstOrDefault(found => found != null && match(found));

    public static SceneObject? FirstChild(this SceneObject? sceneObject) => GetChild(sceneObject, 0);

    public static SceneObject? LastChild(this SceneObject? sceneObject) => GetChild(sceneObject, GetChildCount(sceneObject) - 1);

    /// <summary>Null also for a place that no child has.</summary>
    public static SceneObject? GetChild(this SceneObject? sceneObject, int index) =>
        index >= 0 && index < GetChildCount(sceneObject) ? sceneObject!.Child(index) : null;

    public static int GetChildCount(this SceneObject? sceneObject) => sceneObject.Alive()?.Transform.Children.Count ?? 0;

    public static SceneObject? GetParent(this SceneObject? sceneObject) => sceneObject.Alive()?.Parent;

    /// <summary>-1 for a missing object.</summary>
    public static int GetSiblingIndex(this SceneObject? sceneObject) => sceneObject.Alive()?.Transform.Index ?? -1;

    public static void SetSiblingIndex(this SceneObject? sceneObject, int index) => sceneObject.Alive()?.Transform.Index = index;

    /// <summary>The first button or other control that is switched on.</summary>
    public static UiControl? FindSelectable(this SceneObject? sceneObject) =>
        FindRecursive<UiControl>(sceneObject, control => control.IsRunning);

    /// <summary>Finds a component on the object itself, else on an active one below it, else on the nearest above it.</summary>
    public static T? GetComponentInHeirarchy<T>(this SceneObject? sceneObject) where T : class =>
        sceneObject.Alive() is { } self ? self.Get<T>() ?? self.GetBelow<T>() ?? self.GetAbove<T>() : null;

    private static bool IsCalled(SceneObject sceneObject, string name, bool ignoreCase) =>
        string.Equals(sceneObject.Name, name, ignoreCase ? StringComparison.InvariantCultureIgnoreCase : StringComparison.InvariantCulture);

    private static IEnumerable<SceneObject> Children(SceneObject? sceneObject) =>
        sceneObject.Alive()?.Transform.Children.Select(child => child.SceneObject) ?? [];

    private static IEnumerable<SceneObject> Tree(SceneObject? sceneObject) =>
        sceneObject.Alive() is { } self ? Children(self).SelectMany(Tree).Prepend(self) : [];
}

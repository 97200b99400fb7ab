namespace Stage;

/// <summary>
/// Copies a live object with all that is below it. Components keep their settings (internal and public fields, for those
/// of the stage their settable properties) and start afresh otherwise. What refers to something inside the tree refers
/// to the copy's own one, events and lambdas too.
/// </summary>
internal sealed class Copier
{
    private readonly ValueCopier _values = new();

    public SceneObject Copy(SceneObject source)
    {
        var copy = Shell(source);
        copy.Name = source.Name + "(copy)";
        Fill(source, copy);
        return copy;
    }

    /// <summary>All objects and components first, so that settings can refer to any of them.</summary>
    private SceneObject Shell(SceneObject source)
    {
        var copy = new SceneObject(source.Name) { Tag = source.Tag, Layer = source.Layer, Active = source.Active };
        _values.Pair(source, copy);
        foreach (var component in source.Components)
            _values.Pair(component, Twin(component, copy));
        foreach (var child in source.Transform.Children)
            copy.Add(Shell(child.SceneObject));
        return copy;
    }

    private static Component Twin(Component component, SceneObject copy)
    {
        var type = component.GetType();
        if (type == typeof(Transform))
            return copy.Transform;
        try
        {
            return copy.Add((Component)Activator.CreateInstance(type, nonPublic: true)!);
        }
        catch (MissingMethodException)
        {
            throw new InvalidOperationException($"{component} can't be copied: {type.Name} needs a constructor without parameters");
        }
    }

    private void Fill(SceneObject source, SceneObject copy)
    {
        for (var i = 0; i < source.Components.Count; i++)
            Fill(source.Components[i], copy.Components[i]);
        for (var i = 0; i < source.Transform.Children.Count; i++)
            Fill(source.Child(i), copy.Child(i));
    }

    private void Fill(Component source, Component copy)
    {
        copy.CopyBasics(source);
        source.Metadata.Copied.Copy(source, copy, _values);
    }
}

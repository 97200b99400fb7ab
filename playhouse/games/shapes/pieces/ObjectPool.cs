using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>Uses objects again instead of making new ones. They stand below it, in use or not.</summary>
public sealed class ObjectPool : Component
{
    internal TemplateContainer? mTemplates;

    private readonly Dictionary<string, Stack<SceneObject>> _free = [];

    public TemplateContainer? Templates => mTemplates;

    /// <summary>Null when no template has this name, in whatever case.</summary>
    public SceneObject? Allocate(string typeName)
    {
        if (mTemplates?.Find(typeName) is not { } template)
            return null;
        var isUsed = _free.TryGetValue(typeName, out var free) && free.Count > 0;
        var thing = isUsed ? free!.Pop() : template.Make(SceneObject);
        thing.Name = typeName;
        thing.Active = true;
        if (isUsed)
            foreach (var component in thing.Components)
                (component as ResettableComponent)?.Expose();
        return thing;
    }

    /// <summary>Takes an object back. Ignores what isn't its own.</summary>
    public void Free(SceneObject? thing)
    {
        if (thing?.Parent != SceneObject)
            return;
        if (!_free.TryGetValue(thing.Name, out var free))
            _free.Add(thing.Name, free = new());
        free.Push(thing);
        thing.Active = false;
        foreach (var component in thing.Components)
            (component as ResettableComponent)?.Dispose();
    }
}

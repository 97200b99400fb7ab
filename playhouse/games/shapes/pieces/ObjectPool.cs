namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public sealed class ObjectPool : Component
{
    internal TemplateContainer? mTemplates;

    public SceneObject? Allocate(string typeName) => null;

    public void Free(SceneObject? thing) { }
}

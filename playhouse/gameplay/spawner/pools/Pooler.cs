namespace Playhouse.Gameplay;

/// <summary>Copies templates in turn, and uses again what came back.</summary>
/// <param name="owner">Copies come into its scene.</param>
public class Pooler(IReadOnlyList<Template> poolingObjects, Component owner) : RecyclingPooler<Template>(poolingObjects)
{
    private readonly SceneObjectFactory _factory = new(owner);

    protected override Task<SceneObject?> Create(Template template) => Task.FromResult(_factory.Create(template));
}

namespace Playhouse.Gameplay;

/// <summary>A <see cref="Pooler"/> of templates that are known by their keys and whose drawings are loaded for each copy.</summary>
/// <param name="owner">Copies come into its scene.</param>
public class ContentPooler(IReadOnlyList<string> poolingObjects, Component owner) : RecyclingPooler<string>(poolingObjects)
{
    private readonly ContentReferenceFactory _factory = new(owner);

    protected override Task<SceneObject?> Create(string template) => _factory.Create(template);
}

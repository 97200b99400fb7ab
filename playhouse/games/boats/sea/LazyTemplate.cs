namespace Playhouse.Games.Boats;

/// <summary>Makes its template once its object is first switched on: choices that are never shown cost nothing.</summary>
internal sealed class LazyTemplate : Component
{
    internal required Template _template;

    public static LazyTemplate From(Func<SceneObject> make) => new() { _template = new Template("Made", make) };

    protected override void OnWake() => _template.Make(SceneObject);
}

namespace Playhouse.Games.Boats;

/// <summary>Makes what is on its object only once that is switched on: of several choices, those that are never shown cost nothing.</summary>
internal sealed class MadeWhenShown : Component
{
    internal required Template _template;

    public static MadeWhenShown From(Func<SceneObject> make) => new() { _template = new Template("Made", make) };

    protected override void OnWake() => _template.Make(SceneObject);
}

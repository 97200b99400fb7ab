namespace Playhouse.Shell;

/// <summary>Puts a template's object below its own, once that is there and the drawings have come.</summary>
internal sealed class TemplateSpawner : Component
{
    internal string _key = "";

    protected override void OnStart() => Templates.Request(_key, SceneObject, this);
}

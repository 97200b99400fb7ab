namespace Playhouse.Games.MagicSchool;

/// <summary>Lets a clip raise an event of its scene.</summary>
public sealed class EmptyScriptWithInvoke : Component
{
    internal readonly SceneEvent onanimationcomplete = new();

    public void InvokeAction() => onanimationcomplete.Raise();
}

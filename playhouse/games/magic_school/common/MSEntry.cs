namespace Playhouse.Games.MagicSchool;

/// <summary>Asks for the school's first room.</summary>
public sealed class MSEntry : Component
{
    internal SceneName _sceneToLoad;

    protected override void OnStart() => MSScenesManager.instance!.LoadScene(_sceneToLoad);
}

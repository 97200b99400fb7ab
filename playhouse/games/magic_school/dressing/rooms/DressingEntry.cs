namespace Playhouse.Games.Dressing;

/// <summary>Asks for the game's first room.</summary>
public sealed class DressingEntry : Component
{
    internal SceneName _sceneToLoad;

    protected override void OnStart() => LoadScene();

    private void LoadScene() => ScenesManagerDressing.instance!.LoadScene(_sceneToLoad);
}

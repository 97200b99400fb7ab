namespace Playhouse.Games.Dressing;

/// <summary>Leads to another room when a hero or a button calls it.</summary>
public sealed class DressingSceneLoader : Component
{
    internal SceneName _sceneToLoad;
    internal readonly SceneEvent _startLoad = new();

    public void LoadScene()
    {
        _startLoad.Raise();
        ScenesManagerDressing.instance!.LoadScene(_sceneToLoad);
    }
}

namespace Playhouse.Games.MagicSchool;

/// <summary>Leads to another room when a button or a door calls it.</summary>
public class MSSceneLoader : Component
{
    internal SceneName _sceneToLoad;

    public void LoadScene() => MSScenesManager.instance!.LoadScene(_sceneToLoad);
}

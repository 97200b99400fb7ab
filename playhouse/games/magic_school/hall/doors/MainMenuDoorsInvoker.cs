namespace Playhouse.Games.MagicSchool;

/// <summary>Leads through a door of the hall. One without a room behind it is locked.</summary>
public sealed class MainMenuDoorsInvoker : MSSceneLoader
{
    /// <summary>The door opens, and its room is about to come.</summary>
    internal readonly SceneEvent LoadGame = new();

    /// <summary>Somebody knocks, and there is no room yet.</summary>
    internal readonly SceneEvent _locked = new();

    public void OnDoorClicked()
    {
        if (MSScenesManager.instance!.GetSceneReference(_sceneToLoad) == null)
        {
            _locked.Raise();
            return;
        }
        LoadGame.Raise();
        LoadScene();
    }
}

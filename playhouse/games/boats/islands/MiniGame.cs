using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>An island that leads to a scene of its own.</summary>
public sealed class MiniGame : Component
{
    /// <summary>Shown while the boat is at the island.</summary>
    internal SceneObject? miniGameIcon;

    /// <summary>One of the boats' scenes.</summary>
    internal string _sceneToLoad = "";

    private OnObjectClick? _onClick;
    private OnBoatDetected? onBoatDetected;

    protected override void OnWake()
    {
        _onClick = SceneObject.GetBelow<OnObjectClick>(Search.All);
        onBoatDetected = SceneObject.GetBelow<OnBoatDetected>(Search.All);
    }

    public void Handle()
    {
        HandleIcon();
        _onClick?.AddClickEvent(LoadMiniGame);
    }

    public void HandleIcon()
    {
        if (miniGameIcon is not { } icon)
            return;
        onBoatDetected?._onBoatEnter.Add(() => icon.Active = true);
        onBoatDetected?._onBoatExit.Add(() => icon.Active = false);
    }

    public void LoadMiniGame()
    {
        if (!GlobalSceneManager.IsChangingScenes)
            GlobalSceneManager.Instance.LoadSceneWithSceneTransition(ConstantsBoat.GetScenePathByName(_sceneToLoad));
    }
}

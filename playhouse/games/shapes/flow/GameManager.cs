namespace Playhouse.Games.Shapes;

/// <summary>What was chosen in the menu. It lives for the whole run, so it keeps no object of a visit.</summary>
public sealed class GameManager : Configuration
{
    public const string Extra = "Extra";

    /// <summary>The name of a <see cref="LevelType"/>, or <see cref="Extra"/>.</summary>
    public string GameType { get; internal set; } = "";

    public int LevelId { get; set; }

    public SceneLoader? SceneLoader => IoC.Resolve<SceneLoader>();

    /// <summary>Opens its scene. Which level it begins with is set before.</summary>
    public bool StartGame(string gameType)
    {
        GameType = gameType;
        if (gameType == Extra)
            SceneLoader?.SwitchToScene(Kernel.Singleton?.ExtraGame, ShapesScenes.ExtraGame);
        else
            SceneLoader?.SwitchToScene(Kernel.Singleton?.MainGame, ShapesScenes.MainGame);
        return true;
    }
}

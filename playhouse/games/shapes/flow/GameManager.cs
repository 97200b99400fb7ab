namespace Playhouse.Games.Shapes;

/// <summary>What was chosen in the menu.</summary>
public sealed class GameManager : Configuration
{
    public const string Extra = "Extra";

    /// <summary>The name of a <see cref="LevelType"/>, or <see cref="Extra"/>.</summary>
    public string GameType { get; private set; } = "";

    public int LevelId { get; set; }

    public bool StartGame(string gameType)
    {
        GameType = gameType;
        return true;
    }
}

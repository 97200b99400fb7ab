namespace Playhouse.Games.Shapes;

/// <summary>What the child chose in a game's menu. Without a choice the game goes on.</summary>
public enum GameMenuResult
{
    None,
    Home,
    Start,
}

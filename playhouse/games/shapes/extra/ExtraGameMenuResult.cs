namespace Playhouse.Games.Shapes;

/// <summary>What the child chose in the menu of the endless game. Without a choice the game goes on.</summary>
public enum ExtraGameMenuResult
{
    None,
    Home,
    Restart,
}

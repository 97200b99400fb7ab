namespace Playhouse.Games.Shapes;

/// <summary>The names and keys of the game's scenes.</summary>
public static class ShapesScenes
{
    /// <summary>Readies the game, and leads on to its menu.</summary>
    public const string Entry = "Game_Shapes_Entry";

    public const string MainMenu = "Game_Shapes_MainMenu";
    public const string MainGame = "Game_Shapes_MainGame";
    public const string ExtraGame = "Game_Shapes_ExtraGame";

    internal static readonly string[] All = [Entry, MainMenu, MainGame, ExtraGame];
}

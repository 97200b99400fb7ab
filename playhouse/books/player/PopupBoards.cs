/*
 * Builds the boards once on a popup canvas and stores each in the canvas's field for its kind.
 * Maze, memory and tiles get one layer apiece, already switched off when the game component is
 * added to it, so a board stays hidden until something makes it active. The puzzle needs several
 * layers and has its own builder.
 */
namespace Playhouse.Books;

/// <summary>The boards of the games that open over pages. Each waits, switched off, for its game.</summary>
internal static class PopupBoards
{
    /// <summary>The largest picture, of 1024 x 768, fills the window.</summary>
    private const float TilesScale = 1.6f;

    public static void AddBoards(this PopupCanvas popups, Player player)
    {
        popups.maze = AddMaze(popups, player);
        popups.matchGame = AddMatchGame(popups, player);
        popups.pipe = AddPipe(popups, player);
        popups.jigsaw = popups.AddJigsaw(player);
    }

    private static Maze AddMaze(PopupCanvas popups, Player player)
    {
        var layer = AddLayer(popups, "Maze");
        // Without pointers the picture can't catch touches that are meant for the game.
        var picture = layer.SceneObject.Add("Picture", LayoutRect.At(Alignment.Center), new RawImage { TakesPointers = false });
        return layer.SceneObject.Add(new Maze { player = player, canvas = layer, image = picture.Get<RawImage>()! });
    }

    private static MatchGame AddMatchGame(PopupCanvas popups, Player player)
    {
        var layer = AddLayer(popups, "Memory");
        var table = layer.SceneObject.Add("Table", LayoutRect.At(Alignment.Center, size: (1708, 1281)),
            new RawImage { TakesPointers = false });
        return layer.SceneObject.Add(new MatchGame { player = player, board = layer, background = table.Get<RawImage>()! });
    }

    private static Pipe AddPipe(PopupCanvas popups, Player player)
    {
        var layer = AddLayer(popups, "Tiles");
        var board = layer.SceneObject.Add("Board", LayoutRect.At(Alignment.Center));
        // Scaling the board scales all that is laid in it: 1024 x 768 becomes 1638.4 x 1228.8
        // units, within the view's height of 1536.
        board.Transform.Scale = (TilesScale, TilesScale, 1);
        return layer.SceneObject.Add(new Pipe { player = player, pipeCanvas = layer, board = board.Rect });
    }

    private static Canvas AddLayer(PopupCanvas popups, string name)
    {
        var layer = popups.AddLayer(name);
        layer.SceneObject.Active = false;
        return layer;
    }
}

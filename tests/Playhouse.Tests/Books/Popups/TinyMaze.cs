using Playhouse.Books;
using static Playhouse.Tests.Books.TinyBook;

namespace Playhouse.Tests.Books;

/// <summary>
/// A maze out of a text, whose rows are parted by "/": "#" is a wall, "h" the hero's start, "o" the goal, "t" a follower,
/// "e" where an enemy roams, "g" a gate, "s" a thing to find, and "m" a mark that bars no way. Each has its letter for a name.
/// </summary>
internal sealed class TinyMaze : IDisposable
{
    private const string Pieces = "htegsm";

    public TinyMaze(string map, params Table[] actions) : this(map, joystick: false, actions)
    {
    }

    public TinyMaze(string map, bool joystick, params Table[] actions)
    {
        var rows = map.Split('/').Reverse().ToArray();
        Columns = rows[0].Length;
        var cells = string.Concat(rows);
        Book = new TinyBook(Page(
            [
                Node(9, ("components", new Table { ["camera"] = new Table { ["zoom"] = 1.2f } })),
                .. Pieces.Select(piece => Node(IdOf(piece), ("components", new Table { ["maze_component"] = SettingsOf(piece) }))),
            ],
            actions));
        var canvas = Book.Host.Root.Add("Board").Add(new Canvas { IsInWorld = true });
        Board = canvas.SceneObject.Add(new Maze
        {
            player = Book.Player,
            canvas = canvas,
            image = canvas.SceneObject.Add("Picture").Add<RawImage>(),
        });
        var record = new Table
        {
            ["way"] = CellsWhere(cell => cell != '#'),
            ["in"] = CellsWhere(cell => cell == 'h'),
            ["out"] = CellsWhere(cell => cell == 'o'),
        };
        foreach (var piece in Pieces.Skip(1))
            record[IdOf(piece)] = CellsWhere(cell => cell == piece);
        Open = () =>
        {
            Scene.SceneObject.Active = false;
            Scene.PreparePlaying();
            Board.Create(Scene, null, Columns, rows.Length, record, joystick, () => Wins++);
            Scene.SceneObject.Active = true;
            Scene.StartPlaying();
        };
        Open();

        int[] CellsWhere(Func<char, bool> isIn) => [.. Enumerable.Range(0, cells.Length).Where(i => isIn(cells[i]))];
    }

    public TinyBook Book { get; }

    public Maze Board { get; }

    /// <summary>As when the popup is shown again.</summary>
    public Action Open { get; }

    public int Columns { get; }

    public int Wins { get; private set; }

    public MazeComponent this[char piece] => Book.Get<Node>(IdOf(piece)).mazeComponent!;

    private Playhouse.Books.Scene Scene => Book.Project.scenes[0];

    public static int IdOf(char piece) => 10 + Pieces.IndexOf(piece);

    /// <summary>Where a cell is on the screen.</summary>
    public Vector2 At(float column, float row) => Scene.sceneCamera!.renderCamera!.ToScreen(Board.MazeToWorldPosition(column, row));

    public (float, float) Place(char piece) => (this[piece].column, this[piece].row);

    public void Dispose() => Book.Dispose();

    private static Table SettingsOf(char piece) => new()
    {
        ["type"] = piece switch { 'h' => "hero", 't' => "trail", 'e' => "enemy", 's' => "solve", _ => "collision" },
        ["is_trigger"] = piece == 'm',
    };
}

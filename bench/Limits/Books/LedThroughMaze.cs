/*
 * Times a maze popup while the pointer circles over it. Write makes a book of two scenes, a bare
 * page and the maze, and Measure opens the second over the first, waits until it has loaded and
 * holds the pointer down. Each timed frame follows one move, and the result is the mean of 600,
 * which is two rounds of the pointer.
 */
using System.Diagnostics;
using Playhouse.Core;
using Playhouse.Tests.Books;
using Stage;

namespace Bench.Limits;

/// <summary>A maze over a page, whose hero runs after a finger all the time, with a follower behind it and an enemy at large.</summary>
internal sealed class LedThroughMaze : ILimit
{
    private const int Columns = 16;
    private const int Rows = 12;
    private const int Frames = 600;
    private const int PopupId = 2;

    /// <summary>
    /// The place in this list ties things together: piece i gets node id 10 + i, and its cells
    /// stand in the map under that same number. The hero, at 0, has no such entry.
    /// </summary>
    private static readonly string[] _pieces = ["hero", "trail", "enemy", "collision", "solve", "solve", "solve"];

    public string Name => "the maze";
    public double Max => 0.5;
    public string Unit => "ms a frame";

    public double Measure()
    {
        using var page = new PlayedPage(Write());
        var player = page.Player;
        // PopupId counts scenes from 1 and the array from 0, so 2 means the second table that
        // Write hands over.
        player.ShowPopup(player.project.scenes[PopupId - 1]);
        while (player.CurrentPopup == null || player.loading)
            page.Frame();
        Point(PointerInputKind.Down, 0);

        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
        {
            Point(PointerInputKind.Move, i);
            page.Frame();
        }
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;

        // Round the window in five seconds.
        void Point(PointerInputKind kind, int frame)
        {
            // 300 frames make a full round on an ellipse about (960, 540). Frame 0 lies at (1440,
            // 540), where the finger also goes down, so the first move does not jump.
            var (sin, cos) = MathF.SinCos(frame * MathF.Tau / 300);
            page.Send(kind, (960 + 480 * cos, 540 + 360 * sin));
        }
    }

    private static PlayedBookFolder Write()
    {
        var folder = new PlayedBookFolder();
        // A wall in every second cell of every second row.
        var way = Enumerable.Range(0, Columns * Rows).Where(cell => cell % Columns % 2 == 0 || cell / Columns % 2 == 0).ToArray();
        // Of 192 cells 144 are open. The way in is cell 0 and the way out is cell 190, as 191 is a
        // wall.
        var map = new Table { ["way"] = way, ["in"] = way[..1], ["out"] = way[^1..] };
        // The enemy gets all open cells from the 65th on, which is cell 80, the start of row 5.
        // The others get one cell each, seven open cells apart: the trail cell 7, the collision
        // cell 26, the three solves 36, 43 and 52.
        for (var i = 1; i < _pieces.Length; i++)
            map[10 + i] = _pieces[i] == "enemy" ? way[(Columns * 4)..] : way[(i * 7)..(i * 7 + 1)];
        folder.Write(
            new Table { ["type"] = "scene2d" },
            new Table
            {
                ["type"] = "popup",
                ["popup"] = "maze",
                ["columns"] = Columns,
                ["rows"] = Rows,
                ["map"] = map,
                ["nodes"] = new List<object?>(
                    [.. _pieces.Select(Piece), new Table { ["components"] = new Table { ["camera"] = new Table() } }]),
            });
        return folder;
    }

    private static Table Piece(string type, int number) => new()
    {
        ["id"] = 10 + number,
        ["components"] = new Table
        {
            ["mesh"] = new Table { ["width"] = 2f, ["height"] = 2f },
            ["maze_component"] = new Table { ["type"] = type },
        },
    };
}

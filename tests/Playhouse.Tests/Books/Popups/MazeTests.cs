using Director;
using Playhouse.Books;
using static Playhouse.Tests.Books.TinyBook;

namespace Playhouse.Tests.Books;

public sealed class MazeTests
{
    private readonly Driver _driver = new();

    /// <summary>
    /// The finger goes through the middles of cells, given by column and row from the lower left, and is soon ahead of the hero.
    /// </summary>
    [Theory]
    [InlineData("h...o", "0 0 4 0", 1)]
    [InlineData("o..../####./h....", "0 0 4 0 4 2 0 2", 1)]
    [InlineData("#o###/#.###/#...#/###.#/h...#", "0 0 3 0 3 2 1 2 1 4", 1)]
    [InlineData("o..../####./h....", "0 0 0 2", 0)]
    public void The_hero_follows_a_finger_on_its_way_and_through_no_wall(string map, string way, int wins)
    {
        using var maze = new TinyMaze(map);
        Trace(maze, way);
        _driver.Play(40);
        Assert.Equal(wins, maze.Wins);
    }

    /// <summary>The finger comes down far from the hero, and its moves count from there.</summary>
    [Fact]
    public void With_a_joystick_the_hero_goes_as_the_finger_does_until_that_lifts()
    {
        using var maze = new TinyMaze("#######./#######./h......./#######./#######.", joystick: true);
        _driver.Press(maze.At(0, 4));
        _driver.Move(maze.At(2, 4));
        _driver.Play(1.4f);
        Assert.InRange(maze.Place('h').Item1, 1.5f, 4);
        _driver.Release();
        _driver.Play(1);
        var stopped = maze.Place('h');
        _driver.Play(1);
        Assert.Equal(stopped, maze.Place('h'));
    }

    [Fact]
    public void A_thumb_beside_the_board_leads_nobody()
    {
        using var maze = new TinyMaze("...h...");
        _driver.Press((12, 540), finger: 3);
        _driver.Play(1);
        Assert.Equal((3, 0), maze.Place('h'));
        _driver.Press(maze.At(5, 0));
        _driver.Play(2);
        Assert.Equal((5, 0), maze.Place('h'));
    }

    [Fact]
    public void Finds_open_the_gate_and_marks_tell_of_the_hero()
    {
        using var maze = new TinyMaze("h.ss.mgo",
            Action(1, "MazeOnSolve", $"In>99.found In>3.Stop", ("object", TinyMaze.IdOf('s'))),
            Action(2, "MazeOnCollision", "In>99.in Out>99.out", ("object", TinyMaze.IdOf('m')), ("autostart", true)),
            Action(3, "MazeToggleCollision", "Stop>99.open", ("object", TinyMaze.IdOf('g'))),
            Action(4, "MazeOnComplete", "Complete>99.home"));
        maze['s'].mazeCollisionEnabled = false;
        Trace(maze, "0 0 7 0");
        _driver.Play(10);
        Assert.Equal((5, 0), maze.Place('h'));
        Assert.Equal("in", maze.Book.Heard);

        maze.Open();
        Trace(maze, "0 0 7 0");
        _driver.Play(10);
        Assert.Equal("found open found open in out home", maze.Book.Heard);
        Assert.Equal((0, 7), (maze.Wins, maze.Board.entities.Count));
    }

    [Fact]
    public void Whoever_leads_the_hero_as_the_next_step_is_marked_comes_by_the_nearest_find_and_home()
    {
        using var maze = new TinyMaze("s.......s/#.#######/h.......o",
            Action(1, "MazeOnSolve", "In>2.Stop In>99.found", ("object", TinyMaze.IdOf('s'))),
            Action(2, "MazeToggleCollision", "", ("object", TinyMaze.IdOf('s'))));
        _driver.Play(0.1f);
        maze.Open();
        _driver.Play(0.1f);
        Assert.Equal(["1 2", "0 2", "1 0", "7 0", "8 0"], FollowSteps(maze, hesitation: 0));
        Assert.Equal((1, "found"), (maze.Wins, maze.Book.Heard));
    }

    [Fact]
    public void Past_an_enemy_the_next_step_is_marked_once_there_is_time_for_both()
    {
        var alley = string.Join('/', Enumerable.Repeat("####e####", 8));
        using var maze = new TinyMaze($"{alley}/ht..e...o/{alley}");
        Assert.Equal(["2 8", "7 8", "8 8"], FollowSteps(maze, hesitation: 3));
        Assert.Equal(1, maze.Wins);
    }

    [Fact]
    public void A_follower_stays_behind_the_hero_until_an_enemy_sends_both_back()
    {
        using var maze = new TinyMaze("th....#e",
            Action(1, "MazeToggleCollision", "", ("object", TinyMaze.IdOf('e'))));
        Trace(maze, "1 0 4 0");
        _driver.Play(5);
        Assert.Equal(((4, 0), (3, 0)), (maze.Place('h'), maze.Place('t')));

        maze.Book.Call("1.Stop");
        Trace(maze, "4 0 5 0");
        _driver.Play(5);
        Assert.Equal((5, 0), maze.Place('h'));
        maze['e'].SetPosition(6, 0);
        _driver.Frame();
        Assert.Equal((5, 0), maze.Place('h'));
        maze.Book.Call("1.Start");
        _driver.Frame();
        Assert.Equal(((1, 0), (0, 0)), (maze.Place('h'), maze.Place('t')));
    }

    [Fact]
    public void An_enemy_roams_everywhere_and_turns_back_only_in_dead_ends()
    {
        using var maze = new TinyMaze("eeee#/e##e#/eeeee");
        var (enemy, way) = (maze['e'], new List<(float, float)>());
        for (var i = 0; i < 20_000; i++)
        {
            _driver.Frame();
            var cell = (MathF.Round(enemy.column), MathF.Round(enemy.row));
            if (way.Count == 0 || way[^1] != cell)
                way.Add(cell);
        }
        Assert.Equal(11, way.Distinct().Count());
        for (var i = 2; i < way.Count; i++)
            Assert.True(way[i] != way[i - 2] || way[i - 1] == (4, 0), $"It turned back at {way[i - 1]}");
    }

    [Theory]
    [InlineData(0, "way")]
    [InlineData(4, "")]
    [InlineData(4, "way")]
    public void A_damaged_map_is_told_once_and_closes(int columns, string key)
    {
        var map = key == "" ? null : new Table { [key] = new[] { 1, 99 } };
        using var game = new GameOverPage(new Table { ["popup"] = "maze", ["columns"] = columns, ["rows"] = 1, ["map"] = map });
        _driver.Tap((960, 540));
        game.GiveUp();
        game.Show();
        game.GiveUp();
        Assert.Single(game.Book.Host.Errors);
        game.Book.Host.Entries.Clear();
    }

    [Fact]
    public void Walking_makes_no_garbage()
    {
        using var maze = new TinyMaze("th......./.######e./.......e./s######ee");
        _driver.Press(maze.At(0, 1));
        _driver.Play(0.5f);
        // It comes to rest, and its next step is searched.
        Assert.Equal(0, Garbage.Of(() => maze.Book.Host.Play(2)));
        Assert.Equal((0, 1), maze.Place('h'));
    }

    /// <summary>Leads the hero as it is marked, some seconds later. Returns where it came to.</summary>
    private List<string> FollowSteps(TinyMaze maze, float hesitation)
    {
        List<string> ends = [];
        while (ends.Count < 9 && _driver.TryPlayUntil(() => maze.Board.NextStep != null, 40))
        {
            var (from, corner, to) = maze.Board.NextStep!.Value;
            _driver.Play(hesitation);
            Trace(maze, string.Join(' ', new[] { from, corner, to }.Select(CellAt)));
            _driver.Play(5);
            ends.Add(CellAt(to));
        }
        return ends;

        string CellAt(Vector3 place)
        {
            var (column, row) = maze.Board.WorldToMazePosition(place);
            return $"{(int)column} {(int)row}";
        }
    }

    private void Trace(TinyMaze maze, string way)
    {
        var cells = way.Split(' ').Select(float.Parse).Chunk(2).Select(cell => maze.At(cell[0], cell[1])).ToArray();
        _driver.Press(cells[0]);
        foreach (var cell in cells.Skip(1))
            _driver.Move(cell, seconds: 0.2f);
        _driver.Release();
    }
}

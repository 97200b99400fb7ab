/*
 * Checks that a maze drawn as text gives a map and a picture that agree, and that a map nobody can
 * walk fails the build with a message naming the fault. Labyrinth passes the text of each test to
 * MazePage, with a green hedge for walls and red sand for the ground, so that a pixel's colour
 * tells which of the two was painted.
 */
extern alias maker;

using maker::Bookmaker;
using Playhouse.Books;
using Stage;

namespace Playhouse.Tests.Books.Bookmaking;

public sealed class GamePageTests : IDisposable
{
    private readonly BookSources _sources = new();

    public GamePageTests()
    {
        _sources.Write("hedge.svg", BookSources.Drawn("<rect width=\"110\" height=\"110\" fill=\"#00ff00\"/>", 110, 110));
        _sources.Write("sand.svg", BookSources.Drawn("<rect width=\"1280\" height=\"960\" fill=\"#ff0000\"/>", 1280, 960));
    }

    public void Dispose() => _sources.Dispose();

    [Fact]
    public void Walls_and_ways_of_a_maze_agree()
    {
        var scene = _sources.Make(new Labyrinth("#h.#\n##o#\n####")).GetTables("scenes").Single();
        var map = scene.GetTable("map")!;
        // Cells count from the left of the bottom row. In this map of 4 by 3 the top row holds 8
        // to 11, so 'h' is 9 and '.' is 10; 'o' in the middle row is 4 + 2 = 6.
        Assert.Equal("6 9 10|9|6", string.Join('|', new[] { "way", "in", "out" }.Select(key => string.Join(' ', map.GetArray<int>(key)!))));

        var picture = PictureFile.Read(_sources.ReadFile($"{scene["image"]}.webp"));
        for (var cell = 0; cell < 12; cell++)
        {
            // The middle of the cell, with rows from the bottom as in the map: cell 6 is column 2,
            // row 1, so it is read at 0.625 of the width and half the height.
            var pixel = picture[(int)((cell % 4 + 0.5f) * picture.Width / 4), (int)((cell / 4 + 0.5f) * picture.Height / 3)];
            Assert.Equal(map.GetArray<int>("way")!.Contains(cell), pixel.R > pixel.G);
        }
    }

    [Theory]
    [InlineData("#h.o\n###", "row 2 of its map has 3 cells, and the first has 4")]
    [InlineData("#h#o", "nobody gets from 'h' to column 4 in row 1 of its map")]
    [InlineData("#h..", "its map has no place 'o'")]
    public void A_maze_that_nobody_can_solve_is_a_fault(string map, string fault)
    {
        Assert.False(_sources.Build(new Labyrinth(map)));
        Assert.Contains(fault, _sources.Told.Single());
    }

    private sealed class Labyrinth(string map) : MazePage
    {
        protected override string Map => map;

        protected override string[] Walls => ["hedge"];

        protected override string Ground => "sand";

        protected override void Direct()
        {
            Hero(Put("snail"), from: 'h', home: 'o');
            Button("hedge", Does.ClosePopup, at: (0, 0));
        }
    }
}

using Playhouse.Books;
using static Playhouse.Books.MazeComponent.Direction;

namespace Playhouse.Tests.Books;

/// <summary>What moves and steers the pieces of a maze, without a book. Maps are written as in <see cref="TinyMaze"/>.</summary>
public sealed class MazePartsTests
{
    /// <summary>It walks 0.6 cells from a place.</summary>
    [Theory]
    [InlineData("./.", 0, 0, Up, 0, 0.6f)]
    [InlineData("#/.", 0, 0, Up, 0, 0)]
    [InlineData("#../...", 0.95f, 0, Up, 1, 0.6f)]
    [InlineData("#.#/...", 0.95f, 0, Up, 1, 0)]
    [InlineData(".../...", 2, 1, Left, 1.4f, 1)]
    [InlineData("#.", 1, 0, Left, 1, 0)]
    [InlineData("..", 1, 0, Right, 1, 0)]
    public void Walls_stop_a_piece_in_the_middle_of_a_cell(
        string map, float fromColumn, float fromRow, MazeComponent.Direction direction, float column, float row)
    {
        var movement = new GridMovement(CellsOf(map), isFree: (_, _, _) => true) { Column = fromColumn, Row = fromRow };
        movement.Move(direction, speed: 6, seconds: 0.1f);
        Assert.Equal(column, movement.Column, 0.001f);
        Assert.Equal(row, movement.Row, 0.001f);
    }

    /// <summary>It comes to the cell in the middle.</summary>
    [Theory]
    [InlineData("#.#/.../#.#", Up, "Up Left Right")]
    [InlineData("###/#../#.#", Up, "Right")]
    [InlineData("###/#.#/#.#", Up, "Down")]
    [InlineData("#../#../#..", Up, "Up")]
    [InlineData("#../#../#.#", Up, "Up Right")]
    [InlineData("###/#.#/###", Left, "")]
    public void An_enemy_turns_back_only_in_a_dead_end_and_goes_straight_on_beside_an_open_place(
        string map, MazeComponent.Direction heading, string ways) =>
        Assert.Equal(ways, string.Join(' ', new EnemyWays(CellsOf(map)).From(1, 1, heading)));

    private static Func<int, int, bool> CellsOf(string map)
    {
        var rows = map.Split('/').Reverse().ToArray();
        return (column, row) => row >= 0 && row < rows.Length && column >= 0 && column < rows[row].Length && rows[row][column] != '#';
    }
}

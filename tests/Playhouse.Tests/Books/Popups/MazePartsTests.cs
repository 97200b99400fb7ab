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
        var movement = new GridMovement(CellsOf(map), isFree: (_, _, _) => true, onPlaced: () => { });
        movement.PlaceAt(fromColumn, fromRow);
        movement.Move(direction, speed: 6, seconds: 0.1f);
        Assert.Equal(column, movement.Column, 0.001f);
        Assert.Equal(row, movement.Row, 0.001f);
    }

    /// <summary>A book may have moved it a little, and it isn't to jump back.</summary>
    [Fact]
    public void A_piece_that_another_one_stops_takes_no_place()
    {
        var places = 0;
        var movement = new GridMovement(CellsOf(".."), isFree: (_, _, _) => false, onPlaced: () => places++);
        Assert.False(movement.Move(Right, speed: 6, seconds: 0.1f));
        Assert.Equal(0, places);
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

    /// <summary>The finger's way is given by column and row.</summary>
    [Theory]
    [InlineData("5 5 6 5", 0, 0)]
    [InlineData("5 5 6 5 7 5 8 5", 2, 0)]
    [InlineData("5 5 7 5 7 3", 0, -2)]
    [InlineData("5 5 8 7", 3, 0)]
    [InlineData("5 5 8 8", 3, 3)]
    public void A_joystick_keeps_the_last_clear_move(string way, float x, float y)
    {
        var joystick = new MazeJoystick();
        foreach (var cell in way.Split(' ').Select(float.Parse).Chunk(2))
            joystick.Follow(cell[0], cell[1], clearX: 2, clearY: 2);
        Assert.Equal((x, y), joystick.Delta);
    }

    private static Func<int, int, bool> CellsOf(string map)
    {
        var rows = map.Split('/').Reverse().ToArray();
        return (column, row) => row >= 0 && row < rows.Length && column >= 0 && column < rows[row].Length && rows[row][column] != '#';
    }
}

namespace Playhouse.Books;

public sealed partial class MazeComponent
{
    public enum Type
    {
        None,

        /// <summary>Bars the way, or only tells that the hero is there.</summary>
        Collision,

        /// <summary>The hero finds it.</summary>
        Solve,

        /// <summary>Led by the child.</summary>
        Hero,

        /// <summary>Wanders about, and sends the hero back to the start.</summary>
        Enemy,

        /// <summary>Follows the hero.</summary>
        Trail,
    }

    public enum Direction
    {
        None,
        Up,
        Down,
        Left,
        Right,
    }

    internal static Direction Opposite(Direction direction) => direction switch
    {
        Direction.Up => Direction.Down,
        Direction.Down => Direction.Up,
        Direction.Left => Direction.Right,
        Direction.Right => Direction.Left,
        _ => Direction.None,
    };

    internal static (int Right, int Up) StepOf(Direction direction) => direction switch
    {
        Direction.Up => (0, 1),
        Direction.Down => (0, -1),
        Direction.Left => (-1, 0),
        Direction.Right => (1, 0),
        _ => (0, 0),
    };

    private static Type TypeOf(string name) => name switch
    {
        "collision" => Type.Collision,
        "solve" => Type.Solve,
        "hero" => Type.Hero,
        "enemy" => Type.Enemy,
        "trail" => Type.Trail,
        _ => Type.None,
    };
}

namespace Playhouse.Games.Shapes;

/// <summary>What tells the shapes of a level apart. The games and their files are called after it.</summary>
public enum LevelType
{
    Unknown,
    Colors,
    Sizes,
    Names,
}

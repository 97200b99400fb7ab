/*
 * Gives each pattern a bit of its own, though the table and the cauldron compare whole values.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>The pattern on a fruit.</summary>
[Flags]
public enum PatternType
{
    nothing = 0,
    peasPattern = 1,
    stripsHorizontalPattern = 2,
    zigZagPattern = 4,
    stripsVerticalPattern = 8,
    wavesDiagonalPattern = 16,
    trianglesPattern = 32,
    speckPattern = 64,
    meshesPattern = 128,
}

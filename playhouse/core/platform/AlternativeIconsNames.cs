/*
 * Gives each icon its own bit, so values combine.
 */
namespace Playhouse.Core;

[Flags]
public enum AlternativeIconsNames
{
    alter1 = 1,
    alter2 = 2,
    alter3 = 4,
    /// <summary>
    /// The next free bit is 16.
    /// </summary>
    original = 8,
}

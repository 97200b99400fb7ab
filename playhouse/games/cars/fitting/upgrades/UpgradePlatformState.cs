/*
 * Tells whether a platform can take its next upgrade.
 */
namespace Playhouse.Games.Cars;

public enum UpgradePlatformState
{
    NotEmpty = 0,
    /// <summary>
    /// Holds while the next upgrade loads, too.
    /// </summary>
    Empty = 1,
}

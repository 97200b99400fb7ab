/*
 * Lists each place with its race, art folder, colors and map spot; the name also forms template
 * keys and drawing names, so Town gives Cars/Finish/Town and town-row.
 */
namespace Playhouse.Games.Cars;

/// <summary>The places to which the map leads.</summary>
internal static class RacePlaces
{
    private static readonly (string, string) _meadows = ("#a6d8a5", "#91ce7f");

    /// <summary>
    /// Each read builds new places and new race kinds, so compare names, not references.
    /// </summary>
    public static IReadOnlyList<RacePlace> All =>
    [
        new("Town", RaceKind.Day, "cars/town", Sky: ("#dff3fb", "#77c3ee"), _meadows) { OnMap = (372, 786) },
        new("Country", RaceKind.Day, "cars/countryside", Sky: ("#fdf3dc", "#7fcdf0"), _meadows) { OnMap = (900, 266) },
        new("Winter", RaceKind.Snow, "cars_winter/place", Sky: ("#cfeafc", "#58aef0"), ("#d3dff8", "#e2e9fc")) { OnMap = (1606, 400) },
        new("Night", RaceKind.Night, "cars_night/place", Sky: ("#8064c8", "#2a2c72"), ("#366c8c", "#2f6a86")) { OnMap = (1250, 812) },
    ];
}

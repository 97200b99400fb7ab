/*
 * Holds the data of the fishing port. It comes first in Ports.All, which makes it the port that
 * Ports.Of falls back on when no port belongs to the world asked for.
 */
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The sunny fishing port around a lighthouse.</summary>
internal static class PortSeaport
{
    /// <summary>
    /// Sign, HasCurtain and HasSnow are left out, so it has an anchor as its sign, a door that
    /// rolls up, and rain. Haze is not set either, and stays as CoastScenery has it.
    /// </summary>
    public static Port Port => new(PortNameEnum.PortSeaport, "seaport", IslandType.BoatStandart)
    {
        OnMap = (600, 760),
        WayOnMap = [(-0.8f, -3.65f, 0), (-1.4f, -3.5f, 0)],
        LifeOnMap = ("boat", static () => MapIslands.Rocks(degrees: 7, seconds: 1.3f)),

        Landmark = 7.8f,
        Dwellers = (new("wing-a", (-34, 6), "pelican-clap"), new("arm-b", (-24, 14), "seal-bark")),
        Hat = "captain",

        Sky = new(
            Morning: SkyColors.Of("#67b0ea", "#a2d4f4", "#ffe2bd", "#ffb997", light: "#fff0e2"),
            Day: SkyColors.Of("#3da2e4", "#70c6f2", "#b9e6fa", "#f4fcfe", light: "#ffffff"),
            Night: SkyColors.Of("#151548", "#2c2b78", "#5c47a2", "#b273bc", light: "#7c72d4")),
        Coast = new(
            Far: ["far-b", "far-c", "far-a", "far-c"],
            Middle: ["mid-c", "mid-d", "mid-c", "mid-a"],
            Near: ["near-seaport", "near-e", "near-seaport", "near-d", "near-a", "near-c"]),
        Songs = ["sea-1", "sea-2", "sea-3"],
        Guests = [SeaGuest.KetchupHamster, SeaGuest.TreasureOctopus, SeaGuest.DrummerCrab, SeaGuest.BathingHedgehog],
        ToyIslands = ["seaport", "dino", "norway"],
        GameIslands = ["fishing", "trampoline", "crane", "boatyard"],
    };
}

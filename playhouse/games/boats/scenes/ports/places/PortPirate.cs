/*
 * Holds the data of the pirates' port. The two dwellers name a limb in the quay's drawing, its
 * swing and a sound, from which Quay makes friends who wave when touched; a limb's name must
 * therefore match a part of that drawing.
 */
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The pirates' cove, over which a parrot watches.</summary>
internal static class PortPirate
{
    /// <summary>
    /// The left friend's wing swings between -50 and 0 and so only to one side of its rest, while
    /// the right one's arm passes through it, from -18 to 14. HasSnow is left out, so its clouds
    /// bring rain.
    /// </summary>
    public static Port Port => new(PortNameEnum.PortPirate, "pirate", IslandType.BoatPirate)
    {
        OnMap = (1330, 760),
        WayOnMap = [(0.8f, -3.65f, 0), (1.4f, -3.5f, 0)],
        LifeOnMap = ("flag", static () => MapIslands.Rocks(degrees: 4, seconds: 0.8f)),

        Landmark = 3,
        Dwellers = (new("wing-a", (-50, 0), "parrot-squawk"), new("arm-b", (-18, 14), "crab-clack")),
        Hat = "pirate",
        Sign = BerthSign.Coin,

        Sky = new(
            Morning: SkyColors.Of("#70acdf", "#aacdea", "#ffd6a8", "#ffa983", light: "#ffecd8"),
            Day: SkyColors.Of("#3498e0", "#72c2ec", "#bde2e8", "#ffe9c6", light: "#ffffff"),
            Night: SkyColors.Of("#17144e", "#342f80", "#744c9e", "#d97a94", light: "#7e6ed2")),
        Coast = new(
            Far: ["far-c", "far-d", "far-c"],
            Middle: ["mid-b", "mid-e", "mid-b"],
            Near: ["near-pirate", "near-f", "near-pirate", "near-c"])
        {
            Haze = Color.Parse("#ffeed8"),
        },
        Songs = ["sea-3", "sea-2", "sea-1"],
        Guests =
        [
            SeaGuest.KetchupHamster, SeaGuest.TreasureOctopus, SeaGuest.PearlShell, SeaGuest.BathingHedgehog, SeaGuest.Waterspout,
        ],
        ToyIslands = ["pirate", "seaport", "wizard"],
        GameIslands = ["crane", "boatyard", "fishing", "trampoline"],
    };
}

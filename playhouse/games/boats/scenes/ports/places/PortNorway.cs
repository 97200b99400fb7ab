/*
 * Holds the data of the fjord's port, from its place on the map to the islands on the way.
 * Ports.Of finds it by its world, BoatIndustrial, and its template goes by the name of its Id,
 * under which Ports looks it up again.
 */
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The fjord in the north.</summary>
internal static class PortNorway
{
    /// <summary>
    /// The landmark stands far from the town's middle, so the town shifts left to bring it into
    /// view: to 8 - 7.3 = 0.7 by the boathouse, and to -6.5 - 7.3 = -13.8 by the quay.
    /// </summary>
    public static Port Port => new(PortNameEnum.PortNorway, "norway", IslandType.BoatIndustrial)
    {
        OnMap = (430, 400),
        WayOnMap = [(-0.7f, -2.3f, 0), (-1, -1.3f, 0), (-1.3f, -0.6f, 0)],
        LifeOnMap = ("cloud", static () => MapIslands.Drifts((0.55f, 0), seconds: 5)),

        Landmark = 7.3f,
        Dwellers = (new("wing-a", (-40, 0), "puffin-call"), new("arm-b", (-24, 14), "moose-call")),
        Hat = "north",
        Sign = BerthSign.Gear,

        Sky = new(
            Morning: SkyColors.Of("#7fa8e2", "#b3cdf2", "#efdcf2", "#ffcfc6", light: "#f6ecfa"),
            Day: SkyColors.Of("#5a94dc", "#8dbaea", "#cbe0f6", "#f8fbfe", light: "#ffffff"),
            Night: SkyColors.Of("#101a4c", "#22397f", "#3d6fa0", "#74c2b4", light: "#7080d4")),
        Coast = new(
            Far: ["far-a", "far-a", "far-a", "far-c"],
            Middle: ["mid-a", "mid-a", "mid-e", "mid-d"],
            Near: ["near-norway", "near-a", "near-norway", "near-e"])
        {
            Haze = Color.Parse("#dfeaff"),
        },
        HasSnow = true,
        Songs = ["sea-2", "sea-3", "sea-1"],
        Guests = [SeaGuest.KetchupHamster, SeaGuest.DrummerCrab, SeaGuest.BathingHedgehog, SeaGuest.Waterspout],
        ToyIslands = ["norway", "wizard", "pirate"],
        GameIslands = ["boatyard", "fishing", "helicopter", "crane"],
    };
}

/*
 * Describes the dinosaurs' port as plain data, which Ports lists and PortBuilder turns into a
 * scene. The word "dino" completes the names of its town and quay drawings and of its art folder,
 * so the drawings must be named to match.
 */
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The dinosaurs' island with its volcano.</summary>
internal static class PortDino
{
    /// <summary>
    /// Each read makes a new record with new arrays, so two reads are not equal; compare Id or
    /// World instead. The landmark at 1.5 puts the town's middle at 8 - 1.5 = 6.5 beside the
    /// boathouse.
    /// </summary>
    public static Port Port => new(PortNameEnum.PortDino, "dino", IslandType.BoatMorphing)
    {
        OnMap = (1490, 400),
        WayOnMap = [(0.7f, -2.3f, 0), (1, -1.3f, 0), (1.3f, -0.6f, 0)],
        LifeOnMap = ("smoke", static () => MapIslands.Drifts((0.06f, 0.14f), seconds: 1.1f)),

        Landmark = 1.5f,
        Dwellers = (new("arm-a", (-6, 26), "dino-chirp"), new("arm-b", (-26, 6), "dino-chirp")),
        Hat = "dino",
        Sign = BerthSign.Egg,

        Sky = new(
            Morning: SkyColors.Of("#63bfd2", "#a3dcd2", "#ffebb0", "#ffc78c", light: "#fff2da"),
            Day: SkyColors.Of("#34aac8", "#74d0d4", "#b9ebd2", "#fff4cd", light: "#ffffff"),
            Night: SkyColors.Of("#101c50", "#263f8a", "#5a5cae", "#c07fb4", light: "#7478d6")),
        Coast = new(
            Far: ["far-d", "far-d", "far-c"],
            Middle: ["mid-b", "mid-b", "mid-a"],
            Near: ["near-dino", "near-b", "near-dino", "near-a"])
        {
            Haze = Color.Parse("#fdf8d2"),
        },
        Songs = ["sea-2", "sea-1", "sea-3"],
        Guests = [SeaGuest.PearlShell, SeaGuest.DrummerCrab],
        ToyIslands = ["dino", "pirate", "seaport"],
        GameIslands = ["trampoline", "helicopter", "boatyard", "penguins"],
    };
}

/*
 * Holds the data of the wizards' port. Its toy islands must be three, with its own first, and its
 * game islands four: Port checks the counts while the record is built and throws if one is wrong,
 * but it does not check the order.
 */
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The wizards' harbor below the moon.</summary>
internal static class PortWizard
{
    /// <summary>
    /// The only port whose door gathers like a curtain. With its landmark at 0, the town is not
    /// shifted: its middle stands right at 8 by the boathouse and at -6.5 by the quay.
    /// </summary>
    public static Port Port => new(PortNameEnum.PortWizard, "wizard", IslandType.BoatSuperhero)
    {
        OnMap = (960, 290),
        WayOnMap = [(0.2f, -2.4f, 0), (-0.1f, -1.6f, 0), (0.1f, -0.8f, 0)],
        LifeOnMap = ("moon", static () => MapIslands.Rocks(degrees: 9, seconds: 1.9f)),

        Landmark = 0,
        Dwellers = (new("wing-a", (-50, 0), "owl-hoot"), new("arm-b", (-16, 18), "dragon-purr")),
        HasCurtain = true,
        Hat = "wizard",
        Sign = BerthSign.Star,

        Sky = new(
            Morning: SkyColors.Of("#9a8ce6", "#c3b2f4", "#ffcfe4", "#ffbfae", light: "#fbe6f4"),
            Day: SkyColors.Of("#8474e4", "#ab9cf0", "#d8c8f8", "#ffeaf6", light: "#ffffff"),
            Night: SkyColors.Of("#1a1048", "#38237e", "#7a449f", "#d67ab2", light: "#8870d4")),
        Coast = new(
            Far: ["far-c", "far-a"],
            Middle: ["mid-d", "mid-c", "mid-a"],
            Near: ["near-wizard", "near-b", "near-wizard", "near-e"])
        {
            Haze = Color.Parse("#e6d2ff"),
        },
        HasSnow = true,
        Songs = ["sea-3", "sea-1", "sea-2"],
        Guests = [SeaGuest.TreasureOctopus, SeaGuest.PearlShell, SeaGuest.Waterspout],
        ToyIslands = ["wizard", "seaport", "dino"],
        GameIslands = ["penguins", "helicopter", "fishing", "trampoline"],
    };
}

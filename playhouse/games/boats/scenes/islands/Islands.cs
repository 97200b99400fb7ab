/*
 * Turns an island's name into a template that builds it, using the same names that IslandLists
 * lays out along a port's way.
 */
namespace Playhouse.Games.Boats;

/// <summary>All islands.</summary>
internal static class Islands
{
    /// <summary>The islands with a game of their own.</summary>
    public static string[] WithGame { get; } = ["fishing", "trampoline", "penguins", "helicopter", "boatyard", "crane"];

    /// <summary>
    /// The name is looked up only when the template runs its maker, so an unknown one throws then
    /// and not here. An island with a game needs its name in WithGame too.
    /// </summary>
    public static Template Find(string name) => new($"Island {name}", () => name switch
    {
        "norway" => FjordIsland.Make(),
        "dino" => DinosaurIsland.Make(),
        "wizard" => WizardIsland.Make(),
        "seaport" => SeaportIsland.Make(),
        "pirate" => PirateIsland.Make(),
        "pinata" => PinataIsland.Make(),
        "fishing" => FishingIsland.Make(),
        "trampoline" => TrampolineIsland.Make(),
        "penguins" => PenguinIsland.Make(),
        "helicopter" => HelicopterIsland.Make(),
        "boatyard" => BoatyardIsland.Make(),
        "crane" => CraneIsland.Make(),
        "paint" => PaintShop.Make(),
        "big" => LargeIsland.Make(),
        _ => throw new ArgumentException($"There is no island \"{name}\": add it to {nameof(Islands)}"),
    });
}

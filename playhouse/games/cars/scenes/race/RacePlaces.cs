using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>The places to which the map leads: each has a finish, and what is seen behind the road on the way there.</summary>
internal static class RacePlaces
{
    public static IEnumerable<GameTemplate> AsTemplates =>
    [
        Finish("Town", "town"),
        Finish("Country", "country"),
        new("Cars/Background/Town", () => RaceBackground.Make(
            "town", sky: ("#dff3fb", "#77c3ee"), ground: ("#a6d8a5", "#91ce7f"))) { ArtFolders = ["cars/town"] },
        new("Cars/Background/Country", () => RaceBackground.Make(
            "country", sky: ("#fdf3dc", "#7fcdf0"), ground: ("#a6d8a5", "#91ce7f"))) { ArtFolders = ["cars/countryside"] },
    ];

    private static GameTemplate Finish(string place, string drawings) =>
        new($"Cars/Finish/{place}", () => RaceFinish.Make(drawings)) { ArtFolders = ["cars/finish", "cars/photo", "shared/particles"] };
}

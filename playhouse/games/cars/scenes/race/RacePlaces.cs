using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>The places to which the map leads: each has a finish, and what is seen behind the road on the way there.</summary>
internal static class RacePlaces
{
    private const string FinishPath = "Cars/Finish/";
    private const string BackgroundPath = "Cars/Background/";

    public static IEnumerable<GameTemplate> AsTemplates =>
    [
        Finish("Town", "town"),
        Finish("Country", "country"),
        new(BackgroundPath + "Town", () => RaceBackground.Make(
            "town", sky: ("#dff3fb", "#77c3ee"), ground: ("#a6d8a5", "#91ce7f"))) { ArtFolders = ["cars/town"] },
        new(BackgroundPath + "Country", () => RaceBackground.Make(
            "country", sky: ("#fdf3dc", "#7fcdf0"), ground: ("#a6d8a5", "#91ce7f"))) { ArtFolders = ["cars/countryside"] },
    ];

    public static Template? FinishOf(string place) => Templates.Find(FinishPath + place);

    public static Template? BackgroundOf(string place) => Templates.Find(BackgroundPath + place);

    private static GameTemplate Finish(string place, string drawings) =>
        new(FinishPath + place, () => RaceFinish.Make(drawings)) { ArtFolders = ["cars/finish", "cars/photo", "shared/particles"] };
}

using Playhouse.Services;

namespace Playhouse.Games.AnimalMixing;

/// <summary>What an island of the animal games opens: its cards, in a little world of their own.</summary>
/// <param name="Scene">Key of the scene.</param>
/// <param name="Name">The clip that says it.</param>
/// <param name="CardSize">Size of the frames in the cards' drawings.</param>
internal sealed record PictureMenu(
    string Scene, GamesType Island, string Name, string Tune, Action<SceneObject> AddWorld, Vector2 CardSize, params MenuCard[] Cards)
{
    public static IReadOnlyList<PictureMenu> All =>
    [
        // The short row is the upper one, which leaves the home button its corner.
        new("SortingMenu", GamesType.SortingGame, "say-card-sorting", "menu", MenuWorlds.AddMeadow, CardSize: (5.48f, 4.68f),
            new MenuCard(new CreaturesGame(), MiniGamesType.SortingAnimals, CardAnimations.Creatures, At: (-2.94f, 2.44f)),
            new MenuCard(new HomesGame(), MiniGamesType.SortingAnimals, CardAnimations.Homes, At: (2.94f, 2.44f)),
            new MenuCard(new PartyGame(), MiniGamesType.SortingSizes, CardAnimations.Party, At: (-5.88f, -2.66f)),
            new MenuCard(new PantryGame(), MiniGamesType.SortingCategories, CardAnimations.Pantry, At: (0, -2.66f)),
            new MenuCard(new HarborGame(), MiniGamesType.SortingCategories, CardAnimations.Harbor, At: (5.88f, -2.66f))),
        new("PuzzleMenu", GamesType.PuzzleGame, "say-card-puzzle", "menu", MenuWorlds.AddWorkshop, CardSize: (9, 7),
            new MenuCard(new RobotGame(), MiniGamesType.PuzzleRobot, CardAnimations.Robot, At: (0, 0.3f))),
        // Low, for the sheep to leap over it.
        new("LullabyMenu", GamesType.LullabyGame, "say-card-lullaby", "night-lullaby", MenuWorlds.AddNight, CardSize: (8.4f, 5.9f),
            new MenuCard(new BedtimeGame(), MiniGamesType.LullabyTiger, CardAnimations.Bedtime, At: (0, -1.1f)) { Name = "Tiger" }),
    ];
}

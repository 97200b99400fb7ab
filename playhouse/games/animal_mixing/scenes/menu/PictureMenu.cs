using Playhouse.Services;

namespace Playhouse.Games.AnimalMixing;

/// <summary>What an island of the animal games opens: its cards, in a little world of their own.</summary>
/// <param name="Scene">Its key.</param>
/// <param name="Name">The clip that says it.</param>
/// <param name="Height">The y of the cards' middles.</param>
internal sealed record PictureMenu(
    string Scene, GamesType Island, string Name, string Tune, Action<SceneObject> AddWorld, Vector2 CardSize, float Height, params Card[] Cards)
{
    public static IReadOnlyList<PictureMenu> All =>
    [
        new("SortingMenu", GamesType.SortingGame, "say-card-sorting", "menu", MenuWorlds.AddMeadow, CardSize: (5, 5.8f), Height: -0.55f,
            new Card("Animals", MiniGamesType.SortingAnimals, X: -5.55f, CardPictures.Creatures, CardPictures.Homes),
            new Card("Sizes", MiniGamesType.SortingSizes, X: 0, CardPictures.Party),
            new Card("Categories", MiniGamesType.SortingCategories, X: 5.55f, CardPictures.Pantry, CardPictures.Harbour)),
        new("PuzzleMenu", GamesType.PuzzleGame, "say-card-puzzle", "menu", MenuWorlds.AddWorkshop, CardSize: (9, 7), Height: 0.3f,
            new Card("Robot", MiniGamesType.PuzzleRobot, X: 0, CardPictures.Robot)),
        // Low, for the sheep to leap over it.
        new("LullabyMenu", GamesType.LullabyGame, "say-card-lullaby", "night-lullaby", MenuWorlds.AddNight, CardSize: (8.4f, 5.9f), Height: -1.1f,
            new Card("Tiger", MiniGamesType.LullabyTiger, X: 0, CardPictures.Bedtime)),
    ];
}

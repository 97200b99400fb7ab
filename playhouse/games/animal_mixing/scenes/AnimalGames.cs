namespace Playhouse.Games.AnimalMixing;

/// <summary>All scenes and templates of this folder.</summary>
internal static class AnimalGames
{
    public const string Pack = "animal_mixing";

    // A scene for each kind, since the tutorial's mark is kept by the scene's name.
    public const string MixingScene = "AnimalMixing";
    public const string SizesScene = "AnimalSizes";
    public const string CategoriesScene = "AnimalCategories";
    public const string PuzzleScene = "AnimalPuzzle";
    public const string LullabyScene = "AnimalLullaby";

    public static IReadOnlyList<AnimalGame> All =>
        [new CreaturesGame(), new HomesGame(), new PartyGame(), new PantryGame(), new HarbourGame(), new RobotGame(), new BedtimeGame()];

    public static void Register()
    {
        foreach (var scene in (string[])[MixingScene, SizesScene, CategoriesScene, PuzzleScene])
            Scenes.Register<HostScene>(scene);
        Scenes.Register<LullabyHostScene>(LullabyScene);
        foreach (var menu in PictureMenu.All)
            Scenes.Register(menu.Scene, () => new PictureMenuScene(menu));
        foreach (var game in All)
            Templates.Register(game.Key, game.Make);
    }
}

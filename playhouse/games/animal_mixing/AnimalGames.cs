/*
 * Describes the animal games to the shell. Module combines a menu scene and an island for each
 * PictureMenu with the shared host scenes, and turns each game of All into a template bound to the
 * scene that the game names. A new game therefore needs its entry in All, and a new kind of scene
 * one in Scenes.
 */
using Playhouse.Shell;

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

    public static GameModule Module => new()
    {
        Islands = [.. PictureMenu.All.Select(menu => new MenuGame(menu.Island, menu.Scene, Pack))],
        Packs = [Pack],
        Scenes =
        [
            .. PictureMenu.All.Select(menu => new GameScene(menu.Scene, () => new PictureMenuScene(menu))),
            GameScene.Of<HostScene>(MixingScene),
            GameScene.Of<HostScene>(SizesScene),
            GameScene.Of<HostScene>(CategoriesScene),
            GameScene.Of<HostScene>(PuzzleScene),
            GameScene.Of<LullabyHostScene>(LullabyScene),
        ],
        Templates =
        [
            .. All.Select(game => new GameTemplate(game.Key, game.Make, PlayedIn: game.Scene) { ArtFolders = game.ArtFolders }),
        ],
    };

    /// <summary>
    /// Every read makes new games, so don't compare them by reference or expect state kept in one
    /// to show up in the next read.
    /// </summary>
    public static IReadOnlyList<AnimalGame> All =>
        [new CreaturesGame(), new HomesGame(), new PartyGame(), new PantryGame(), new HarborGame(), new RobotGame(), new BedtimeGame()];
}

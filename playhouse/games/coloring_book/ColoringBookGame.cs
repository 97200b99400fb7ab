/*
 * Describes the game as one module: its island, its pack, its two scenes, and a speech
 * configuration for each page of the book's sections.
 */
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Games.ColoringBook;

/// <summary>Sheets to color, in chapters. Each is found again as it was left.</summary>
internal static class ColoringBookGame
{
    public const string Pack = "coloring_book";

    public static GameModule Module => new()
    {
        Islands = [new(GamesType.ColoringGame, ConstantScenesName.mainMenuName, Pack)],
        Packs = [Pack],
        Scenes =
        [
            GameScene.Of<ColoringMenuScene>(ConstantScenesName.mainMenuName),
            GameScene.Of<PaintPictureScene>(ConstantScenesName.coloringSceneName) with { PrepareStandalone = SelectFirstPage },
        ],
        Configurations = [.. BookSection.All.SelectMany(section => section.Pages).Select(SpeechOf)],
    };

    /// <summary>
    /// Needs a first section with at least one page, or the index throws.
    /// </summary>
    private static void SelectFirstPage() => PageCanvas.SelectedPage = BookSection.All[0].Pages[0];

    /// <summary>
    /// Only the key is found here; the configuration is made when Make is called.
    /// </summary>
    private static (string Name, Func<Configuration> Make) SpeechOf(PageConfig page) => (PageSpeech.KeyOf(page), () => PageSpeech.Of(page));
}

using Playhouse.Services;
using Player = Playhouse.Books.Player;

namespace Playhouse.Shell;

/// <summary>Picture books: a nook with a shelf, a valley whose dinosaurs hatch as their books are read, and the reading itself.</summary>
internal static class PictureBooks
{
    public const string Nook = "Nook";
    public const string Valley = "Valley";

    /// <summary>The fair, whose rides lead to both and to single books.</summary>
    public const string Fair = ScenesManagerQ2.MenuScene;

    /// <summary>The index of the penguin's ride there.</summary>
    public const int PenguinsRide = 1;

    /// <summary>The id of the collection that stands in the nook.</summary>
    public const int Tales = 1;

    /// <summary>Seconds before a book is seen, however quick the machine is: its HUD slides away, and the page settles.</summary>
    private const float BookHold = 0.2f + PlayerManager.SettleSeconds;

    /// <summary>The ids of the books that stand in the valley.</summary>
    public static IReadOnlyList<int> ValleyBooks => Array.ConvertAll(ValleyScene.Books, static book => book.Id);

    /// <summary>Registers what books find by name, in every scene.</summary>
    public static void Register()
    {
        BookEditorAPIHandler.Register();
        Player.RegisterReceivers();
    }

    public static GameModule Module => new()
    {
        Islands =
        [
            new(GamesType.FairyTailsGame, Fair, Pack: "fair") { Packs = ["fair", "nook", "stickers"] },
            new(GamesType.DinoGame, Valley, Pack: "valley") { Packs = ["valley"] },
            new(GamesType.DadadadOzizOved, ScenesManagerQ2.PlayerScene, Pack: "stickers")
            {
                Packs = ["stickers"],
                Book = ShippedBooks.PipFetchesTheColors,
            },
        ],
        Packs = ["fair", "nook", "valley", "stickers"],
        Templates = StickerWall.Templates,
        Scenes =
        [
            GameScene.Of<FairScene>(Fair) with { PrepareStandalone = MainMenuController.SkipPresentation },
            GameScene.Of<NookScene>(Nook),
            GameScene.Of<ValleyScene>(Valley),
            GameScene.Of<BookPlayerScene>(ScenesManagerQ2.PlayerScene) with { Hold = BookHold },
        ],
    };
}

/*
 * Ties keys of the record's "settings" table to setters of the flip book, and registers a texture
 * for each while the project initializes; callbacks hand over the pictures.
 */
using Playhouse.Books.FlipBook;

namespace Playhouse.Books;

// The pictures that a book on a table brings for its covers, and for what is around it.
public sealed partial class Project
{
    private static readonly (string Key, Action<Book, Texture> Show)[] _pictures =
    [
        ("cover-front", static (book, picture) => book.SetCoverLeft(picture)),
        ("cover-back", static (book, picture) => book.SetCoverRight(picture)),
        ("cover-inside-left", static (book, picture) => book.SetCoverInsideLeft(picture)),
        ("cover-inside-right", static (book, picture) => book.SetCoverInsideRight(picture)),
        ("cover-binding", static (book, picture) => book.SetCoverBinding(picture)),
        ("cover-page-side", static (book, picture) => book.SetPageSide(picture)),
        ("background", static (book, picture) => book.SetBackground(picture)),
        ("table", static (book, picture) => book.SetTable(picture)),
        ("floor", static (book, picture) => book.SetFloor(picture)),
    ];

    private void RegisterSettings()
    {
        // Is3D reads the type, so Initialize must have set that first.
        if (!Is3D || data.GetTable("settings") is not { } settings)
            return;
        // An empty text for the reader's language falls back: with locale "de", { "de": "",
        // "default": "oak" } gives "oak".
        foreach (var (key, show) in _pictures)
            player.assetsManager.Register<Texture>(this, settings.GetLocalized(key, player.locale, takesEmpty: false), picture =>
            {
                // Augmented 3D books get here too, though Initialize adds no flip book for them.
                if (picture != null && player.flipBook is { } book)
                    show(book, picture);
            });
    }
}

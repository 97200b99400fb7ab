/*
 * Checks small helpers around the books: marking a helped character from a message, reading a
 * category from a table, looking up stickers and templates, and shuffling an array. xUnit makes a
 * new instance of the class for each test, so each gets its own TestHost, which Dispose ends.
 * Warnings and errors are read back from that host's log.
 */
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Shell.Books;

public sealed class BookHelperTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_book_tells_in_any_spacing_whom_the_child_has_helped()
    {
        // The preferences must be in the tree first, because the marks are read back from
        // UserPreferences.Instance.
        _host.Root.Add(new UserPreferences());
        var hearer = new BookEditorAPIHandler();
        hearer.RecieveMessage(" a=1\n  method=Stego\ta=2 ");
        // In lower case the name matches no method, so IsOviraptor stays false and the log gets
        // its one warning.
        hearer.RecieveMessage("method=ovi");

        Assert.Equal((true, false), (UserPreferences.Instance.IsStegozavr, UserPreferences.Instance.IsOviraptor));
        Assert.True(Prefs.Load<Table>("user-prefs")!.ContainsKey("Complete_Stego"));
        var warning = Assert.Single(_host.Entries, entry => entry.Level == LogLevel.Warning);
        Assert.Equal("Action with this method name 'ovi' is not defined", warning.Text);
        // Of two values for a key the first stays, so a is 1, and b=3=4 gives 3 because the rest
        // after the second equals sign is dropped.
        BookEditorAPIHandler.ParseMessage("a=1 method=Ovi a=2 b=3=4", out var method, out var args);
        Assert.Equal(("Ovi", "1", "3"), (method, args["a"], args["b"]));
    }

    [Fact]
    public void A_category_is_read_as_far_as_it_is_sound()
    {
        // A value of the wrong kind costs only itself. In books, 13 becomes null in its place, so
        // the positions of the others hold.
        var odd = new Category(new Table { ["title"] = 5, ["book_type"] = "scroll", ["books"] = new object?[] { "12", 13, null } });
        Assert.Equal((null, BookType.Undefined), (odd.title, odd.BookType));
        Assert.Equal(["12", null, null], odd.booksID!);
        Assert.Null(new Category(new Table()).booksID);
    }

    [Fact]
    public void Pictures_and_templates_are_found_by_folder_and_name()
    {
        var sticker = Path.Combine(Folders.Resources, "Stickers/sticker_9.png");
        Directory.CreateDirectory(Path.GetDirectoryName(sticker)!);
        File.Copy(Path.Combine(Folders.Shipped, "covers/1-en.png"), sticker, overwrite: true);
        try
        {
            Texture? late = null;
            _host.Root.Add(new Loading()).StartCoroutine(ResourcesManager.GetStickerAsyncByIndex(9, picture => late = picture));
            SmallServer.PlayUntil(_host, () => late != null);
            Assert.Equal(late!.Width, ResourcesManager.GetStickerByIndex(9)!.Texture.Width);
        }
        finally
        {
            Directory.Delete(Path.GetDirectoryName(sticker)!, recursive: true);
        }
        // With the folder gone, the sticker that was just loaded is not found either, and exactly
        // one error is logged.
        Assert.Null(ResourcesManager.GetStickerByIndex(9));
        Assert.Equal("Can't find sprite with key=sticker_9 in Resources/Stickers folder", Assert.Single(_host.Errors));

        Template[] cars = [Register("cars/red"), Register("cars/blue")];
        // A folder that merely begins with the same letters must not be counted to cars.
        Register("carsick/red");
        Assert.Equal(cars, ResourcesManager.LoadTemplatesFromResources("cars"));
        Assert.Same(cars[1], ResourcesManager.LoadTemplateFromResources("cars", "blue"));
        Assert.Null(ResourcesManager.LoadTemplatesFromResources("boats"));
    }

    [Fact]
    public void Mixing_an_array_leaves_it_as_it_is()
    {
        int[] row = [.. Enumerable.Range(1, 20)];
        var mixed = RandomExt.RandomizeOrder(row);
        Assert.Equal(Enumerable.Range(1, 20), row);
        Assert.Equal(row, mixed.Order());
        // A fair shuffle of 20 numbers returns the old order once in 20!, about 2.4e18 times.
        Assert.NotEqual(row, mixed);
    }

    private static Template Register(string key) => Templates.Register(key, static () => new SceneObject("Car"));
}

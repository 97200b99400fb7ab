using Playhouse.Books;
using Playhouse.Core;
using static Playhouse.Tests.Books.TinyBook;

namespace Playhouse.Tests.Books;

/// <summary>The pages of a book that lies on a table.</summary>
public sealed class SpreadTests : IDisposable
{
    private readonly OpenBook _book = new();

    private Player Player => _book.Player;

    private Playhouse.Books.Scene Page => Player.CurrentScene!;

    public SpreadTests() => _book.Folder.Project["type"] = "3d";

    public void Dispose() => _book.Dispose();

    [Fact]
    public void Pages_keep_their_pictures_until_they_have_turned_away()
    {
        _book.Open(Spread("a"), Spread("b"));
        var first = Page;
        Player.NextPage();
        while (Player.flipBook!.cover.pagesProgress < 0.9f && Player.loading)
        {
            Assert.NotNull(Picture(first));
            _book.Host.Frame();
        }
        Assert.NotNull(Picture(Page));
        SmallServer.PlayUntil(_book.Host, () => !Player.loading);
        Assert.Null(Picture(first));
    }

    [Fact]
    public void Nothing_stays_loaded_after_many_turns()
    {
        _book.Open(Spread("a"), Spread("b", "scene3d"), Spread("c", "contents"));
        foreach (var page in (int[])[1, 2, 1, 0, 2, 0, 1])
            _book.Turn(to: page);
        Player.ResetScene();
        SmallServer.PlayUntil(_book.Host, () => !Player.loading);
        var held = _book.Assets.resources.Values.Where(resource => resource.referenceCount > 0);
        Assert.Equal(["b-active 1", "b-karaoke 1", "b-left_page 1", "b-right_page 1", "b-text 1"],
            held.Select(resource => $"{resource.key} {resource.referenceCount}").Order());
    }

    private static Texture? Picture(Playhouse.Books.Scene scene) => scene.LeftPage!.GetTexture("_MainTex");

    /// <summary>A page with all pictures.</summary>
    private Table Spread(string name, string type = "read_page", params Table[] nodes)
    {
        var page = new Table { ["type"] = type, ["name"] = name, ["nodes"] = nodes.ToList<object?>() };
        foreach (var key in (string[])["left_page", "right_page", "text", "karaoke", "active"])
        {
            _book.Folder.Add($"{name}-{key}.png", BookFolder.Picture());
            page[key] = $"{name}-{key}";
        }
        return page;
    }
}

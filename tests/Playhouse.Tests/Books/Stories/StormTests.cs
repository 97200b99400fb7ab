using Director;
using Playhouse.Books;
using Playhouse.Tests.Books.Bookmaking;

namespace Playhouse.Tests.Books;

/// <summary>A room full of children plays with every page of every book.</summary>
// Only one window at a time.
[Collection(nameof(MeadowTests))]
public sealed class StormTests
{
    private const int Touches = 150;

    public static TheoryData<string> Books => [.. WrittenBooks.All.Select(book => book.Name)];

    [Theory]
    [MemberData(nameof(Books))]
    public void No_page_stumbles_over_many_hands(string book)
    {
        for (var page = 0; Storm(book, page); page++)
        {
        }
    }

    /// <summary>False behind the last page.</summary>
    private static bool Storm(string book, int page)
    {
        using var show = new Show(book);
        Wait();
        var pages = Player.instance!.project.pages;
        if (page >= pages.Length)
            return false;
        Player.instance.SwitchToPage(page);
        Wait();
        show.Play(1);
        show.Storm(Touches, seed: page);
        show.Play(1);
        Assert.Empty(show.Errors.Select(error => $"{pages[page].data["name"]}: {error}"));
        return true;

        void Wait() => show.PlayUntil(() => Player.instance is { Loaded: true, loading: false, busy: false });
    }
}

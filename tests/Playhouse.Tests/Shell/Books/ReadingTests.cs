using Playhouse.Shell;
using Playhouse.Tests.Games;
using Player = Playhouse.Books.Player;

namespace Playhouse.Tests.Shell.Books;

public sealed class ReadingTests : GameTests
{
    private static PlayerManager Reader => PlayerManager.instance;

    private static BookData Book(int id) => GameManagerQ2.Instance.Data!.CurrentLanguageData!.GetGameFromKey(id)!;

    [Fact]
    public void A_book_opens_and_Escape_leads_back_to_where_it_stood()
    {
        Open("Room A");
        Reader.Play(Book(1), "Room B");
        PlayUntil(() => Player.instance is { Loaded: true, loading: false } && !Running.IsCovered);
        Assert.Equal(1, Book(1).ReadsCount);
        Assert.True(Book(1).IsReadBook);

        Running.Back();
        PlayUntil(() => Running.IsIn("Room B") && !Running.IsCovered);

        Assert.Null(Reader.CurrentPlayingBookData);
        Assert.Equal(0, AssetsManager.instance.DownloadsInProgress);
        AssertNothingFailed();
    }
}

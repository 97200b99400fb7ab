using Playhouse.Shell;
using Playhouse.Tests.Books.Bookmaking;
using Playhouse.Tests.Games;

namespace Playhouse.Tests.Shell.Books;

public sealed class NookTests : GameTests
{
    public static TheoryData<string, int> Shelves =>
        new() { { PictureBooks.Nook, WrittenBooks.InNook.Length }, { PictureBooks.Valley, PictureBooks.ValleyBooks.Count } };

    [Theory]
    [MemberData(nameof(Shelves))]
    public void Covers_are_there_when_the_loading_screen_lifts(string place, int count)
    {
        Running.Start();
        GlobalSceneManager.Instance.LoadScene(place);
        PlayUntil(() => Scenes.Active.Name != GlobalSceneManager.Menu && !Running.IsCovered);
        var covers = Scenes.Find<CoversData>()!;
        Assert.Equal(count, Scenes.FindAll<BaseBook>().Count(book => covers.GetTexture2D(book.bookData!.CoverSaveLocation) != null));
        Assert.Distinct(Scenes.FindAll<FairyTailsBook>().Select(static book => book.coverImage!.Texture));
    }

    [Fact]
    public void A_present_is_unwrapped_once_and_a_book_that_was_read_glows_no_more()
    {
        Update("1.0");
        Update("1.1");
        Assert.True(Shows("Present") && Shows("Glow"));

        Running.Tap(At(PlaceOf(ShippedBooks.TheGiantsButton).Transform.Position));
        PlayUntil(() => Running.IsIn(ScenesManagerQ2.PlayerScene));
        Running.Play(3);
        Running.Back();
        PlayUntil(() => Running.IsIn(PictureBooks.Nook) && !Running.IsCovered);

        Assert.False(Shows("Present") || Shows("Glow"));
        Update("1.2");
        Assert.False(Shows("Present") || Shows("Glow"));
    }

    [Theory]
    [InlineData(0.35f, false)]
    [InlineData(0.6f, false)]
    [InlineData(0.9f, false)]
    [InlineData(0.35f, true)]
    [InlineData(0.6f, true)]
    [InlineData(0.9f, true)]
    public void Whoever_leaves_a_book_twice_gets_no_farther_than_the_shelf(float pause, bool byKey)
    {
        Open(PictureBooks.Nook);
        Running.Tap(At(PlaceOf(ShippedBooks.TheGiantsButton).Transform.Position));
        PlayUntil(() => Running.IsIn(ScenesManagerQ2.PlayerScene));
        Running.Play(3);

        GoBack();
        Running.Play(pause);
        GoBack();
        Running.Play(3);

        Assert.True(Running.IsIn(PictureBooks.Nook));
        GoBack();
        PlayUntil(() => Running.IsIn(GlobalSceneManager.Menu));

        void GoBack()
        {
            if (byKey)
                Running.Back();
            else
                Running.Tap(Director.Corner.Button);
        }
    }

    [Fact]
    public void A_book_that_was_read_at_the_fair_is_no_present()
    {
        Update("1.0");
        Assert.True(Shows("Present"));
        PlaceOf(ShippedBooks.TheGiantsButton).bookData!.IsReadBook = true;
        Update("1.1");
        Assert.False(Shows("Present"));
    }

    private void Update(string version)
    {
        Running.Start(PictureBooks.Nook, version);
        PlayUntil(() => !Running.IsCovered);
    }

    private static FairyTailsBook PlaceOf(int book) => Scenes.FindAll<FairyTailsBook>().Single(place => place.bookData?.ProjectID == book);

    private static bool Shows(string part) => PlaceOf(ShippedBooks.TheGiantsButton).SceneObject.Find(part) is { ActiveInTree: true };
}

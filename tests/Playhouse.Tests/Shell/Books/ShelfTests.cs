using Director;
using Playhouse.Gameplay;
using Playhouse.Services;
using Playhouse.Shell;
using Playhouse.Tests.Books.Bookmaking;
using Playhouse.Tests.Games;

namespace Playhouse.Tests.Shell.Books;

/// <summary>How the nook's bookcase is filled from other catalogues than that of the app.</summary>
public sealed class ShelfTests : GameTests
{
    /// <param name="books">E stands for one in English, G for one in German.</param>
    /// <param name="shelves">One that begins with # has a label. A dot is an empty place.</param>
    [Theory]
    [InlineData("en", "EEEEEEE", "EEEE EEE")]
    [InlineData("en", "EEEEEEEE", "EEEE EEEE .")]
    [InlineData("en", "EGEGE", "EEE. #GG")]
    [InlineData("de", "EEG", "G... #EE")]
    [InlineData("de", "EE", "#EE")]
    [InlineData("en", "", ".")]
    public void Books_of_the_apps_language_come_first_and_the_owl_sits_on_the_last_shelf(string language, string books, string shelves)
    {
        FillNook(language, books);

        Assert.Equal(shelves, Picture());
        var store = Scenes.Find<FairyTailsBookStore>()!;
        Assert.Equal(shelves.Split(' ').Length, store.shelvesContainer.Transform.Children.Count);
        Assert.NotNull(store.shelvesContainer.Transform.Children[^1].SceneObject.Find("Nook owl(copy)"));
        Assert.Equal(Enumerable.Range(0, books.Length), store.ProductsList.Select(book => book.Index));
    }

    [Theory]
    [InlineData("en")]
    [InlineData("de")]
    public void The_books_that_come_with_the_app_are_foreign_in_no_language(string language)
    {
        Open("Room A");
        PlayUntil(() => GameManagerQ2.Instance.IsLoadData);
        Languages.Code = language;
        Running.JumpTo(PictureBooks.Nook);
        PlayUntil(() => Scenes.Find<FairyTailsBookStore>()?.ProductsList.Count == WrittenBooks.InNook.Length);
        Assert.Equal(new string('E', WrittenBooks.InNook.Length), Picture().Replace(" ", "").Replace(".", ""));
    }

    [Fact]
    public void Without_books_the_hand_rests_and_makes_no_garbage()
    {
        FillNook("en", "");
        AssertNoSteadyGarbage(8);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("EEE", true)]
    [InlineData("EEEEEE", false)]
    public void The_duck_in_the_case_answers_where_no_shelf_hides_it(string books, bool answers)
    {
        FillNook("en", books);
        Running.Tap(new Place((940, 395)));
        Assert.Equal(answers, Scenes.Find("nook-duck")!.Get<ClipPlayer>()!.IsPlaying);
    }

    [Fact]
    public void The_hand_leaves_a_shelf_that_moves_and_a_child_finds_its_row_again_after_a_book()
    {
        FillNook("en", "EEEEEEEEE");
        var hand = Scenes.Find<HintHand>()!;
        Running.Wheel(new Place((960, 700)), -1);
        PlayUntil(() => hand is { IsGesturing: true, Alpha: 1 });
        var view = Scenes.Find<ScrollView>()!;
        Assert.True(view.SceneObject.Rect.WorldBounds.Contains(Camera.Main!.ToWorld(hand.Position)));

        Running.Wheel(new Place((960, 700)), -1);
        Running.Play(0.05f);
        Assert.Equal(0, hand.Alpha);

        Running.Play(1);
        Running.JumpTo("Room A");
        Running.JumpTo(PictureBooks.Nook);
        Running.Play(1);
        Assert.Equal(930, Scenes.Find<ScrollView>()!.Content!.AnchoredPosition.Y, 0.1f);
    }

    [Fact]
    public void The_hand_scrolls_past_books_on_their_way_and_rests_when_there_are_no_others()
    {
        FillNook("en", "EEEEEEEE");
        var hand = Scenes.Find<HintHand>()!;
        var books = Scenes.Find<FairyTailsBookStore>()!.ProductsList;
        foreach (var book in books.Take(4))
            book.bookData!.State = BookState.Loading;

        PlayUntil(() => hand is { IsGesturing: true, Alpha: 1 });
        var start = hand.Position;
        PlayUntil(() => hand.Alpha == 0);
        Running.Drag(start, hand.Position, seconds: 0.5f);
        PlayUntil(() => hand is { IsGesturing: true, Alpha: 1 });
        var shown = books.FindIndex(book => Place.Of(book.SceneObject) is { } place && Vector2.Distance(place, hand.Position) < 60);
        Assert.InRange(shown, 4, 7);

        foreach (var book in books)
            book.bookData!.State = BookState.Loading;
        Running.Play(1);
        Watch(seconds: 10, () => Assert.Equal(0, hand.Alpha));
        AssertNoSteadyGarbage(1);
    }

    private static string Picture()
    {
        var store = Scenes.Find<FairyTailsBookStore>()!;
        var places = store.booksGridLayout.Transform.Children.Select(place => place.SceneObject.Get<BaseBook>()?.bookData!.LocaleBook switch
        {
            "en" => 'E',
            "de" => 'G',
            _ => '.',
        });
        return string.Join(' ', places.Chunk(4).Zip(store.shelvesContainerTop.Transform.Children,
            static (row, top) => (top.SceneObject.Name.Contains("labelled") ? "#" : "") + new string(row)));
    }

    private void FillNook(string language, string books)
    {
        Open("Room A");
        PlayUntil(() => GameManagerQ2.Instance.IsLoadData);
        Languages.Code = language;
        Project[] projects = [.. books.Select((letter, index) => new Project
        {
            ID = 100 + index,
            Legacy = true,
            Assets = [new LegacyAsset { Locale = letter == 'E' ? "en" : "de" }],
        })];
        var tales = new StoreCollection { ID = PictureBooks.Tales, Projects = projects };
        GameManagerQ2.Instance.Data = Data.Parse(new StoreData { Projects = projects, StoreCollections = [tales] }, isUpdate: false);
        Running.JumpTo(PictureBooks.Nook);
        Running.Play(0.1f);
    }
}

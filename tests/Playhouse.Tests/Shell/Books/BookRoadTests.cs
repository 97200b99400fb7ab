/*
 * Walks through the running app as a child would: from the fair by a ride to a shelf, into each
 * book and back. A second test reads books one after the other and compares what is loaded before
 * and after. Read and PlaceOf serve these walks, and the app itself comes from GameTests.
 */
using Director;
using Playhouse.Shell;
using Playhouse.Tests.Games;
using Player = Playhouse.Books.Player;

namespace Playhouse.Tests.Shell.Books;

/// <summary>The way of a child to each book, by pointer alone.</summary>
public sealed class BookRoadTests : GameTests
{
    [Theory]
    [InlineData("BigWheel", 1, 4, 2)]
    [InlineData("DinoSwing", 3, 5)]
    public void Every_book_opens_behind_a_ride_of_the_fair_and_home_leads_to_its_shelf_and_to_the_wheel(string ride, params int[] books)
    {
        Running.Start().EnterRide(ride);
        // Taken from wherever the ride has led, so the home button is held to that same shelf.
        var shelf = Scenes.Active.Name;
        foreach (var id in books)
        {
            Running.Tap(Place.Of(PlaceOf(id))!.Value);
            PlayUntil(() => Player.instance is { Loaded: true, loading: false } && !Running.IsCovered);
            Assert.Equal($"{id}", Player.instance!.projectId);
            // Book 2 is the one among these for which the player reports IsRuzzik.
            Assert.Equal(id == 2, PlayerManager.IsRuzzik);
            Running.Play(1);

            Running.Tap(Corner.Button);
            PlayUntil(() => Running.IsIn(shelf) && !Running.IsCovered);
            Assert.All(Scenes.FindAll<BaseBook>(), book => Assert.False(book.allowDownloadGo!.ActiveInTree));
        }
        GoHome();
        Assert.Empty(Running.Host.Errors);
    }

    [Fact]
    public void After_all_books_in_a_row_nothing_of_them_is_still_loaded()
    {
        Open("Room A");
        // One reading before the count, so that what is loaded on first use and then kept does not
        // look like a leftover.
        Read(1);
        var before = Census.OfEverything();

        foreach (var id in (int[])[1, 2, 3, 4, 5])
            Read(id);

        Assert.Equal([], HeldBeyond(before));
    }

    private void Read(int id)
    {
        // Room A is passed as the place to return to, which Back relies on below.
        PlayerManager.instance.Play(GameManagerQ2.Instance.Data!.CurrentLanguageData!.GetGameFromKey(id), "Room A");
        PlayUntil(() => Player.instance is { Loaded: true, loading: false } && !Running.IsCovered);
        Running.Back();
        PlayUntil(() => Running.IsIn("Room A") && !Running.IsCovered);
        Running.Play(1);
    }

    private static SceneObject PlaceOf(int id) => Scenes.FindAll<BaseBook>().Single(book => book.bookData!.ProjectID == id).SceneObject;
}

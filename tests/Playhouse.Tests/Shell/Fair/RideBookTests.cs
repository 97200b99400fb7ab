/*
 * Checks how a ride of the fair and its book work together. One test goes from ride to book and
 * back by touch; the other sets the book's state by hand and watches the hint hand.
 */
using Director;
using Playhouse.Gameplay;
using Playhouse.Shell;
using Playhouse.Tests.Games;
using Player = Playhouse.Books.Player;

namespace Playhouse.Tests.Shell.Fair;

public sealed class RideBookTests : GameTests
{
    [Theory]
    [InlineData("IceSlide", ShippedBooks.PipFetchesTheColors)]
    [InlineData("PostTrain", ShippedBooks.PostForMole)]
    [InlineData("ButtonRoundabout", ShippedBooks.TheGiantsButton)]
    public void A_ride_with_a_book_of_its_own_opens_it_and_waits_in_the_middle_when_the_child_comes_back(string ride, int book)
    {
        Running.Start().EnterRide(ride);
        // Waits for both flags, since the project is compared as soon as the player is there.
        PlayUntil(() => Player.instance is { Loaded: true, loading: false });
        Assert.Equal($"{book}", Player.instance!.projectId);

        Running.Tap(Corner.Button);
        PlayUntil(() => Running.IsIn(PictureBooks.Fair));
        Running.Play(0.1f);
        Assert.Equal(ride, Scenes.FindAll<Attraction>().Single(attraction => attraction.isInFocus).SceneObject.Name);
        GoHome();
        AssertNothingFailed();
    }

    [Fact]
    public void The_hand_stays_away_from_a_ride_while_its_book_is_on_its_way()
    {
        Open("Room A");
        // Must be set before the jump, because it decides which ride the fair opens with in the
        // middle.
        MainMenuManager.lastPosition = PictureBooks.PenguinsRide;
        Running.JumpTo(PictureBooks.Fair);
        PlayUntil(() => MainMenuManager.currentAttraction is RuzzikAttraction { isInFocus: true });
        var (hand, book) = (Scenes.Find<HintHand>()!, MainMenuManager.currentAttraction!.Store!.ProductsList[0].bookData!);

        book.State = BookState.Loading;
        Watch(seconds: 10, () => Assert.Equal(0, hand.Alpha));
        book.State = BookState.Open;
        // Seeing the hand now proves that the loading state kept it away during those ten seconds.
        PlayUntil(() => hand.Alpha == 1);
    }
}

using Director;
using Playhouse.Gameplay;
using Playhouse.Services;
using Playhouse.Shell;
using Playhouse.Tests.Games;
using Player = Playhouse.Books.Player;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Shell.Books;

/// <summary>The island that opens a book at once, and the voice that greets there.</summary>
public sealed class PenguinsIslandTests : GameTests
{
    private const GamesType Island = GamesType.DadadadOzizOved;

    private static bool IsReading => Player.instance is { Loaded: true, loading: false };

    private static Attraction Shelf => Scenes.Find<RuzzikAttraction>(Search.All)!;

    [Fact]
    public void A_tap_dives_into_the_book_whose_home_is_the_island_and_the_fair_then_opens_at_the_penguins_ride()
    {
        Enter(Island);
        Assert.True(IsReading && PlayerManager.IsRuzzik);
        Assert.Equal(2, UserPreferences.Instance.TutorialStepsComplete);

        Running.Tap(Corner.Button);
        PlayUntil(() => Running.IsIn(GlobalSceneManager.Menu));
        Assert.Equal(3, Camera.Main!.Size);
        Running.WaitForWheel();
        Assert.Equal(0, Scenes.Find($"{Island}")!.Transform.Angles.Z);

        Enter(GamesType.FairyTailsGame);
        PlayUntil(() => Scenes.FindAll<RuzzikAttraction>().Single().isInFocus);
        AssertNothingFailed();
    }

    [Fact]
    public void Its_book_opens_after_a_change_of_language_too()
    {
        Running.Start().TurnWheelTo(Island);
        var before = Scenes.Find<RuzzikMainMenuGame>();
        Languages.Code = "de";
        Running.Play(0.1f);
        Assert.NotEqual(before, Scenes.FindAll<RuzzikMainMenuGame>().Single());

        Running.Tap($"{Island}");
        PlayUntil(() => IsReading && !Running.IsCovered);
        AssertNothingFailed();
    }

    [Fact]
    public void The_hand_stays_away_while_the_book_is_on_its_way()
    {
        Running.Start().TurnWheelTo(Island);
        var (hand, book) = (Scenes.Find<HintHand>()!, Scenes.Find<RuzzikMainMenuGame>()!.bookData!);

        book.State = BookState.Loading;
        Watch(seconds: 10, () => Assert.Equal(0, hand.Alpha));
        book.State = BookState.Open;
        PlayUntil(() => hand.Alpha == 1);
    }

    [Fact]
    public void Books_that_came_while_their_island_was_out_of_sight_go_with_the_menu()
    {
        Running.Start().TurnWheelTo(GamesType.SortingGame);
        foreach (var language in (string[])["de", "en"])
        {
            Languages.Code = language;
            Running.Play(0.1f);
        }

        Running.JumpTo("Room A");

        Assert.DoesNotContain(Census.OfEverything().Counts.Keys, thing => thing.StartsWith("destroyed", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData("rests", true)]
    [InlineData("turns the page at once", false)]
    [InlineData("taps a flag", true)]
    [InlineData("comes from the fair", false)]
    public void A_voice_greets_who_comes_from_the_island_but_never_over_the_narrator_or_on_another_page(string child, bool isGreeted)
    {
        Running.Start(child == "comes from the fair" ? PictureBooks.Fair : GlobalSceneManager.Menu);
        if (child == "comes from the fair")
        {
            PlayUntil(() => Shelf.Store!.IsInitData);
            Shelf.OnClick();
        }
        else
        {
            Running.TurnWheelTo(Island);
            Running.Tap($"{Island}");
        }
        PlayUntil(() => IsReading && !Running.IsCovered);
        if (child == "turns the page at once")
            Player.instance!.NextPage();
        if (child == "taps a flag")
            Running.Tap("flag-de");

        var (voice, greeted) = (Scenes.Find<VoiceOverSpeechSpeaker>()!.Get<MusicDucker>()!, false);
        Watch(seconds: 12, () =>
        {
            greeted |= voice.IsSounding;
            Assert.False(voice.IsSounding && Player.instance!.CurrentScene!.IsNarrated);
        });

        Assert.Equal(isGreeted, greeted);
    }
}

using Director;
using Playhouse.Gameplay;
using Playhouse.Shell;
using Playhouse.Tests.Games;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Shell.Fair;

public sealed class FairSkyTests : GameTests
{
    /// <summary>Half the width of what is seen, in world units.</summary>
    private const float HalfView = 13.34f;

    [Theory]
    [InlineData(0.05f)]
    [InlineData(-0.05f)]
    public void After_ten_rounds_the_land_has_no_gap_and_lamps_stand_between_the_rides(float share)
    {
        OpenFair();
        var row = CustomInfinityScrollSnap.Instance!;
        for (var i = 0; i < 250; i++)
        {
            row.Advance(share);
            Running.Play(0.02f);
            Assert.All(Scenes.FindAll<Parallax>(), AssertNoGap);
        }

        var ride = MainMenuController.instance!.menuItems[0].Transform.Position.X;
        Assert.All(Scenes.FindAll<Figure>().Where(figure => figure.SceneObject.Name == "fair-lamp"),
            lamp => Assert.Equal(6, MathF.Abs(MathF.IEEERemainder(lamp.Transform.Position.X - ride, 12)), 0.05f));
    }

    [Fact]
    public void The_sun_may_be_hammered()
    {
        OpenFair();
        var sun = new Place(Camera.Main!.ToScreen(Scenes.Find("Sun")!.Transform.Position));
        // It rests for a moment between day and night.
        for (var tap = 1; tap <= 7; tap++)
            Running.Tap(sun);
        Assert.Equal(NightModeController.Mode.night, NightModeController.instance!.CurrentMode);
        Assert.Equal("moon", Scenes.Find("Disc")!.Get<Image>()!.Sprite!.Name);
        Running.Play(1.5f);
        Assert.Null(Scenes.Find<NightWipe>()!._former.Texture);
        GoHome();
        AssertNothingFailed();
    }

    [Fact]
    public void After_the_penguins_book_the_hand_shows_the_sun_once_and_then_the_ride_in_the_middle()
    {
        Open("Room A");
        UserPreferences.Instance.TutorialStepsComplete = 2;
        Running.JumpTo(PictureBooks.Fair);
        var sun = Camera.Main!.ToScreen(Scenes.Find("Sun")!.Transform.Position);
        var hand = Scenes.Find<HintHand>()!;
        PlayUntil(() => hand.IsGesturing);
        Running.Play(1);
        Assert.Equal(sun.X, hand.Position.X, 60f);
        PlayUntil(() => hand.IsGesturing && MathF.Abs(hand.Position.X - sun.X) > 100, 20);
        Running.Tap("Disc");
        Assert.Equal(4, UserPreferences.Instance.TutorialStepsComplete);
    }

    [Fact]
    public void The_music_is_silent_under_a_popup()
    {
        OpenFair();
        var music = Scenes.Find<BackgroundMusic>()!.audioSource!;
        Assert.True(music is { IsPlaying: true, Mute: false });
        Scenes.Find<LanguagePopup>(Search.All)!.Show();
        Assert.True(music.Mute);
    }

    [Fact]
    public void The_owl_jumps_when_it_is_tapped_however_often_and_then_passes_its_time_again()
    {
        OpenFair();
        var owl = Scenes.Find<OwlAnimator>()!.Get<ClipPlayer>()!;
        for (var tap = 0; tap < 8; tap++)
            Running.Tap("fair-owl");
        PlayUntil(() => owl.Current is "Jump" or "Jump2", 0.5f);
        var jump = owl.Progress;
        Running.Tap("fair-owl");
        Running.Play(0.1f);
        Assert.True(owl.Progress > jump);

        var seen = new HashSet<string?>();
        Watch(40, () => seen.Add(owl.Current));
        Assert.Superset(new HashSet<string?> { "Blinking", "Head", "MoveEye", "Legs" }, seen);
    }

    private static void AssertNoGap(Parallax land)
    {
        float[] pieces = [.. new[] { land.part1, land.part2, land.part3 }.Select(part => part.Position.X).Order()];
        Assert.All(pieces.Zip(pieces.Skip(1)), pair => Assert.Equal(land._step, pair.Second - pair.First, 0.01f));
        Assert.True(pieces[0] - land._step / 2 < -HalfView && pieces[^1] + land._step / 2 > HalfView);
    }

    private void OpenFair()
    {
        Open("Room A");
        Running.JumpTo(PictureBooks.Fair);
        PlayUntil(() => !Running.IsCovered);
        Running.Play(0.5f);
    }
}

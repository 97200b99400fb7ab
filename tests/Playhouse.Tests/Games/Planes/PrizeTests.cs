using Playhouse.Games.Garage;
using Playhouse.Games.Planes;
using Photograph = Playhouse.Games.Vehicles.Photograph;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Games.Planes;

/// <summary>What a child gets after a landing.</summary>
public sealed class PrizeTests : GameTests
{
    private const string Sky = "planes/Planes";

    private static PlaneData Holder => PlaneData.instance!;

    private static bool IsPhotoThere => Photograph.instance!._photo.SceneObject.Active;

    private static SceneObject Sticker => Scenes.Find("Free sticker")!;

    [Theory]
    [InlineData(1, 1)]
    [InlineData(-1, -1)]
    [InlineData(-1, 1)]
    public void After_a_landing_to_either_side_the_pilot_stands_upright_beside_his_plane_among_stars(int side, int facing)
    {
        Open(Sky);
        UserPreferences.Instance.TrackCounter = 1;
        Land(side, facing);
        PlayUntil(() => HeroPlanes.instance!.heroAnimator.IsIn("StayFront"), seconds: 20);
        Assert.Equal(side, Holder.currentPlaneBehaviour!.GetPlaneDirection());
        var (pilot, plane) = (HeroPlanes.instance!.Transform, Holder.planeInMemory!.Transform);
        Assert.True((pilot.Position.X - plane.Position.X) * side > 2);
        Assert.True(pilot.Up.Y > 0.99f && pilot.Scale.Y > 0);
        PlayUntil(() => IsPhotoThere);
        Assert.All(Scenes.FindAll<FinishStars>(), static star => Assert.InRange(star.star.Transform.Scale.X, 0.9f, 2));
        Assert.Equal(2, UserPreferences.Instance.TrackCounter);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(4, -1, 1)]
    [InlineData(9, 2, 3)]
    [InlineData(0, 99, 99)]
    [InlineData(1, 0, 0)]
    public void Some_landings_earn_a_sticker(int landings, int before, int after)
    {
        Open(Sky);
        (UserPreferences.Instance.TrackCounter, UserPreferences.Instance.EarnedStickersAmout) = (landings, before);
        Land();
        PlayUntil(() => UserPreferences.Instance.TrackCounter == landings + 1, seconds: 20);
        Assert.Equal(after, UserPreferences.Instance.EarnedStickersAmout);
        PlayUntil(() => IsPhotoThere, seconds: 20);
        AssertNothingFailed();
    }

    [Fact]
    public void A_tapped_sticker_goes_into_the_album_and_one_photo_is_taken()
    {
        Open(Sky);
        UserPreferences.Instance.TrackCounter = 0;
        UserPreferences.Instance.EarnedStickersAmout = 0;
        var sounds = LogSounds();
        var photos = 0;
        Photograph.instance!._onShowEvent.Add(() => photos++);
        Land();
        PlayUntil(() => Sticker.Get<Collider>()!.Enabled, seconds: 25);
        Assert.Equal(0, photos);
        var shown = HeroPlanes.instance!.StickerPoint.SceneObject.GetBelow<SpriteRenderer>()!.Sprite!.Name;
        Assert.EndsWith(shown, StickerCorner.Earned[0], StringComparison.Ordinal);
        Running.Tap("Free sticker");
        Running.Tap("Free sticker");
        Running.Play(0.3f);
        Assert.Equal(1, photos);
        Running.Play(9);
        Assert.Equal((1, true), (photos, IsPhotoThere));
        Assert.Empty(sounds.Missing("say-landed.en", "say-free-sticker.en", "shutter", "firework-a"));
    }

    [Fact]
    public void The_next_flight_begins_with_the_pilot_in_his_seat()
    {
        Open(Sky);
        UserPreferences.Instance.TrackCounter = 0;
        UserPreferences.Instance.EarnedStickersAmout = 0;
        Land();
        PlayUntil(() => Sticker.Get<Collider>()!.Enabled, seconds: 25);
        Holder.TogglePlaneComponents(newState: false, isTakeOffEnabled: false);
        Running.Play(8);
        var pilot = HeroPlanes.instance!;
        Assert.Equal(Holder.currentPlaneController!.heroPosition, pilot.Transform.Parent);
        Assert.Equal("Flying", pilot.heroAnimator.Current.StateName);
        Assert.False(IsPhotoThere || Sticker.Get<Collider>()!.Enabled);
        Assert.All(pilot.SceneObject.GetAllBelow<FinishStars>(), star => Assert.Equal(0, star.star.Transform.Scale.X));
    }

    [Fact]
    public void Leaving_while_he_jumps_or_the_sticker_comes_leaves_nothing_but_the_sticker()
    {
        AssertLeavesNothing(Sky,
            () => { },
            () =>
            {
                UserPreferences.Instance.TrackCounter = 0;
                UserPreferences.Instance.EarnedStickersAmout = 0;
                Land();
                PlayUntil(() => HeroPlanes.instance!.heroAnimator.IsIn("Jump"), seconds: 20);
                Running.Play(1);
            },
            () =>
            {
                Assert.Equal(0, UserPreferences.Instance.EarnedStickersAmout);
                Land();
                PlayUntil(() => UserPreferences.Instance.TrackCounter == 1, seconds: 20);
                Running.Play(0.1f);
            });
        Assert.Equal(1, UserPreferences.Instance.EarnedStickersAmout);
    }

    /// <summary>Takes off, and lets go low over the road.</summary>
    /// <param name="side">To which it flies.</param>
    /// <param name="facing">The other side: upside down.</param>
    private void Land(int side = 1, int facing = 1)
    {
        // It rolls out of its hangar first.
        Running.Play(4);
        Running.Tap((960, 700));
        var plane = Holder.currentPlaneBehaviour!;
        PlayUntil(() => plane.Mode == PlaneMode.Autopilot);
        plane.SetOrientation(facing);
        plane.Direction = (side, 0);
        plane.Transform.Position = plane.Transform.Position with { Y = plane.MinY + 0.5f };
        PlayUntil(() => !plane.FlightStatus);
    }
}

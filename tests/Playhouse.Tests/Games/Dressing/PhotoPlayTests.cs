/*
 * Takes photos through the whole game or the room alone: how they are taken, put away, replaced
 * and broken off. Dress has to come first, because the camera button appears only when something
 * is worn. TakePhoto then presses it and waits until the picture stands, and tests go on with
 * taps, the back key or plain waiting. The last test instead calls the photo session directly and
 * measures each hat in a chosen pose.
 */
using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Dressing;
using Playhouse.Services;

namespace Playhouse.Tests.Games.Dressing;

/// <summary>Photos in the whole game, by fingers alone.</summary>
public sealed class PhotoPlayTests : GameTests
{
    private const string Room = "DressingRoom";
    private const string Button = "Photo button";

    /// <summary>
    /// The middle of the ring of hats, so a tap here puts on the hat that lies there.
    /// </summary>
    private static readonly Vector2 _cloth = (4.9f, 3.24f);
    private static readonly Vector2 _beside = (-9, -1);

    private static PhotoSession Photos => Scenes.Find<PhotoSession>()!;

    /// <summary>
    /// False both when the button is missing and when it is hidden, so it can be asked before the
    /// room is ready.
    /// </summary>
    private static bool HasCamera => Scenes.Find(Button) is { ActiveInTree: true };

    [Fact]
    public void Who_is_dressed_is_photographed_as_often_as_the_child_likes()
    {
        Enter(GamesType.DressingGame);
        var sounds = LogSounds();
        Running.Tap("Spot of Cat");
        PlayUntil(() => Scenes.Find<DressingScroll>() != null && !Running.IsCovered);
        Running.Play(2.6f);
        Assert.False(HasCamera);
        Dress();
        AssertCornerIsFree();

        // A tap on the photo itself must put it away just as one beside it does.
        foreach (var place in (Place[])["Photo frame", At(_beside)])
        {
            TakePhoto();
            Running.Tap(place);
            PlayUntil(() => !Photos.IsShown, 0.5f);
        }

        TakePhoto();
        Running.Back();
        Running.Play(0.5f);
        // Half a second after the first press this one must not lead out of the room. The next
        // press, a good second later, does.
        Running.Back();
        Running.Play(1);
        Assert.False(Photos.IsShown);
        Assert.Equal(SceneName.Dressing, ScenesManagerDressing.instance!.CurrentSceneName);

        Running.Back();
        PlayUntil(() => Scenes.Find("Spot of Cat") != null && !Running.IsCovered);
        GoHome();
        Assert.Empty(sounds.Missing("cloth-on", "photo-taken"));
        AssertNothingFailed();
    }

    [Fact]
    public void The_camera_takes_another_photo_while_one_is_shown_and_the_last_one_leaves_by_itself()
    {
        Open(Room);
        Dress();
        TakePhoto();
        Running.Play(1);
        var taken = 0;
        Photos._taken.Add(() => taken++);
        // Too fast for a photo each: they are to be seen.
        for (var tap = 0; tap < 4; tap++)
        {
            Running.Tap(Button);
            Running.Play(0.4f);
        }
        // Four taps in 1.6 seconds make one new photo, not four.
        Assert.Equal(1, taken);
        Running.Play(4);
        Assert.True(Photos.IsShown);
        PlayUntil(() => !Photos.IsShown, 5);

        TakePhoto();
        Running.Play(1);
        Running.Tap(Button);
        Running.Play(0.1f);
        Running.Back();
        Running.Play(2);
        // The two are the one from the quick taps and the one by TakePhoto. The third, broken off
        // after 0.1 seconds by the back key, must not be counted or appear.
        Assert.Equal((false, 2), (Photos.IsShown, taken));
    }

    [Fact]
    public void A_tap_puts_the_photo_away_once_it_has_been_seen_for_a_moment()
    {
        Open(Room);
        Dress();
        Running.Tap(Button);
        PlayUntil(() => Photos.IsShown);
        Running.Play(0.9f);
        // After 0.9 seconds the photo is too fresh to be put away. The same tap works 0.4 seconds
        // later.
        Running.Tap(At(_beside));
        Running.Play(0.4f);
        Assert.True(Photos.IsShown);

        Running.Tap(At(_beside));
        PlayUntil(() => !Photos.IsShown, 0.5f);
    }

    [Fact]
    public void After_a_photo_of_each_pose_the_camera_naps_and_the_hand_leads_to_new_clothes()
    {
        Open(Room);
        Dress();
        for (var photo = 0; photo < 4; photo++)
        {
            Running.Tap(Button);
            Running.Play(3);
            Assert.True(Photos.IsShown);
        }
        var hand = Scenes.Find<DressingTutorialVisualization>()!._hand;
        // Each pose has been taken once, so further taps bring no photo, although the button stays
        // in view.
        for (var tap = 0; tap < 5; tap++)
        {
            Running.Tap(Button);
            Running.Play(0.8f);
            Assert.True(HasCamera);
        }
        Assert.False(Photos.IsShown);
        // An x above 3 is on the side of the rings, whose middle is at 4.9.
        PlayUntil(() => hand.Alpha == 1 && Camera.Main!.ToWorld(hand.Position).X > 3, seconds: 4);

        // Another hat wakes the camera: the next press must bring a photo within a second.
        Running.Tap(At(_cloth));
        Running.Play(1);
        Running.Tap(Button);
        PlayUntil(() => Photos.IsShown, 1);
    }

    [Fact]
    public void Leaving_at_any_moment_of_a_photo_leaves_nothing() => AssertLeavesNothing(Room,
        () => LeaveAfter(0.3f), () => LeaveAfter(0.65f), () => LeaveAfter(1.1f), () => LeaveAfter(4), () =>
        {
            LeaveAfter(2);
            Running.Tap(At(_beside));
        });

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void No_hat_is_cut_off_in_any_pose(int pose)
    {
        Open(Room);
        var (photos, hero) = (Photos, DressingEvents.instance!.Hero!);
        // Replaces chance, so that all hats are seen in the one pose under test.
        photos._poses._bodyEmotionRandomizer = new Always(pose);
        var framed = new List<(ClothName Hat, bool IsWhole)>();
        // Measured at the moment the pose is struck, when the hero's copy wears the hat and the
        // photo camera is set up.
        photos._posed.Add(() => framed.Add((hero._currentClothes.hat.name, IsWhole(photos._taker._camera))));

        foreach (var hat in hero._clothesContainer.hats)
        {
            hero.ApplyCloth(hat.name, hero._clothesContainer.hats);
            photos.Take();
            // Just past the pose, so the event has come. Close then clears the way for the next
            // hat.
            Running.Play(photos._poseDuration + 0.05f);
            photos.Close();
        }

        // Compares whole lists, so a hat that was skipped, framed twice or cut off fails the test.
        Assert.Equal(hero._clothesContainer.hats.Select(hat => (hat.name, true)), framed);
    }

    private static bool IsWhole(Camera camera)
    {
        var seen = Scenes.Find("Model")!.PictureBounds();
        // Size is half the height of the view. With a size of 6.5 the view is 15 by 13. Keep the
        // order of the factors: 900 / 780 by itself would be a whole-number division and give 1.
        var view = Rect.Around(camera.Transform.Position, new Vector2(camera.Size * 900 / 780, camera.Size) * 2);
        return view.Contains(seen.Min) && view.Contains(seen.Max);
    }

    private void LeaveAfter(float seconds)
    {
        Dress();
        Running.Tap(Button);
        Running.Play(seconds);
    }

    /// <summary>
    /// Waits for the rings' first spin to end, or the tap would miss the hat in the middle. The
    /// button's appearance shows that the hat is on.
    /// </summary>
    private void Dress()
    {
        PlayUntil(() => !Running.IsCovered);
        Running.Play(2.6f);
        Running.Tap(At(_cloth));
        PlayUntil(() => HasCamera);
        Running.Play(0.5f);
    }

    private void TakePhoto()
    {
        Running.Tap(Button);
        // A child that can't wait taps again and again.
        for (var tap = 0; tap < 8; tap++)
        {
            Running.Play(0.1f);
            Running.Tap(At(_beside));
        }
        Running.Play(2.5f);
        Assert.True(Photos.IsShown);
    }

    /// <summary>
    /// Returns the same index whatever the maximum, which is why SetMax does nothing.
    /// </summary>
    private sealed class Always(int index) : IRandomizer
    {
        public void SetMax(int max) { }

        public int GetIndex() => index;
    }
}

using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Boats;
using Playhouse.Tests.Services;
using Island = Playhouse.Games.Boats.Island;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The child goes ashore, plays, and sails on.</summary>
public sealed class IslandTests : GameTests
{
    private static readonly Vector2 _beach = (-2.3f, 2);

    private static readonly Vector3 _lid = (0, 0.9f, 0);

    private static Island Here => Island.opened!;

    private static IReadOnlyList<Transform> Loose => Here.objects.Children;

    private static bool IsAtSea => Scenes.Active.Entry.Key == BoatScenes.Sea;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_way_back_leads_out_of_the_island_and_only_then_out_of_the_sea(bool isKey)
    {
        GoAshore();
        AppSettings.Set("analytics-service", "https://analytics.invalid");
        Assert.Null(Scenes.Find("Home"));
        for (var i = 0; i < 12; i++)
        {
            GoBack();
            Running.Play(0.15f);
        }
        Running.Play(1);
        Assert.Null(Island.opened);
        Assert.True(IsAtSea);
        Assert.Single(QueuedEvents.Records);
        Assert.NotNull(Scenes.Find("Home"));

        GoBack();
        PlayUntil(() => !IsAtSea);
        AssertNothingFailed();

        void GoBack()
        {
            if (isKey)
                Running.Back();
            else
                Running.Tap(Corner.Button);
        }
    }

    [Fact]
    public void A_press_on_an_island_pushes_the_boat_and_a_tap_opens_it_with_its_name()
    {
        Open(BoatScenes.Sea);
        SailToIsland();
        var sounds = LogSounds();
        var x = BoatDrag.instance!.Transform.Position.X;
        var island = Scenes.FindAll<Island>().MinBy(island => MathF.Abs(island.Transform.Position.X - x))!;
        // The helm was tapped just before.
        BoatFloat.instance!.SetOff();
        Running.Play(0.1f);
        Running.Press(Middle());
        Running.Play(3.5f);
        Assert.True(BoatFloat.instance.Floating);
        Running.Release();
        Running.Play(0.5f);
        Assert.False(BoatFloat.instance.Floating);
        Assert.Null(Island.opened);

        Running.Tap(Middle());
        Running.Play(0.1f);
        Assert.Null(Scenes.Find("Home"));
        Running.Play(1);
        Assert.Equal(island, Island.opened);
        Running.Play(1);
        Assert.Empty(sounds.Missing("otter-hello", "say-island-seaport.en"));

        Place Middle() => At(island.Transform.Position + (0, 1, 0));
    }

    [Fact]
    public void A_boat_that_is_dragged_to_the_island_stays_beside_it_and_drifts_back()
    {
        GoAshore();
        var (boat, berth) = (BoatDrag.instance!.Transform, Island.Berth!.Value.X);
        Running.Press(At(boat.Position));
        Running.Move(At((Vector2)Here.Transform.Position + _beach));
        Running.Play(1);
        Assert.InRange(boat.Position.X, berth - 1.7f, berth - 0.7f);
        Running.Release();
        Running.Play(4);
        Assert.Equal(berth, boat.Position.X, 0.4f);
    }

    [Fact]
    public void What_lies_on_an_island_lies_there_again_and_what_is_held_comes_along()
    {
        GoAshore();
        var island = Here;
        var shelf = Scenes.FindAll<ObjectOnShelf>().First(shelf => shelf.SceneObject.GetAbove<Island>() == island);
        var (left, held) = (TakeNext(), TakeNext());
        Running.Tap("button-sail-on", finger: 1);
        Running.Play(1);
        Assert.Null(Island.opened);
        Assert.Equal((BodyKind.Kinematic, BodyKind.Dynamic), (left.rigid!.Kind, held.rigid!.Kind));
        Assert.True(held.IsTouching);
        var place = left.Transform.LocalPosition;
        Running.Release();
        Running.Play(3);
        Assert.Equal(0, Vector3.Distance(place, left.Transform.LocalPosition), 0.01f);
        Assert.Equal(BoatSceneController.instance!.bouyContainer, held.Transform.Parent);
        Assert.True(held.Transform.Position.Z < BoatDrag.instance!.Transform.Position.Z);

        Running.Tap("button-visit");
        Running.Play(1.5f);
        Assert.Contains(left.Transform, Loose);
        Running.Press(At(left.Transform.Position));
        Running.Play(0.1f);
        Assert.True(left.IsTouching);

        ObjectDrag TakeNext()
        {
            Running.Release();
            Running.Play(1.5f);
            var thing = shelf.SceneObject.GetBelow<ObjectDrag>()!;
            Running.Press(At(thing.Transform.Position));
            Running.Move(At((Vector2)island.Transform.Position + _beach));
            return thing;
        }
    }

    [Fact]
    public void A_touch_opens_a_present_and_later_there_is_another()
    {
        GoAshore();
        for (var presents = 1; presents <= 2; presents++)
        {
            PlayUntil(() => Scenes.FindAll<GiftBoxOpen>().Any(gift => gift.SceneObject.GetAbove<Island>() == Here));
            Running.Play(0.5f);
            Running.Tap(At(Scenes.Find("parcel")!.Transform.Position + _lid));
            Running.Play(2.5f);
            Assert.Equal(presents, Loose.Count);
            Assert.Equal(BodyKind.Dynamic, Loose[^1].Get<ObjectDrag>()!.rigid!.Kind);
        }
    }

    [Fact]
    public void The_hand_shows_what_to_play_with_and_the_way_on_only_after_some_play()
    {
        GoAshore();
        var (hand, wayOn) = (Scenes.Find<HintHand>()!, Scenes.Find("button-sail-on")!.Rect.WorldBounds);
        PlayUntil(() => hand.Alpha == 1, seconds: 4);
        var shown = 0;
        for (var second = 0; second < 40; second++)
        {
            Running.Play(1);
            shown += hand.Alpha == 1 ? 1 : 0;
            Assert.False(IsAtWayOn());
        }
        Assert.InRange(shown, 15, 40);
        PlayUntil(IsAtWayOn);

        bool IsAtWayOn() => hand.Alpha == 1 && wayOn.Contains(hand.Position);
    }

    [Fact]
    public void The_button_leaves_with_the_picture_of_the_island()
    {
        Open(BoatScenes.Sea);
        SailToIsland();
        var island = Scenes.FindAll<OnBoatDetected>().First(area => area.boatIn);
        Running.Press((1800, 500));
        var home = Scenes.Find("Home")!.Rect.WorldBounds;
        while (Scenes.Find("button-visit") is { } button)
        {
            Assert.True(button.Rect.WorldBounds.Min.X > home.Max.X, "It lies under the way home");
            Running.Frame();
        }
        Assert.True(island.boatIn);
        Assert.InRange(Camera.Main!.ToScreen(island.Transform.Position).X, -200, 0);
    }

    [Fact]
    public void Islands_open_and_close_in_a_storm_and_the_boat_sails_on()
    {
        GoAshore();
        Running.Storm(600);
        Running.Play(1);
        Island.CloseIsland();
        Running.Play(1);
        var start = BoatDrag.instance!.Transform.Position.X;
        Running.Press((1800, 300));
        Running.Play(6);
        Assert.InRange(BoatDrag.instance.Transform.Position.X - start, 10, 60);
        AssertNothingFailed();
    }

    [Fact]
    public void Leaving_with_an_island_open_leaves_nothing() => AssertLeavesNothing(BoatScenes.Sea, Visit, Visit);

    private void GoAshore()
    {
        Open(BoatScenes.Sea);
        Visit();
    }

    /// <summary>The first island, by its button.</summary>
    private void Visit()
    {
        SailToIsland();
        Running.Tap("button-visit");
        Running.Play(1.5f);
        Assert.NotNull(Island.opened);
    }

    private void SailToIsland()
    {
        PlayUntil(() => BoatDrag.instance is { isTouchable: true });
        // Past what may carry the boat over the island.
        var island = Scenes.FindAll<Island>().MinBy(static island => island.Transform.Position.X)!;
        BoatDrag.instance!.rigid.Position = (island.Transform.Position.X - 8, BoatDrag.instance.yPosition);
        Running.Press((1800, 500));
        PlayUntil(() => Scenes.Find("button-visit") != null);
        Running.Release();
        Running.Play(0.5f);
    }
}

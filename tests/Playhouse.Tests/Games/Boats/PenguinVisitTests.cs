using Playhouse.Gameplay;
using Playhouse.Games.Boats;
using Island = Playhouse.Games.Boats.Island;

namespace Playhouse.Tests.Games.Boats;

/// <summary>A child comes by boat, plays with the penguins, and sails on.</summary>
public sealed class PenguinVisitTests : SailingTests
{
    /// <summary>Seconds of it, in which there is nothing to do but listen.</summary>
    private const float Concert = 4;

    [Fact]
    public void The_hand_shows_the_way_all_play_together_and_the_boat_sails_on()
    {
        GoAshore();
        var (band, hand) = (Scenes.Find<PenguinBand>()!, Scenes.Find<HintHand>()!);
        PlayUntil(() => hand.Alpha == 1);
        Assert.Equal(0, Vector2.Distance(Camera.Main!.ToScreen(band.Waiting!.Transform.Position), hand.Position), 40f);

        while (band is { Waiting: { } penguin, FreePlace: { } place })
        {
            Running.Press(At(penguin.Transform.Position));
            Running.Move(At(place.Transform.Position));
            Running.Play(0.6f);
            Running.Release();
            Running.Play(0.8f);
            Assert.Equal(penguin, place.Penguin);
        }
        Assert.Equal(4, band._tunes.Count(static tune => tune is { IsPlayingClip: true, Volume: > 0.1f }));
        Assert.All(Scenes.FindAll<PenguinPerformance>(), static one => Assert.True(one._place.Penguin!._animator.IsIn(one._activity)));
        AssertNoSteadyGarbage(Concert);
        Assert.Equal(0, hand.Alpha);

        Running.Tap("button-sail-on");
        Running.Play(1.5f);
        Assert.Null(Island.opened);
        Assert.DoesNotContain(band._tunes, static tune => tune.IsPlaying);
        var start = Boat.Transform.Position.X;
        Running.Press((1800, 300));
        Running.Play(4);
        Assert.InRange(Boat.Transform.Position.X - start, 5, 60);
        AssertNothingFailed();
    }

    [Fact]
    public void The_penguin_that_the_hand_shows_comes_before_a_toy_for_eye_and_finger()
    {
        GoAshore();
        var band = Scenes.Find<PenguinBand>()!;
        var penguin = band.Waiting!;
        var toy = LooseThings.Toys[0].Make(Island.opened!.objects.SceneObject);
        toy.Transform.Position = penguin.Transform.Position with { Z = ObjectDrag.OnIslandZ };
        PlayUntil(static () => Scenes.Find<HintHand>()!.Alpha == 1);
        Assert.True(penguin.Get<SortingGroup>()!.Order > toy.Get<SpriteRenderer>()!.Order);
        Running.Drag(At(penguin.Transform.Position), At(band.FreePlace!.Transform.Position));
        Assert.True(penguin.isDropped);
    }

    [Fact]
    public void Whoever_did_at_last_what_the_hand_shows_is_shown_the_next_penguin_at_once()
    {
        GoAshore();
        var (band, hand) = (Scenes.Find<PenguinBand>()!, Scenes.Find<HintHand>()!);
        for (var miss = 0; miss < MissCounter.Many; miss++)
        {
            Running.Tap((960, 1000));
            Running.Play(1);
        }
        PlayUntil(() => hand.Alpha == 1);
        Running.Drag(At(band.Waiting!.Transform.Position), At(band.FreePlace!.Transform.Position));
        Running.Play(0.5f);
        Assert.Equal(1, band.CountTaken());
        Assert.Equal(0, Vector2.Distance(Camera.Main!.ToScreen(band.Waiting!.Transform.Position), hand.Position), 40f);
    }

    [Fact]
    public void Storms_leave_the_sea_as_it_was()
    {
        SailThere();
        for (var storm = 1; storm <= 3; storm++)
        {
            Scenes.Find<PenguinBand>()!.Get<Island>()!.Open();
            Running.Play(1);
            Running.Storm(150, seed: storm);
            Running.ReleaseAll();
            Running.Play(1);
            Island.CloseIsland();
            Running.Play(1);
            Assert.All(Scenes.FindAll<PenguinDrag>(), static penguin => Assert.True(penguin is { isOnIsland: true, IsTouching: false }));
        }
        AssertNothingFailed();
    }

    private void GoAshore()
    {
        SailThere();
        Running.Tap("button-visit");
        Running.Play(1.5f);
    }

    /// <summary>The last units by the boat itself.</summary>
    private void SailThere()
    {
        SailOut("Sailboat", IslandLists.PortWith("penguins").World);
        var island = Scenes.FindAll<Island>(Search.All).Single(static island => island.Get<PenguinBand>() != null).Transform;
        Boat.Transform.Position = (island.Position.X - 5, Boat.yPosition);
        PlayUntil(() => Scenes.Find("button-visit") != null);
        Running.Play(0.5f);
    }
}

using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Boats;
using Playhouse.Games.Garage;
using Playhouse.Games.Vehicles;
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Boats;

public sealed class HarborTests : GameTests
{
    [Fact]
    public void A_child_chooses_a_boat_and_comes_back_to_it()
    {
        Enter(GamesType.ZazazAdiv);
        Running.Play(1);
        Running.Drag((500, 600), (1300, 600), seconds: 1);
        Running.Play(2);
        var town = Scenes.Find("harbor-town")!.Transform.Position.X;
        Running.Tap("Tug");
        Running.Frame();
        Assert.True(Scenes.Find("Tug")!.GetBelow<SoundSource>()!.IsPlaying);
        PlayUntil(() => Running.IsIn(BoatScenes.Boathouse));
        Assert.StartsWith("Tug", BoatData.instance!.CurrentBoatView!.SceneObject.Name, StringComparison.Ordinal);

        Running.Play(1);
        Running.Tap(Corner.Button);
        PlayUntil(() => Running.IsIn(BoatScenes.Harbor));
        Running.Play(1);
        Assert.Equal(960, Camera.Main!.ToScreen(Scenes.Find("Tug")!.Transform.Position).X, 1f);
        Assert.Equal(town, Scenes.Find("harbor-town")!.Transform.Position.X, 0.01f);

        GoHome();
        Assert.Null(BoatData.instance);
        AssertNothingFailed();
    }

    [Fact]
    public void Once_the_child_has_swiped_the_hand_only_taps()
    {
        Open(BoatScenes.Harbor);
        var hand = Scenes.Find<HintHand>()!;
        PlayUntil(() => hand.Alpha > 0.9f && hand.Position.X < 700, seconds: 12);
        Running.Drag((1300, 600), (500, 600));
        PlayUntil(() => hand.Alpha > 0.9f, seconds: 12);
        Watch(5, () => Assert.Equal(960, hand.Position.X, 1f));
    }

    [Fact]
    public void A_boat_that_cannot_be_made_leaves_the_others_open()
    {
        Open(BoatScenes.Harbor);
        Templates.Register("Boats/Wreck", () => throw new InvalidOperationException("She has sunk"));
        Scenes.Find("Sailboat")!.GetBelow<BoatListItem>()!.boatTemplate = Templates.Find("Boats/Wreck")!;
        Running.Tap("Sailboat");
        Running.Play(2);
        Assert.True(Running.IsIn(BoatScenes.Harbor));
        Assert.Contains(Running.Host.Entries, entry => entry.Text.Contains("She has sunk", StringComparison.Ordinal));

        Running.Drag((500, 600), (1300, 600), seconds: 1);
        Running.Play(2);
        Running.Tap("Tug");
        PlayUntil(() => Running.IsIn(BoatScenes.Boathouse));
    }

    [Fact]
    public void What_a_new_boat_lacks_is_told_before_the_child_comes_to_it()
    {
        Open(BoatScenes.Harbor);

        BoatBuilder.Make(Sailboat.Model with { Drawing = "raft" });
        Scenes.Active.Root.AddAnnouncer("boats", "say-choose-boat", ["say-raft"]);

        var told = Running.Host.Entries.Select(entry => entry.Text).ToList();
        Assert.Contains(told, text => text.StartsWith("Figure \"boats/raft\" is missing", StringComparison.Ordinal));
        Assert.Contains(told, text => text.StartsWith("Sound \"say-raft\" is missing", StringComparison.Ordinal));
    }

    [Fact]
    public void Only_the_first_of_two_boats_is_fetched()
    {
        Open(BoatScenes.Harbor);
        Running.Tap("Sailboat");
        Running.Tap((1850, 400));
        PlayUntil(() => Running.IsIn(BoatScenes.Boathouse));
        Assert.StartsWith("Sailboat", BoatData.instance!.CurrentBoatView!.SceneObject.Name, StringComparison.Ordinal);
        Assert.Single(Scenes.FindAll<BoatView>(Search.All));
    }

    [Fact]
    public void Whoever_lives_there_is_heard_in_the_frame_of_the_touch()
    {
        Open(BoatScenes.Harbor);
        Running.Play(1);
        var friends = Scenes.FindAll<TouchReaction>()
            .FindAll(friend => friend._sound == null && friend.SceneObject.GetBelow<Animator>() != null);
        Assert.Equal(BoatTemplates.All.Count + 2, friends.Count);
        var silent = friends.FindAll(friend =>
        {
            var sounding = Sounding();
            friend.React();
            Running.Frame();
            return Sounding() <= sounding;
        });
        Assert.Empty(silent.Select(friend => friend.SceneObject.Name));

        static int Sounding() => AudioPooling.Instance.SceneObject.GetAllBelow<SoundSource>().Count(source => source.IsPlaying);
    }
}

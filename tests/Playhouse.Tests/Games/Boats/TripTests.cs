using Director;
using Playhouse.Games.Boats;
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The boats' scenes in a row, as a child comes through them, and the ways out in between.</summary>
public sealed class TripTests : GameTests
{
    private static readonly string _harbour = ConstantsBoat.GetScenePathByName(ConstantsBoat.SelectionScene);
    private static readonly string _garage = ConstantsBoat.GetScenePathByName(ConstantsBoat.GarageScene);
    private static readonly string _map = ConstantsBoat.GetScenePathByName(ConstantsBoat.MapScene);
    private static readonly string _sea = ConstantsBoat.GetScenePathByName(ConstantsBoat.BoatsScene);

    /// <summary>Of all boats that there are.</summary>
    private static string[] Engines => [.. Scenes.FindAll<SoundSource>(Search.All)
        .Where(source => source.IsPlaying && source.SceneObject.GetAbove<BoatSounds>() != null).Select(source => source.Clip!.Name).Order()];

    [Fact]
    public void The_third_trip_has_one_boat_with_one_hero_and_one_engine_as_the_first()
    {
        Enter(GamesType.ZazazAdiv);
        Running.Play(1);
        Running.Drag((500, 600), (1300, 600), seconds: 1);
        Running.Play(1);
        Choose("Tug");
        SailOut();
        var engines = Engines;
        Assert.True(Touches.MultiTouch);
        Assert.Contains("tug-idle", engines);
        CrossLine();

        PlayUntil(() => Running.IsIn(_garage));
        Running.Play(1);
        var hat = Assert.Single(Hero.instance!.heroAnimation.Get<Figure>()!.Part("hat").GetAllBelow<Figure>());
        Assert.Contains("hat-dino", hat.SceneObject.Name, StringComparison.Ordinal);
        SailOut();
        Running.Back();
        PlayUntil(() => Running.IsIn(_harbour));
        Assert.Empty(Engines);
        Assert.False(Touches.MultiTouch);

        Choose("Tug");
        SailOut();
        Assert.Equal(engines, Engines);
        Assert.Single(Scenes.FindAll<Hero>(Search.All));
        Assert.Single(Scenes.FindAll<BoatDrag>(Search.All));
        GoHome();
        AssertNothingFailed();
    }

    [Fact]
    public void Home_leads_home_also_in_the_last_frames_before_a_chosen_boat_comes()
    {
        Open(GlobalSceneManager.Menu);
        foreach (var seconds in (float[])[0.5f, 1.05f, 1.07f, 1.09f])
        {
            Running.JumpTo(_harbour);
            Running.Play(1);
            Running.Tap("Sailboat");
            Running.Play(seconds);
            Running.Tap(Corner.Button);
            Running.Play(2);
            Assert.Equal((GlobalSceneManager.Menu, null), (Scenes.Active.Name, BoatData.instance));
        }
        AssertNothingFailed();
    }

    [Fact]
    public void Leaving_while_the_boat_sails_out_leaves_nothing() => AssertLeavesNothing(_sea,
        [.. ((float[])[0.9f, 1.6f, 2.4f, 3.1f]).Select<float, Action>(seconds => () => Running.Play(seconds))]);

    [Fact]
    public void A_boat_whose_hero_cannot_be_made_sails_alone()
    {
        var (boats, world) = (BoatsGame.Module, $"{BoatTemplates.All.Single(boat => boat.Name == "Sailboat").World}");
        Running.Games =
        [
            new GameModule
            {
                Islands = boats.Islands,
                Packs = boats.Packs,
                Scenes = boats.Scenes,
                Templates = [.. boats.Templates.Select(template =>
                    template.Key.EndsWith(world) ? template with { Make = () => throw new InvalidOperationException("He is seasick") } : template)],
            },
        ];
        Open(_harbour);
        Choose("Sailboat");
        SailOut();
        Assert.Null(Hero.instance);
        CrossLine();
        PlayUntil(() => Running.IsIn(_garage));
        Assert.All(Running.Host.Errors, error => Assert.Contains("He is seasick", error));
    }

    private void Choose(string boat)
    {
        Running.Play(1);
        Running.Tap(boat);
        PlayUntil(() => Running.IsIn(_garage));
    }

    private void SailOut()
    {
        Running.Play(1);
        Running.Tap("Next");
        Running.Play(3);
        Running.Tap("Race");
        PlayUntil(() => Running.IsIn(_map));
        Running.Play(1);
        Running.Tap(ConstantsBoat.portDino);
        PlayUntil(() => Running.IsIn(_sea));
        PlayUntil(() => BoatDrag.instance is { isTouchable: true, boatSounds.startedEngine: true });
    }

    private static void CrossLine()
    {
        var boat = BoatDrag.instance!;
        boat.Transform.SetPositionXY(1000 - 28, boat.yPosition);
        boat.rigid.Velocity = (7, 0);
    }
}

/*
 * Plays the boats game by finger, one scene after the other. Choose taps a boat in the harbor and
 * ends in the boathouse, SailOut goes from there over the map to the sea, and CrossLine sets the
 * boat shortly before the end, after which the boathouse comes by itself. Each helper waits for
 * the scene that the next one taps in, so their order matters. What a trip leaves behind is read
 * from shared state such as BoatDrag.instance, Hero.instance, BoatData.instance and Island.opened.
 */
using Director;
using Playhouse.Games.Boats;
using Playhouse.Services;
using Playhouse.Shell;
using Island = Playhouse.Games.Boats.Island;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The boats' scenes in a row, as a child comes through them, and the ways out in between.</summary>
public sealed class TripTests : GameTests
{
    /// <summary>What is heard of all boats that there are.</summary>
    private static string[] Engines => [.. Scenes.FindAll<SoundSource>(Search.All)
        .Where(source => source.IsPlaying && source.SceneObject.GetAbove<BoatSounds>() != null)
        .Select(source => source.Clip!.Name).Order()];

    [Fact]
    public void A_trip_is_told_of_and_the_third_has_one_boat_with_one_hero_and_one_engine_as_the_first()
    {
        Enter(GamesType.ZazazAdiv);
        var sounds = LogSounds();
        Running.Play(1);
        Running.Drag((500, 600), (1300, 600), seconds: 1);
        Running.Play(1);
        Choose("Tug");
        SailOut();
        // Kept from the first trip to be compared with the third. The names are sorted and doubles
        // stay in, so a second running engine makes the two arrays differ.
        var engines = Engines;
        Assert.True(Touches.MultiTouch);
        Assert.Contains("tug-idle", engines);
        CrossLine();

        PlayUntil(() => Running.IsIn(BoatScenes.Boathouse));
        Running.Play(1);
        // Assert.Single hands back the one hat and fails if a second is worn. It must be that of
        // the port just reached, which SailOut chose as portDino.
        var hat = Assert.Single(Hero.instance!.heroAnimation.Get<Figure>()!.Part("hat").GetAllBelow<Figure>());
        Assert.Contains("hat-dino", hat.SceneObject.Name, StringComparison.Ordinal);
        SailOut();
        // Back from the sea leads to the harbor, past the boathouse. Engines and multi-touch, both
        // on at sea, must be off there.
        Running.Back();
        PlayUntil(() => Running.IsIn(BoatScenes.Harbor));
        Assert.Empty(Engines);
        Assert.False(Touches.MultiTouch);

        Choose("Tug");
        SailOut();
        Assert.Equal(engines, Engines);
        Assert.Single(Scenes.FindAll<Hero>(Search.All));
        Assert.Single(Scenes.FindAll<BoatDrag>(Search.All));
        // The log was begun before the first trip, so a sound from whichever of the three trips
        // will do.
        Assert.Empty(sounds.Missing("say-tug.en", "say-port-dino.en", "say-port-reached.en", "shutter"));
        GoHome();
        AssertNothingFailed();
    }

    [Fact]
    public void Home_leads_home_also_in_the_last_frames_before_a_chosen_boat_comes()
    {
        Open(GlobalSceneManager.Menu);
        // Seconds between the tap on the boat and the tap on the way home. The last three lie 0.02
        // s apart, to hit the moment right before the boathouse would come.
        foreach (var seconds in (float[])[0.5f, 1.05f, 1.07f, 1.09f])
        {
            Running.JumpTo(BoatScenes.Harbor);
            Running.Play(1);
            Running.Tap("Sailboat");
            Running.Play(seconds);
            Running.Tap(Corner.Button);
            // Long enough for a boathouse that is still on its way to show up after the menu.
            Running.Play(2);
            Assert.Equal((GlobalSceneManager.Menu, null), (Scenes.Active.Name, BoatData.instance));
        }
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("island")]
    [InlineData("bubble")]
    [InlineData("deep")]
    [InlineData("overloaded")]
    [InlineData("loading")]
    public void Whatever_the_boat_left_behind_it_sets_out_anew_from_its_boathouse(string moment)
    {
        Open(BoatScenes.Harbor);
        Choose("Sailboat");
        SailOut();
        var boat = BoatDrag.instance!;
        // Taken before the boat is brought into trouble, as the values that it must have again at
        // the end.
        var (mass, drag) = (boat.rigid.Mass, boat.rigid.Drag);
        BringInto(moment, boat);

        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(BoatScenes.Boathouse);
        // The deep case returns with the finger still down, and SailOut needs it free for its
        // taps.
        Running.ReleaseAll();
        PlayUntil(() => Running.IsIn(BoatScenes.Boathouse));
        SailOut();
        // The boat outlives the change of scenes, so it is the same object that has to be put in
        // order, not a new one.
        Assert.Same(boat, BoatDrag.instance);
        Assert.Equal((mass, drag, false), (boat.rigid.Mass, boat.rigid.Drag, boat.joint.Enabled));
        Assert.Null(boat.drop.GetDropped());
        Assert.Empty(boat.drop.objectsContainer.Transform.Children);
        Assert.Null(Island.opened);
        Assert.False(boat.boatAnimation!.isInBubble);
        Assert.Equal(LowPass.Open, Scenes.Find<LowPass>()!.Frequency);
        // Takes one thing aboard to show that the hold works again. The index throws if no loose
        // thing is found.
        var thing = FindLoose(1)[0];
        thing.OnClick();
        PlayUntil(() => boat.drop.GetDropped() == thing);
        // In the sky, where no toy takes the finger.
        Running.Press((1800, 700));
        // A bubble may lift it a second later. A springboard may speed it up.
        Running.Play(2);
        Assert.InRange(boat.rigid.Velocity.X, 6, 12);
        AssertNothingFailed();
    }

    /// <summary>
    /// Four moments between 0.9 and 3.1 s, each handed over as an action that does nothing but let
    /// that time pass.
    /// </summary>
    [Fact]
    public void Leaving_while_the_boat_sails_out_leaves_nothing() => AssertLeavesNothing(BoatScenes.Sea,
        [.. ((float[])[0.9f, 1.6f, 2.4f, 3.1f]).Select<float, Action>(seconds => () => Running.Play(seconds))]);

    [Fact]
    public void A_boat_whose_hero_cannot_be_made_sails_alone()
    {
        var boats = BoatsGame.Module;
        var world = $"{BoatTemplates.All.Single(boat => boat.Name == "Sailboat").World}";
        // Swaps the maker of the hero that belongs to the Sailboat's world for one that throws.
        // The with expressions make copies, so BoatsGame.Module itself keeps its templates.
        var templates = boats.Templates.Select(template => template.Key.EndsWith(world) ? template with { Make = Fail } : template);
        Running.Games = [boats with { Templates = [.. templates] }];
        Open(BoatScenes.Harbor);
        Choose("Sailboat");
        SailOut();
        Assert.Null(Hero.instance);
        CrossLine();
        PlayUntil(() => Running.IsIn(BoatScenes.Boathouse));
        // Errors are expected here, so AssertNothingFailed would not fit. Each one must carry the
        // text thrown by Fail.
        Assert.All(Running.Host.Errors, error => Assert.Contains("He is seasick", error));

        static SceneObject Fail() => throw new InvalidOperationException("He is seasick");
    }

    /// <summary>
    /// Returns once the boat is in the named state, checked by a wait or an assertion. A name
    /// without a case does nothing.
    /// </summary>
    private void BringInto(string moment, BoatDrag boat)
    {
        switch (moment)
        {
            case "island":
                Scenes.Find<Island>(Search.All)!.Open();
                PlayUntil(() => Island.opened != null);
                Running.Play(1);
                break;
            case "bubble":
                // Moves the boat sideways only as far as the bubble and keeps it at its own
                // height, so that the bubble itself has to catch it.
                boat.Transform.SetPositionXY(Scenes.Find<CraterBubble>(Search.All)!.Transform.Position.X, boat.yPosition);
                PlayUntil(() => boat.boatAnimation!.isInBubble);
                Running.Play(1);
                break;
            case "deep":
                Running.Press(At(boat.Transform.Position));
                // Screen heights grow upwards, so this pulls the boat towards the lower edge. The
                // finger stays down on return.
                Running.Move((960, 30), seconds: 2);
                PlayUntil(() => Scenes.Find<LowPass>()!.Frequency < 3000);
                break;
            case "loading":
                // The three are thrown without waiting in between. The case ends when the first
                // has landed, while others may still be on their way.
                foreach (var thing in FindLoose(3))
                    ThrowAboard(thing);
                PlayUntil(() => boat.drop.GetDropped() != null);
                break;
            case "overloaded":
                foreach (var thing in FindLoose(20))
                {
                    ThrowAboard(thing);
                    // Waits for each thing to land before the next is thrown, so that their
                    // weights add up. The assertion after the loop makes sure that 20 or fewer
                    // were enough.
                    PlayUntil(() => boat.drop.GetDropped() == thing && thing.isActive);
                }
                Assert.True(boat.drop.isOverencumbered);
                break;
        }
    }

    /// <summary>
    /// A thing without a CollectibleObjectPosition does not match the pattern and is left out. Take
    /// gives fewer than count, or none, if there are not enough.
    /// </summary>
    private static List<ObjectDrag> FindLoose(int count) =>
    [
        .. Scenes.FindAll<ObjectDrag>()
            .Where(thing => thing.canDropToBoat && thing.Get<CollectibleObjectPosition>() is { isOnIsland: false })
            .Take(count),
    ];

    /// <summary>
    /// Puts the thing 3 units beside and above the boat, gives it 0.1 s there, and clicks it
    /// directly instead of by a finger. The caller waits for it to land.
    /// </summary>
    private void ThrowAboard(ObjectDrag thing)
    {
        thing.Transform.SetPositionXY(BoatDrag.instance!.Transform.Position + (3, 3));
        Running.Play(0.1f);
        thing.OnClick();
    }

    private void Choose(string boat)
    {
        Running.Play(1);
        Running.Tap(boat);
        PlayUntil(() => Running.IsIn(BoatScenes.Boathouse));
    }

    private void SailOut()
    {
        Running.Play(1);
        Running.Tap("Next");
        Running.Play(3);
        Running.Tap("Race");
        PlayUntil(() => Running.IsIn(BoatScenes.Map));
        Running.Play(1);
        Running.Tap(ConstantsBoat.portDino);
        PlayUntil(() => Running.IsIn(BoatScenes.Sea));
        // The sea being active is not enough: the boat must also take touches and have its engine
        // running. While there is no boat the pattern does not match, and the wait goes on.
        PlayUntil(() => BoatDrag.instance is { isTouchable: true, boatSounds.startedEngine: true });
    }

    /// <summary>
    /// Sets the boat 28 units before SeaScene.Length with a speed of 7, so that it still has to
    /// cross the line by its own motion.
    /// </summary>
    private static void CrossLine()
    {
        var boat = BoatDrag.instance!;
        boat.Transform.SetPositionXY(SeaScene.Length - 28, boat.yPosition);
        boat.rigid.Velocity = (7, 0);
    }
}

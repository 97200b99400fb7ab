using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Boats;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The end of a trip: from the finish line to the boathouse.</summary>
public sealed class LandingTests : SailingTests
{
    private static Texture? ShownPhoto => Photograph.instance?._image.Texture;

    [Theory]
    [InlineData("Sailboat", 0, 7, 0)]
    [InlineData("PirateShip", 2, -4, 0)]            // drifts back over the line
    [InlineData("Speedboat", 11, 9, 14)]            // thrown over it, high in the air
    [InlineData("Submarine", -4.5f, 15, -3)]        // pulled along the ground
    public void However_the_boat_crosses_the_line_all_are_in_the_photo(string boat, float y, float speed, float rise)
    {
        SailOut(boat, IslandType.BoatPirate);
        var start = CrossLine(y, (speed, rise));

        PlayUntil(() => ShownPhoto != null);
        Assert.Equal(8.5f, Clock.Time - start, 0.1f);
        AssertIsInPhoto(Boat.Get<Collider>()!.WorldBounds);
        Assert.InRange(Boat.Transform.Position.Y - Boat.yPosition, -0.5f, 0.5f);
        foreach (var friend in (string[])["friend-a", "friend-b"])
            AssertIsInPhoto(FinishPort.GetBelow<StalkingEyes>()!.SceneObject.Child(friend)!.GetAllBelow<SpriteRenderer>()[0].WorldBounds);
        Assert.Equal(SeaScene.WaterLine + Quay.Height, LowestOfFeet(seconds: 2), 0.08f);
        Assert.All(BoastFinishFireworks.instance!.partciles, static firework => Assert.True(firework!.Active));

        PlayUntil(() => Running.IsIn(BoatScenes.Boathouse));
        Assert.InRange(Clock.Time - start, 12.5f, 13.5f);
        Running.Play(2);
        Assert.Single(Scenes.FindAll<Hero>());
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(5)]
    [InlineData(8)]
    public void The_boat_glides_to_its_berth_without_a_jerk_and_arrives_just_before_the_hero_jumps(float speed)
    {
        Open(BoatScenes.Sea);
        WaitForBoat();
        PutBoat(1000 - 36, Boat.yPosition, default);
        PlayUntil(() =>
        {
            Boat.rigid.Velocity = (speed, 0);
            return Finish.isFinish;
        });
        var (last, sharpest) = (speed, 0f);
        Watch(4.5f, () =>
        {
            sharpest = MathF.Max(sharpest, MathF.Abs(Boat.rigid.Velocity.X - last));
            last = Boat.rigid.Velocity.X;
        });
        Assert.InRange(sharpest, 0, 0.6f);
        Assert.InRange(last, 0.8f, 2.5f);
        Running.Play(1);
        Assert.InRange(Boat.rigid.Velocity.X, -0.1f, 0.1f);
    }

    [Fact]
    public void A_boat_that_a_finger_holds_is_taken_from_it_and_crosses_only_once()
    {
        Open(BoatScenes.Sea);
        var crossings = 0;
        Finish.onFinish.Add(() => crossings++);
        WaitForBoat();
        PutBoat(980 - 40, 0, default);
        Running.Play(0.5f);
        Running.Press(At(Boat.Transform.Position));
        PlayUntil(() => Boat.isDraging);
        while (!Finish.isFinish)
            Running.Move((1700, 540));

        Running.Move((200, 900));
        Running.Play(2);
        Assert.False(Boat.isDraging);
        Boat.Transform.SetPositionXY(960, Boat.yPosition);
        PlayUntil(() => ShownPhoto != null);
        AssertIsInPhoto(Boat.Get<Collider>()!.WorldBounds);
        Assert.Equal(1, crossings);
    }

    [Fact]
    public void Who_lives_ashore_answers_a_finger()
    {
        Open(BoatScenes.Sea);
        var seal = Scenes.Find("friend-b")!;
        Running.Tap(At(seal.Get<Collider>()!.WorldBounds.Center));
        Assert.True(seal.Get<TouchReaction>()!.Voice.IsPlaying);
    }

    [Fact]
    public void From_the_boathouse_the_same_boat_sails_on_to_another_port()
    {
        Open(BoatScenes.Sea);
        var boat = BoatData.instance!.CurrentBoatDrag;
        foreach (var port in (string[])[ConstantsBoat.portDino, ConstantsBoat.portNorway])
        {
            CrossLine(0, (7, 0));
            PlayUntil(() => Running.IsIn(BoatScenes.Boathouse));
            Running.Play(2);
            Running.Tap("Next");
            Running.Play(3);
            Running.Tap("Race");
            PlayUntil(() => Running.IsIn(BoatScenes.Map));
            Running.Play(1);
            Running.Tap(port);
            PlayUntil(() => Running.IsIn(BoatScenes.Sea));
            Running.Play(0.3f);
            Assert.False(boat!.SceneObject.Active);
            WaitForBoat();
            Assert.Equal($"{port}(copy)", BoatsManager.instance!.CurrentPort);
            Assert.Same(boat, Boat);
            Assert.Single(Scenes.FindAll<Hero>());
        }
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_goes_back_during_the_finish_stays_in_the_harbor()
    {
        Open(BoatScenes.Sea);
        CrossLine(0, (7, 0));
        PlayUntil(() => ShownPhoto != null);
        Running.Back();
        PlayUntil(() => Running.IsIn(BoatScenes.Harbor));
        Running.Play(8);
        Assert.True(Running.IsIn(BoatScenes.Harbor));
        AssertNothingFailed();
    }

    [Fact]
    public void Leaving_during_the_finish_leaves_nothing() => AssertLeavesNothing(BoatScenes.Sea,
        [.. ((float[])[1, 6, 9]).Select<float, Action>(seconds => () =>
        {
            CrossLine(0, (7, 0));
            Running.Play(seconds);
        })]);

    private static SceneObject FinishPort => Scenes.Active.Root.Transform.Children
        .Single(port => port.SceneObject.Name.EndsWith(ConstantsBoat.finishPort_postfix)).SceneObject;

    /// <summary>He hops for joy.</summary>
    private float LowestOfFeet(float seconds)
    {
        var foot = Hero.instance!.SceneObject.GetBelow<Figure>()!.Part("leg-left").Get<Renderer>()!;
        var lowest = float.MaxValue;
        Watch(seconds, () => lowest = MathF.Min(lowest, foot.WorldBounds.Min.Y));
        return lowest;
    }

    private static void PutBoat(float x, float y, Vector2 velocity)
    {
        Boat.Transform.SetPositionXY(x, y);
        Boat.rigid.Velocity = velocity;
    }

    /// <returns>When it did.</returns>
    private float CrossLine(float y, Vector2 velocity)
    {
        WaitForBoat();
        PutBoat(1000 - 45, Boat.yPosition, default);
        Running.Play(0.5f);
        PutBoat(1000 - 33, Boat.yPosition + y, velocity);
        PlayUntil(() => Finish.isFinish);
        return Clock.Time;
    }

    private static void AssertIsInPhoto(Bounds thing)
    {
        // The photo is narrower than the screen.
        var margin = (1 - 4 / 3f / (16 / 9f)) / 2;
        foreach (var corner in (Vector3[])[thing.Min, thing.Max])
        {
            var at = Camera.Main!.ToViewport(corner);
            Assert.InRange(at.X, margin, 1 - margin);
            Assert.InRange(at.Y, 0, 1);
        }
    }
}

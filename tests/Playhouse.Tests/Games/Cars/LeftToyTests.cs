using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

/// <summary>A race that is left while a toy has the car, or a finger a toy.</summary>
public sealed class LeftToyTests : CarsGameTests
{
    private const float Place = 60;

    private static CarWheel Car => CarWheel.instance!;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_garage_shows_the_car_upright_and_it_obeys_in_the_next_race(bool isInLoop)
    {
        Open(_race);
        if (isInLoop)
            RideLoop();
        else
            HoldBall();

        Running.Tap(Director.Corner.Button, finger: 3);
        Running.ReleaseAll();
        PlayUntil(() => Running.IsIn(_garage));
        Running.Play(2);
        Assert.Equal(0, Car.rb2d.Angle, 1f);
        Assert.False(Car.Enabled);

        Running.JumpTo(_race);
        Running.Play(5);
        Running.Press((1900, 200));
        PlayUntil(() => Car.rb2d.Velocity.X > 10);
        AssertNothingFailed();
    }

    [Fact]
    public void The_finish_takes_the_car_out_of_a_loop_and_keeps_it()
    {
        Open(_race);
        RideLoop();
        Finish();
        Running.ReleaseAll();
        PlayUntil(() =>
        {
            Assert.False(Car.Enabled);
            return Running.IsIn(_garage);
        }, seconds: 30);
        Running.Play(2);
        Assert.Equal(0, Car.rb2d.Angle, 1f);
        AssertNothingFailed();
    }

    [Fact]
    public void After_the_finish_the_car_drives_through_what_lies_loose()
    {
        Open(_race);
        var things = Add(Playthings.Make).Transform.Children.Select(child => child.SceneObject).ToArray();
        Car.Transform.Position = (Place - 10, 4);
        Running.Play(1);
        var places = things.Select(thing => thing.Transform.Position.X).ToArray();
        Finish();
        PlayUntil(() => Car.rb2d.Position.X > Place + 25);
        Assert.All(things.Zip(places), static pair => Assert.Equal(pair.Second, pair.First.Transform.Position.X, 0.1f));
    }

    [Fact]
    public void Whoever_throws_things_about_needs_no_hand()
    {
        Open(_race);
        var hint = Scenes.Find<RaceHint>()!;
        hint._newcomerPause = hint._pause = float.MaxValue;
        HoldBall();
        for (var round = 0; round < 5; round++)
        {
            Running.Move((700, 500), seconds: 0.3f);
            Running.Move((1100, 700), seconds: 0.3f);
            Running.Release();
            Running.Play(0.6f);
            Running.Press(At(Scenes.Find("beach-ball")!.Transform.Position));
        }
        Assert.Empty(Director.ShownHand.FindAll());
    }

    [Fact]
    public void Home_leaves_nothing() => AssertLeavesNothing(_race, RideLoop, HoldBall);

    [Fact]
    public void Home_leaves_nothing_while_Santa_keeps_the_car_company() =>
        AssertLeavesNothing(ConstantsCars.GetScenePathByName(ConstantsCars.XmasScene), MeetSanta, MeetSanta);

    private void RideLoop()
    {
        var loop = Add(LoopRide.Make).Get<LoopScript>()!;
        Running.Press((1900, 200));
        PlayUntil(() => loop._inLoop && MathF.Abs(Car.rb2d.Angle) > 120);
    }

    private void HoldBall()
    {
        var ball = Add(Playthings.Make).Child("beach-ball")!;
        Car.Transform.Position = (Place - 15, 4);
        Running.Play(2);
        Running.Press(At(ball.Transform.Position));
        PlayUntil(() => DraggableObjects.instance is { isDragging: true });
        Running.Move((1100, 700), seconds: 0.2f);
    }

    /// <summary>As if the line were here.</summary>
    private static void Finish()
    {
        var finish = Scenes.FindAll<EndOfRace>(Search.All).Single();
        finish.SceneObject.Parent!.Active = true;
        finish.OnTriggerEnter(Car.Get<Collider>()!);
    }

    private void MeetSanta()
    {
        PlayUntil(() => TracksGenerator.instance is { IsReady: true });
        Running.Play(5);
        Running.Press((1900, 200));
        PlayUntil(() => FollowPoint.instance is { isTaken: true }, seconds: 30);
        Running.Play(1);
    }

    /// <summary>On a level road, in place of that which chance has laid.</summary>
    private SceneObject Add(Func<SceneObject> make)
    {
        PlayUntil(() => TracksGenerator.instance is { IsReady: true });
        Running.Play(5);
        foreach (var piece in Scenes.FindAll<TrackPiece>())
            piece.SceneObject.Active = false;
        var root = Scenes.Active.Root;
        root.Add(ConstantsCars.Road, new EdgeCollider { Points = [(0, 0), (RoadPiece.Length, 0)], Friction = 1 });
        return root.Add(make(), at: (Place, 0));
    }
}

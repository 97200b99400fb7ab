/*
 * Tests small pieces of street scenery: a list that shows one car after another, and lamps that
 * bend when the row around them is swiped. The objects are built by hand in a TestHost, and Play
 * moves it on frame by frame.
 */
using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

public sealed class StreetPieceTests : IDisposable
{
    /// <summary>
    /// Has just the two parameters that the bending scripts set. Bend starts at 0.5, which is
    /// upright, between 0 and 1 for the two sides.
    /// </summary>
    private static readonly AnimatorMachine _bender = new()
    {
        Parameters = [Parameter.Bool("IsMoved"), Parameter.Float("Bend", 0.5f)],
        States = ["idle"],
    };

    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void The_cars_of_a_list_follow_each_other_in_one_place()
    {
        var cars = "abc".Select(name => _host.Root.Add(new SceneObject($"{name}") { Active = name == 'a' })).ToArray();
        cars[0].Transform.Position = (2, 1);
        cars[0].Transform.Angle = 10;
        var list = _host.Root.Add(new CarList { cars = cars });

        var shown = Enumerable.Range(0, 3).Select(_ =>
        {
            list.ChangeCar();
            // Single also fails when no car or more than one is shown, so each change must hide
            // the old car.
            return cars.Single(car => car.Active);
        }).ToArray();

        Assert.Equal([cars[1], cars[2], cars[0]], shown);
        Assert.Equal((2, 10), cars[0].Transform.Position);
        Assert.Equal(10, cars[0].Transform.Angle, 0.01f);
    }

    /// <summary>
    /// The limit is 500 and belongs to the quick side: 499 leaves the lamp at 0.5, while 500 bends
    /// it towards 1 and -500 towards 0.
    /// </summary>
    [Theory]
    [InlineData(499, 0.5f)]
    [InlineData(500, 1)]
    [InlineData(-500, 0)]
    public void Only_a_quick_row_bends_what_stands_in_it(float velocity, float bend)
    {
        var row = _host.Root.Add("Row", LayoutRect.Fill()).Add(new ScrollView { Edges = ScrollEdges.Free, Deceleration = 1 });
        row.SceneObject.Add("Content", LayoutRect.Fill());
        var lamp = _host.Root.Add("Lamp", new Animator(_bender), new SwipeBendSelection { _scrollRect = row });
        row.Velocity = (velocity, 0);

        Play(1);

        Assert.Equal(bend, lamp.Get<Animator>()!.GetFloat("Bend"), 0.15f);
        Assert.Equal(bend != 0.5f, lamp.Get<Animator>()!.GetBool("IsMoved"));
    }

    [Fact]
    public void What_stands_in_no_row_bends_once_when_it_is_pushed()
    {
        var lamp = _host.Root.Add("Lamp", new Animator(_bender), new SwipeBendMainMenu { _scrollVelocity = 900 });
        Play(0.2f);
        Assert.True(lamp.Get<Animator>()!.GetBool("IsMoved"));
        Play(1.5f);
        Assert.False(lamp.Get<Animator>()!.GetBool("IsMoved"));
    }

    private void Play(float seconds)
    {
        // A rest shorter than a frame still costs a whole one, so the time played is never less
        // than asked for.
        for (var left = seconds; left > 0; left -= HostClock.SteadyFrame)
            _host.Frame();
    }
}

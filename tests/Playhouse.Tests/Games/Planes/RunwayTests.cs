using Playhouse.Games.Planes;

namespace Playhouse.Tests.Games.Planes;

/// <summary>The road below a plane.</summary>
public sealed class RunwayTests : IDisposable
{
    private const float Length = 9.54f;

    private readonly SkyRig _sky = new();
    private readonly RunwayManager _road = new() { _runwayTemplate = new Template("Road", () => new SceneObject("Road", new Runway())) };

    public RunwayTests()
    {
        _sky.Root.Add("Runway", _road);
        _sky.Frame();
    }

    private float[] Pieces =>
        [.. _road.Transform.Children.Where(piece => piece.SceneObject.Active).Select(piece => piece.Position.X).Order()];

    public void Dispose() => _sky.Dispose();

    [Theory]
    [InlineData(0)]
    [InlineData(14)]
    [InlineData(-14)]
    [InlineData(2000)]
    [InlineData(-60)]
    public void It_reaches_as_far_as_the_picture_wherever_the_plane_comes_out(float x)
    {
        _sky.Plane.Transform.Position = (x, 0);
        _sky.Play(0.2f);
        AssertRoadAround(x);
    }

    [Fact]
    public void It_has_no_gap_below_a_fast_plane_that_turns_round()
    {
        for (var i = 0; i < 1200; i++)
        {
            _sky.Plane.Transform.Position += (i < 700 ? 0.4f : -0.4f, 0, 0);
            _sky.Frame();
            AssertRoadAround(_sky.Plane.Transform.Position.X);
        }
    }

    [Fact]
    public void After_the_take_off_it_lies_where_the_plane_will_land()
    {
        _road.SetPositionAfterPlaneTakeoff();
        Assert.Equal(ConstantsPlanes.roadNewPositionY, _road.Transform.Position.Y);
    }

    private void AssertRoadAround(float x)
    {
        const float halfView = 16;
        var pieces = Pieces;
        Assert.InRange(pieces[0] - Length / 2, float.MinValue, x - halfView);
        Assert.InRange(pieces[^1] + Length / 2, x + halfView, float.MaxValue);
        Assert.All(pieces.Zip(pieces.Skip(1)), pair => Assert.Equal(Length, pair.Second - pair.First, 0.01f));
    }
}

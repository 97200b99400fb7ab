using Playhouse.Games.Planes;

namespace Playhouse.Tests.Games.Planes;

/// <summary>Whatever it has done, a plane is upright in the end, and so is whoever sits in it.</summary>
public sealed class PlaneFacingTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly PlaneBehaviour _plane;
    private readonly Transform _seat;

    public PlaneFacingTests()
    {
        var plane = _host.Root.Add("Plane", at: (0, 50));
        var body = plane.Add("Body");
        _seat = body.Add(PlaneStateMachine.Facing).Add(PlaneStateMachine.Drawing).Add("seat").Transform;
        _plane = new PlaneBehaviour { animator = body.Add(new Animator(PlaneTemplates.All[0].StateMachine())) };
        plane.Add(_plane);
        _plane.Direction = Vector2.Right;
        _plane.SetMode(PlaneMode.Autopilot);
        _host.Play(0.1f);
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("turn")]
    [InlineData("turn turn")]
    [InlineData("roll")]
    [InlineData("roll roll")]
    [InlineData("roll turn")]
    [InlineData("turn roll turn")]
    public void It_is_upright_after_turns_and_rolls(string moves)
    {
        foreach (var move in moves.Split(' '))
        {
            if (move == "turn")
                _plane.SetMode(PlaneMode.Turn);
            else
                FlyBack();
            _host.Play(2);
        }
        Assert.Equal(_plane.GetPlaneDirection(), _plane.Direction.X, 0.1f);
        Assert.Equal(_plane.GetPlaneDirection(), _seat.DirectionToWorld(Vector3.Right).X, 0.1f);
        Assert.Equal(1, _seat.DirectionToWorld(Vector3.Up).Y, 0.1f);
    }

    [Fact]
    public void A_turn_never_shows_it_upside_down()
    {
        _plane.SetMode(PlaneMode.Turn);
        for (var i = 0; i < 60; i++)
        {
            _host.Frame();
            Assert.Equal(1, _seat.DirectionToWorld(Vector3.Up).Y, 0.1f);
        }
    }

    /// <summary>Upside down, until it rolls over.</summary>
    private void FlyBack()
    {
        _plane.SetMode(PlaneMode.Manual);
        _plane.DirectionTarget = (-_plane.GetPlaneDirection(), 0.01f);
        _host.Play(2.5f);
        _plane.SetMode(PlaneMode.Autopilot);
    }
}

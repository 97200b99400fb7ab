/*
 * Checks the lands behind the menu while its wheel turns: none may vanish in sight, and turning
 * may not allocate. BackdropScene joins the real backdrop to a bare wheel and to an event that the
 * test owns. Turn changes the angle, raises the event and plays a frame, in that order, since the
 * event tells the backdrop to follow.
 */
using Playhouse.Shell;

namespace Playhouse.Tests.Shell;

public sealed class MenuBackdropTests : IDisposable
{
    private readonly TestHost _host = new(new HostOptions { WaitForContent = true });
    private readonly SceneEvent _moved = new();
    private readonly Transform _wheel;

    public MenuBackdropTests()
    {
        Scenes.Register("Backdrop", () => new BackdropScene(_moved));
        Scenes.Load("Backdrop");
        _host.Play(0.1f);
        _wheel = Scenes.Find("Wheel")!.Transform;
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void No_land_is_hidden_while_it_reaches_into_the_picture()
    {
        var rings = Scenes.FindAll<FollowMainMenuScrollContent>().ToList();
        var lands = rings.SelectMany(ring => ring._followObjects).Select(segment => segment.SceneObject.Get<MeshRenderer>()!).ToList();
        Assert.Equal(3, rings.Count);
        // 400 steps of 7 degrees are 2800 degrees, more than seven rounds of the wheel.
        for (var step = 0; step < 400; step++)
        {
            Turn();
            Assert.DoesNotContain(lands, land => !land.SceneObject.Active && ReachesIntoPicture(land));
        }
        Assert.Empty(_host.Errors);
    }

    [Fact]
    public void Turning_makes_no_garbage()
    {
        // Turns once through the same long way before measuring, so that what is made on first use
        // does not count.
        for (var step = 0; step < 400; step++)
            Turn();
        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var step = 0; step < 100; step++)
                Turn();
        }));
    }

    private void Turn()
    {
        _wheel.Angle += 7;
        _moved.Raise();
        _host.Frame();
    }

    /// <summary>
    /// Tests the corners of the mesh in world space, not its centre, because a wide land can reach
    /// in from a centre far outside. There is no upper limit on Y.
    /// </summary>
    private static bool ReachesIntoPicture(MeshRenderer land) =>
        land.Mesh!.Vertices.ToArray().Any(vertex => land.Transform.ToWorld(vertex.Position) is { X: > -8.9f and < 8.9f, Y: > -5 });

    private sealed class BackdropScene(SceneEvent moved) : SceneDefinition
    {
        protected override string Pack => "menu";

        protected override void Build(SceneObject root) => root.Add(MenuBackdrop.Make(root.Add("Wheel").Transform, moved));
    }
}

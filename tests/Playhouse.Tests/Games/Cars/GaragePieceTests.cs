/*
 * Sets up garage and city pieces one at a time in an empty host, with only the neighbours each of
 * them needs. The tests then play some time or call the piece directly, and read positions, sizes
 * or active flags. Screen shapes are imitated by the camera's area, whose height is fixed at 1000.
 */
using Playhouse.Games.Cars;
using Playhouse.Games.Garage;
using Playhouse.Games.Vehicles;

namespace Playhouse.Tests.Games.Cars;

/// <summary>What stands around the garage's departments.</summary>
public sealed class GaragePieceTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// A shape of 2 lies between the known ones, so the row keeps the 5 that it was made with. The
    /// other three take the middle, tall or wide value.
    /// </summary>
    [Theory]
    [InlineData(4 / 3f, 1)]
    [InlineData(16 / 9f, 2)]
    [InlineData(2, 5)]
    [InlineData(19.5f / 9, 3)]
    public void A_row_of_cars_is_spaced_only_on_the_shapes_that_it_knows(float aspect, float spacing)
    {
        _host.Root.Add("Camera", new Camera { Area = new Rect(0, 0, aspect * 1000, 1000) });
        _host.Root.Add("Screen", new ScreenController());
        _host.Frame();
        var row = new RowLayout { Spacing = 5 };
        _host.Root.Add("Canvas", new Canvas()).Add("Row", row, new CarListSpacing { tall = 1, middle = 2, wide = 3 });

        Assert.Equal(spacing, row.Spacing);
    }

    [Theory]
    [InlineData(1.6f, 10, 583)]
    [InlineData(2.1f, 17, 695)]
    public void A_shine_is_as_wide_as_the_screen_allows(float aspect, float width, float x)
    {
        _host.Root.Add("Camera", new Camera { Area = new Rect(0, 0, aspect * 1000, 1000) });
        var area = new BoxShape { Size = (1, 5) };

        var shine = _host.Root.Add("Shine", at: (1, 2), new ParticleEmitter { Shape = area }, new GarageParticleShine());
        _host.Frame();

        // Only the width and x follow the screen. The height of 5 and the y of 2 are those given
        // above.
        Assert.Equal(((width, 5, 0), (x, 2, 0)), (area.Size, shine.Transform.LocalPosition));
    }

    [Theory]
    [InlineData(90, 400, 90)]
    [InlineData(500, 400, 400)]
    [InlineData(90, 0, 0)]
    public void An_ornament_spins_no_faster_than_it_may(float speed, float most, float afterOneSecond)
    {
        var ornament = _host.Root.Add("Pinwheel", new SpinWheel { speedSpin = speed, clamp = most });

        _host.Play(1);

        // At 500 with a limit of 400 the ornament turns 400 degrees in a second, which reads as
        // 40.
        Assert.Equal(afterOneSecond % 360, ornament.Transform.Angle, 1f);
    }

    [Fact]
    public void A_gate_opens_a_moment_later_and_closes_at_once()
    {
        var gate = _host.Root.Add("Gate");
        var garage = _host.Root.Add(new GarageMenuObject { gate = gate.Transform, hero = _host.Root.Add("Hero") });
        var isOpen = false;

        garage.OpenOrCloseGate(true, () => isOpen = true);
        // After 0.45 seconds the gate has not moved, and at 1.05 it is fully up and has called
        // back. Closing has no such delay and is done within 0.55.
        _host.Play(0.45f);
        Assert.Equal(0, gate.Transform.LocalPosition.Y);
        _host.Play(0.6f);
        Assert.Equal((10, true), (gate.Transform.LocalPosition.Y, isOpen));

        garage.OpenOrCloseGate(false);
        _host.Play(0.55f);
        Assert.Equal(0, gate.Transform.LocalPosition.Y);
    }

    [Fact]
    public void A_car_wash_is_ready_again_when_the_child_drives_back()
    {
        // Disabled, so that no scene changes by itself and the test alone announces them.
        var scenes = _host.Root.Add(new ScenesManager { Enabled = false });
        var (wash, rest) = (new SceneObject("Wash") { Active = false }, new SceneObject("Rest"));
        _host.Root.Add("City wash", wash, rest, new CityWashCar { animationObject = wash, defaultObject = rest });

        // Going to the map shows the resting object, though neither flag differs from the start.
        // The garage then swaps the two.
        scenes.ExecuteOnSceneLoadBegin("Map");
        Assert.Equal((false, true), (wash.Active, rest.Active));
        scenes.ExecuteOnSceneLoadBegin("Garage_Standart");
        Assert.Equal((true, false), (wash.Active, rest.Active));
    }

    [Fact]
    public void A_pool_never_hands_out_a_car_twice()
    {
        SceneObject[] cars = [Car(), Car()];
        var pool = _host.Root.Add("Pool", new ObjectsPool { poolObjects = cars }).Get<ObjectsPool>()!;
        Assert.Equal(cars[0], pool.Pop());

        // One car is out at this point. The reset must take it back without listing it twice: a
        // count of 3 would let the same car be handed out again.
        pool.ResetPool();

        Assert.Equal(2, pool.objectsCount);
        Assert.Equal(cars, [pool.Pop(), pool.Pop()]);
        // A car that is handed out is active and hangs directly below the scene's root.
        Assert.True(cars[0].Active && cars[0].Parent == _host.Root);

        SceneObject Car() => _host.Root.Add("Car", new Body(), new CarMovementSimulator());
    }
}

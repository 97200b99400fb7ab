/*
 * Tests what reacts to a passing car: eyes that follow it, a driver's cheer, and a stalker that
 * hunts it. The constructor puts a plain body with the car's tag far to the left, and each test
 * then moves it to where the meeting happens and plays on.
 */
using Playhouse.Games.Cars;
using Playhouse.Games.Garage;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Cars;

/// <summary>What stands at the road and minds the car.</summary>
public sealed class WatcherTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SceneObject _car;

    public WatcherTests()
    {
        // Without gravity and with CarWheel disabled, the car moves only as the tests tell it to.
        _car = _host.Root.Add("Car", at: (-20, 3), new Body { GravityFactor = 0 }, new CircleCollider(), new CarWheel { Enabled = false });
        _car.Tag = ConstantsCars.Car;
    }

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// The pupil may go 0.2 from the middle: a car 20 away pulls it to that limit, one that is 0.05
    /// away is matched exactly.
    /// </summary>
    [Theory]
    [InlineData(-20, 3, -0.2f, 0)]
    [InlineData(20, 3, 0.2f, 0)]
    [InlineData(0.05f, 3.05f, 0.05f, 0.05f)]
    public void Eyes_follow_the_car_as_far_as_they_can(float x, float y, float lookX, float lookY)
    {
        var socket = _host.Root.Add("Socket", at: (0, 3));
        var pupil = socket.Add("Pupil");
        _host.Root.Add("Owl", new StalkingEye { eyes = [new(socket.Transform, pupil.Transform, 0.2f)] });
        _car.Transform.Position = (x, y);
        _host.Play(0.1f);

        Assert.InRange((pupil.Transform.LocalPosition - new Vector3(lookX, lookY)).Length, 0, 0.06f);
    }

    /// <summary>
    /// The limit for a cheer lies between 12 and 30 degrees and holds for both directions.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(12, false)]
    [InlineData(30, true)]
    [InlineData(-30, true)]
    public void The_driver_cheers_where_the_car_is_tilted(float angle, bool cheers)
    {
        var player = _host.Root.Add("Sounds", new SoundsPlayer());
        var cheer = SoundClip.FromSamples("cheer", new float[48000]);
        _host.Root.Add("Jump", at: (0, 3),
            new BoxCollider { Size = (4, 4), IsTrigger = true }, new Sound { clips = [cheer, cheer] }, new HeroJoySound { tilt = 0.2f });
        // The wheel carries the car's tag too and is turned by 90 degrees. As a level car must
        // raise no cheer, the wheel's own angle may not count.
        var wheel = _car.Add("FrontWheel", new CircleCollider());
        (wheel.Tag, wheel.Transform.Angle) = (ConstantsCars.Car, 90);
        _host.Frame();
        _car.Transform.Angle = angle;
        _car.Transform.Position = (-1, 3);
        _car.Get<Body>()!.Velocity = (10, 0);
        _host.Play(0.1f);

        Assert.Equal(cheers, player.Get<SoundSource>()!.IsPlaying);
    }

    [Fact]
    public void A_stalker_hunts_for_some_seconds_and_goes_home()
    {
        var bee = Hunt();
        // The hunt ends between 3.8 and 4.3 seconds after the car arrives; until then the bee
        // hangs below the car and trails 2 to 5 behind it.
        _host.Play(3.8f);
        Assert.Same(_car, bee.Parent);
        Assert.InRange(_car.Transform.Position.X - bee.Transform.Position.X, 2, 5);

        _host.Play(0.5f);
        Assert.Equal("Hive", bee.Parent!.Name);
        Assert.Equal(0, bee.Transform.Angles.Z);
    }

    [Fact]
    public void A_car_that_leaves_takes_no_stalker_along()
    {
        var loader = new GlobalSceneManager { _loadingScreen = _host.Root.Add("Screen") };
        _host.Root.Add("Loader", loader);
        var bee = Hunt();
        _host.Play(1);
        Assert.Same(_car, bee.Parent);

        loader.LoadScene("Elsewhere");
        // No frame passes between the call and this check: LoadScene itself must send the bee
        // home, or it would leave together with the car it hangs on.
        Assert.Equal("Hive", bee.Parent!.Name);
    }

    private SceneObject Hunt()
    {
        var bee = _host.Root.Add("Hive").Add("Bee", at: (0, 3), new CircleCollider { IsTrigger = true }, new Stalker());
        // One frame runs while the car is still far off; only then is it put onto the bee. The
        // meeting itself happens in the frames the caller plays.
        _host.Frame();
        _car.Transform.Position = (0, 3);
        _car.Get<Body>()!.Velocity = (10, 0);
        return bee;
    }
}

using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

/// <summary>Water and mud on the road.</summary>
public class PoolTests
{
    private const float Place = 100;

    private static readonly Curve _valley = new RoadPiece("Valley", PoolBed.Valley(at: Place)) { Sceneries = [] }.Heights;

    public static TheoryData<string, bool> CarsInBoth =>
        [.. CarTemplates.All.SelectMany(static model => (TheoryDataRow<string, bool>[])[new(model.Name, false), new(model.Name, true)])];

    [Theory]
    [MemberData(nameof(CarsInBoth))]
    public void Every_car_drives_through_and_also_out_of_the_middle(string car, bool isMud)
    {
        using var rig = new RoadRig(car, _valley.At, pieces: 2);
        AddToy(rig, isMud ? MudPool.Make : ReedPool.Make);
        rig.HoldRight();
        rig.PlayUntil(() => rig.Body.Position.X > Place + PoolBed.HalfLength, seconds: 15);
        rig.Release();

        rig.Car.Transform.Position = (Place, 2);
        rig.Body.Velocity = default;
        rig.Play(1);
        rig.HoldRight();
        rig.PlayUntil(() => rig.Body.Position.X > Place + PoolBed.HalfLength, seconds: 8);
        Assert.Empty(rig.Errors);
    }

    [Fact]
    public void A_finger_splashes_and_drives_on()
    {
        using var rig = new RoadRig(height: _valley.At, pieces: 2);
        var water = AddToy(rig, ReedPool.Make).GetBelow<WaterSurfaceSimulationCars>()!;
        rig.Car.Transform.Position = (Place - 25, 4);
        rig.Play(1);

        rig.Press(Camera.Main!.ToScreen(water.Transform.Position + new Vector3(4, -1)));
        rig.Frame();

        Assert.Single(water.Transform.Children);
        Assert.True(rig.Car.isPressedInCamera);
    }

    [Fact]
    public void Water_mud_and_gum_at_rest_make_no_garbage()
    {
        using var rig = new RoadRig(height: _valley.At, pieces: 2);
        AddToy(rig, ReedPool.Make);
        AddToy(rig, MudPool.Make);
        AddToy(rig, Puddles.Make);
        AddToy(rig, Goo.Make);
        rig.Play(3);
        Assert.Equal(0, Garbage.Of(() => rig.Play(0.5f)));
    }

    [Theory]
    [InlineData(40, 5)]
    [InlineData(21, 5)]
    [InlineData(-21, 5)]
    [InlineData(19, 0)]
    public void All_wheels_of_a_quick_car_share_one_splash_every_tenth_of_a_second(float speed, int splashes)
    {
        using var host = new TestHost();
        var made = 0;
        host.Root.Add("Pool", new WaterSurfaceSimulationCars
        {
            Size = (60, 4),
            Splash = new Template("Splash", () =>
            {
                made++;
                return new SceneObject("Splash");
            }),
        });
        var car = AddCar(host, at: (0, -1), "FrontWheel", "RearWheel");
        host.Frame();
        made = 0;
        for (var frame = 0; frame < 30; frame++)
        {
            car.Velocity = (speed, 0);
            host.Frame();
        }
        Assert.InRange(made, Math.Max(0, splashes - 1), splashes);
    }

    [Fact]
    public void Mud_never_cuts_one_splash_short_by_the_next()
    {
        using var host = new TestHost();
        SoundClip first = Clip("first"), second = Clip("second");
        var player = host.Root.Add("Mud", new SoundMudWater()).Get<SoundMudWater>()!;
        var source = player.Get<SoundSource>()!;

        player.PlaySplash(first);
        host.Play(0.1f);
        player.PlaySplash(second);
        Assert.Same(first, source.Clip);

        host.Play(0.15f);
        player.PlaySplash(second);
        Assert.Same(second, source.Clip);
    }

    [Theory]
    [InlineData("RearWheel", 6, true)]
    [InlineData("RearWheel", -10, true)]
    [InlineData("RearWheel", 5.9f, false)]
    [InlineData("rear wheel", 10, false)]
    public void A_puddle_splashes_under_quick_wheels(string part, float speed, bool splashes)
    {
        using var host = new TestHost();
        var splash = new ParticleEmitter { PlayOnEnable = false, Burst = 3 };
        var sound = new SoundSource { Clip = Clip("splash") };
        host.Root.Add("Puddle",
            new BoxCollider { IsTrigger = true }, splash, sound, new WaterParticles { splash = splash, soundFX = sound });
        AddCar(host, at: (MathF.Sign(speed) * -2, 0), part).Velocity = (speed, 0);

        host.Play(0.4f);

        Assert.Equal((splashes, splashes), (splash.Count > 0, sound.IsPlaying));
    }

    [Fact]
    public void At_night_a_puddles_first_drops_are_as_dim_as_all_others()
    {
        using var rig = new RoadRig(pieces: 2);
        var puddle = AddToy(rig, static _ => Puddles.Make(RoadStyle.Night)).GetBelow<WaterParticles>()!;
        puddle.splash.Emit(1);
        Assert.Equal(puddle.color, puddle.splash.Particles[0].Color);
    }

    private static SoundClip Clip(string name) => SoundClip.FromSamples(name, new float[48000]);

    private static Body AddCar(TestHost host, Vector3 at, params string[] wheels)
    {
        var car = new Body { GravityFactor = 0 };
        host.Root.Add("Car", at, car);
        foreach (var (i, wheel) in wheels.Index())
            car.SceneObject.Add(wheel, at: (i * 4, 0), new CircleCollider());
        return car;
    }

    private static SceneObject AddToy(RoadRig rig, Func<RoadStyle, SceneObject> make)
    {
        rig.LoadArt("cars/road", "cars/toys", "shared/particles");
        return Scenes.Active.Root.Add(make(RoadStyle.Day), at: (Place, _valley.At(Place)));
    }
}

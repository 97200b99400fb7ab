using Playhouse.Games.Cars;
using Playhouse.Games.Garage;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Cars;

/// <summary>What upgrades do in a race, and that they rest in the garage.</summary>
public sealed class LivingUpgradeTests : CarsGameTests
{
    /// <summary>In units. One that a child throws about lags for a frame.</summary>
    private const float LongestString = 3.5f;

    private static CarWheel Car => CarWheel.instance!;

    private static IEnumerable<Body> Bodies => Car.wheels.Select(static wheel => wheel.Connected!).Append(Car.rb2d);

    private static SceneObject Upgrades => Car.SceneObject.Child(ConstantsCars.Upgrades)!;

    [Fact]
    public void The_third_race_is_as_lively_and_as_loud_as_the_first_and_in_the_garage_all_rest()
    {
        Open(_garage);
        Dress();
        Running.Play(2);
        var strings = Scenes.Permanent.Root.Add("Strings", new StringWatch()).Get<StringWatch>()!;
        var resting = Poses();
        GoTo(_map);

        var first = Race();
        Finish();
        Assert.Equal(resting, Poses());
        GoTo(_map);
        Race();
        Running.Storm(1000);
        Running.Tap(Director.Corner.Button);
        PlayUntil(() => Running.IsIn(_garage) && !Running.IsCovered);
        Running.Play(2);
        Assert.Equal(resting, Poses());
        GoTo(_map);
        var third = Race();
        Assert.InRange(first.Loud, 1, 10);
        Assert.Equal(first.Lively, third.Lively);
        Assert.Equal(first.Loud, third.Loud, 0.001f);
        Assert.InRange(strings.Longest, 1, LongestString);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("Taxi")]
    [InlineData("Snail")]
    [InlineData("FrogTruck")]
    public void No_upgrade_changes_how_a_car_drives(string car)
    {
        Assert.Equal(Drive(hasUpgrades: false), Drive(hasUpgrades: true));

        Vector2 Drive(bool hasUpgrades)
        {
            using var rig = new RoadRig(car, x => 3 * MathF.Sin(x / 20));
            foreach (var template in UpgradeTemplates.AsTemplates)
                template.Register();
            if (hasUpgrades)
                Dress();
            rig.HoldRight();
            rig.Play(6);
            rig.HoldLeft();
            rig.Play(1);
            return rig.Body.Position;
        }
    }

    [Fact]
    public void No_string_crosses_the_picture_while_balloons_are_thrown_about_and_fly_off()
    {
        Running.Games = [FittingRoom.Module("Cars/Taxi")];
        Open(FittingRoom.Key);
        Running.Play(2.5f);
        var strings = Scenes.Permanent.Root.Add("Strings", new StringWatch()).Get<StringWatch>()!;
        var platform = UpgradeDepartment.Instance!.GetUpgradesPlatform("Balloon")!;
        for (var i = 0; i < 4; i++)
        {
            var balloon = platform.SceneObject.GetBelow<DragableUpgrade>()!;
            Running.Press(At(balloon.Get<Collider>()!.WorldBounds.Center));
            foreach (var corner in (Vector2[])[(100, 100), (1800, 1000), (100, 1000), (1800, 100)])
                Running.Move(corner, seconds: 0.05f);
            Running.Move(At((i - 1.5f, 1)));
            Running.Release();
            Running.Play(2.5f);
        }
        Assert.Equal(3, CarView.instance!.upgrades.Count);
        Assert.InRange(strings.Longest, 1, LongestString);
    }

    [Theory]
    [InlineData(12, true, true)]
    [InlineData(8, true, false)]
    [InlineData(30, false, false)]
    public void A_parachute_opens_when_the_car_brakes_at_speed(float speed, bool brakes, bool opens)
    {
        using var kept = new KeptCar();
        var parachute = PutOn(kept, "Default/parachute");
        SetSpeed((speed, 0));
        kept.Drive.breaks = brakes;
        kept.Play(0.1f);
        Assert.Equal(opens, parachute.Find("Canopy")!.Active);
    }

    [Theory]
    [InlineData(2000, 30, 1)]
    [InlineData(2000, 15, 0.5f)]
    [InlineData(2000, -60, -1)]
    [InlineData(600, 12, 1)]
    [InlineData(1060, 12, 1)]
    [InlineData(1700, 12, 0.4f)]
    public void Rockets_burn_as_strongly_as_the_car_is_fast(float motor, float speed, float power)
    {
        using var kept = new KeptCar();
        kept.Drive.maxSpeed = motor;
        var rocket = PutOn(kept, "Default/rocket-red").GetBelow<Rockets>()!;
        SetSpeed((speed, 0));
        kept.Play(0.1f);
        Assert.Equal(power, rocket.power, 0.05f);
        Assert.NotNull(Scenes.Find("rocket-flame"));
    }

    [Fact]
    public void However_lively_they_are_upgrades_make_no_garbage()
    {
        Open(_garage);
        Dress();
        GoTo(_race);
        PlayUntil(() => Car.Get<CarSounds>()!._startedEngine);
        // In the air: the solver makes some wherever a wheel comes to another edge.
        Car.Transform.Position += (0, 30, 0);
        foreach (var body in Bodies)
            body.GravityFactor = 0;
        SetSpeed((30, -3));
        Running.Play(3);

        Assert.Equal(0, Garbage.Of(() => Running.Play(0.2f)));
    }

    [Fact]
    public void A_toy_box_rests_in_the_garage_of_the_city_too()
    {
        Open(ConstantsCars.GetScenePathByName("Garage_City"));
        Running.Play(1);
        Dress();
        Running.Play(0.1f);
        Assert.False(Upgrades.GetBelow<BoxShake>()!.anim.Enabled);
    }

    private static void SetSpeed(Vector2 speed)
    {
        foreach (var body in Bodies)
            body.Velocity = speed;
    }

    /// <summary>On a car that comes into a race.</summary>
    private static SceneObject PutOn(KeptCar kept, string upgrade)
    {
        var template = UpgradeTemplates.AsTemplates.Single(known => known.Key == UpgradeTemplates.Path + upgrade);
        template.Register();
        var made = Templates.Find(template.Key)!.MakeWithArt(kept.View.SceneObject);
        kept.Frame();
        kept.ComeTo("City");
        return made;
    }

    private static void Dress() => Director.DressedCar.PutUpgradesOn(CarView.instance!);

    private void GoTo(string scene)
    {
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(scene);
        PlayUntil(() => Running.IsIn(scene) && !Running.IsCovered);
        Running.Play(2);
    }

    /// <summary>What moves and sparkles as the car falls and drives, and for how many seconds upgrades are heard while it stands.</summary>
    private (string Lively, float Loud) Race()
    {
        GoTo(_race);
        PlayUntil(() => Car.Get<CarSounds>()!._startedEngine);
        var (lively, loud) = (new SortedSet<string>(), 0f);
        Watch(10, () => loud += SoundsPlayer.instance!.Get<SoundSource>()!.IsPlaying ? 0.1f : 0);
        // A box spills as it falls.
        Car.Transform.Position += (0, 15, 0);
        Running.Press((1900, 200));
        Watch(4, () => lively.UnionWith(
            from part in Upgrades.GetAllBelow<Component>()
            where part is Animator { Enabled: true } or ParticleEmitter { Count: > 0 } or TrailRenderer { Enabled: true }
            select part.SceneObject.Path));
        Running.Release();
        return (string.Join('\n', lively), loud);
    }

    private void Finish()
    {
        Car.Transform.Position = (8 * RoadPiece.Length - 20, 4);
        PlayUntil(() => EndOfRace.instance != null);
        Running.Press((1900, 200));
        PlayUntil(() => Running.IsIn(_garage) && !Running.IsCovered, seconds: 40);
        Running.Release();
        Running.Play(2);
    }

    /// <summary>How every active part of the upgrades stands, to a tenth of a unit and five degrees.</summary>
    private static string Poses()
    {
        return string.Join('\n', Upgrades.GetAllBelow<Transform>().Select(static part => string.Join(' ', part.SceneObject.Path,
            Tenths(part.LocalPosition.X), Tenths(part.LocalPosition.Y), Tenths(part.Scale.X), (int)Calc.AngleBetween(0, part.Angle) / 5)));

        static int Tenths(float value) => (int)MathF.Round(value * 10);
    }

    /// <summary>Measures the strings of all balloons as they are drawn.</summary>
    [HookOrder(int.MaxValue)]
    private sealed class StringWatch : Component
    {
        public float Longest { get; private set; }

        protected override void OnLateFrame()
        {
            foreach (var line in Scenes.FindAll<CableComponent>().Select(static cable => cable.line!).Where(static line => line.Enabled))
                foreach (var point in line.Points)
                    Longest = MathF.Max(Longest, Vector3.Distance(line.Points[0], point));
        }
    }
}

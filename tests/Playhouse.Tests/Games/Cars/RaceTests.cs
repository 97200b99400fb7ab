using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Cars;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Games.Cars;

/// <summary>The race, from its start to the garage.</summary>
public sealed class RaceTests : CarsGameTests
{
    private static Body Car => CarWheel.instance!.rb2d;

    private static Texture? ShownPhoto => EndOfRace.instance?._screenShotImage.Texture;

    [Fact]
    public void A_finger_at_the_right_edge_brings_the_car_to_the_photo_and_the_garage()
    {
        Open(_race);
        Running.Press((1900, 200));
        Running.Play(5);
        var start = Clock.Time;
        PlayUntil(() => EndOfRace.instance is { isFinished: true }, seconds: 60);
        Assert.InRange(Clock.Time - start, 25, 45);
        Running.Release();
        PlayUntil(() => Scenes.Find<FinishFirework>()!.particles.Any(static firework => firework.Particles.Length > 0));
        PlayUntil(() => HeroAnimation.instance!.heroAnimator.IsIn("JumpOut"));

        PlayUntil(() => ShownPhoto != null);
        Assert.Equal((1024, 768), (ShownPhoto!.Width, ShownPhoto.Height));
        Assert.All(FinishFireworks2.instance!.partciles, static firework => Assert.True(firework!.Active));
        AssertIsInPhoto(Car.SceneObject.Get<Collider>()!.WorldBounds);
        AssertIsInPhoto(HeroAnimation.instance!.SceneObject.GetBelow<HeroHeadAnimation>()!.Get<Collider>()!.WorldBounds);

        PlayUntil(() => Running.IsIn(_garage));
        Running.Play(2);
        Assert.Same(Car.SceneObject, HeroAnimation.instance!.SceneObject.Parent!.Parent!.Parent);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(22, 42, 25, 5)]         // under the ceiling, and still rising
    [InlineData(52, 30, 30, 0)]         // already behind the line
    [InlineData(42, 5, -8, 0)]          // beyond the line and rolling back
    [InlineData(28, 3, 0, 0)]           // put on the line, at rest
    public void However_the_car_comes_to_the_finish_the_race_ends_with_a_photo(float x, float y, float speed, float rise)
    {
        Open(_race);
        Running.Play(5);
        var finish = 8 * RoadPiece.Length;
        PutCar(finish - 60);
        PlayUntil(() => EndOfRace.instance != null);
        Running.Play(0.5f);

        Car.SceneObject.Transform.Position = (finish + x, y);
        Car.Velocity = (speed, rise);

        PlayUntil(() => ShownPhoto != null, seconds: 25);
        AssertIsInPhoto(Car.SceneObject.Get<Collider>()!.WorldBounds);
        PlayUntil(() => Running.IsIn(_garage));
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("Snail")]
    [InlineData("FireEngine")]
    public void The_driver_is_photographed_before_his_cars_front_however_long_it_is(string car)
    {
        Open(GlobalSceneManager.Menu);
        DefaultCar.Choose(car);
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(_race);
        BeAtFinish(0);
        PlayUntil(() => ShownPhoto != null);

        var body = Car.SceneObject.Get<Collider>()!.WorldBounds;
        AssertIsInPhoto(body);
        var driver = HeroAnimation.instance!.Get<Collider>()!.WorldBounds;
        Assert.InRange(Camera.Main!.ToViewport(driver.Min).X - Camera.Main.ToViewport(body.Max).X, 0, 0.1f);
    }

    [Theory]
    [InlineData("Taxi")]
    [InlineData("FrogTruck")]
    [InlineData("FireEngine")]
    public void From_the_line_to_its_stop_the_wheels_stay_in_their_arches(string car)
    {
        Open(GlobalSceneManager.Menu);
        DefaultCar.Choose(car);
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(_race);
        PlayUntil(() => TracksGenerator.instance is { IsReady: true });
        Running.Play(5);
        var arches = WheelPlaces();
        PutCar(8 * RoadPiece.Length - 60);
        // In the sky nothing else answers.
        Running.Press((1900, 1000));
        PlayUntil(() => EndOfRace.instance is { isFinished: true });
        Running.Release();

        var farthest = 0f;
        for (var frame = 0; frame < 300; frame++)
        {
            Running.Frame();
            farthest = MathF.Max(farthest, WheelPlaces().Zip(arches, static (now, arch) => MathF.Abs(now - arch)).Max());
        }
        Assert.InRange(farthest, 0, 0.1f);
        Assert.Equal(0, Car.Velocity.X, 0.1f);

        static float[] WheelPlaces() =>
            [.. CarWheel.instance!.wheels.Select(static wheel => Car.Transform.ToLocal(wheel.Connected!.Transform.Position).X)];
    }

    [Fact]
    public void A_finger_that_presses_while_the_engine_starts_rocks_the_car_until_it_drives()
    {
        Open(_race);
        PlayUntil(() => TracksGenerator.instance is { IsReady: true });
        Running.Play(1);
        Assert.Equal(0, Car.Angle, 0.1f);

        Running.Press(new Place(RaceHint.Place));
        Running.Play(0.2f);
        Assert.InRange(Car.Angle, 1, 15);
        Assert.Equal(0, Car.Velocity.X, 0.5f);

        PlayUntil(() => Car.Velocity.X > 10);
        Assert.Null(Scenes.Find("Go"));
    }

    [Fact]
    public void A_mere_tap_at_the_green_button_drives_a_little_way()
    {
        Open(_race);
        PlayUntil(() => Scenes.Find("Go") != null);
        var start = Car.Position.X;
        Running.Tap(new Place(RaceHint.Place));
        Running.Play(3);
        Assert.InRange(Car.Position.X - start, 5, 40);
        Assert.DoesNotContain(CarWheel.instance!.wheels, wheel => wheel.UsesMotor);
    }

    [Fact]
    public void A_standing_car_rocks_under_a_tap_and_each_tap_ahead_brings_it_over_its_slope()
    {
        Open(_race);
        PlayUntil(() => Scenes.Find("Go") != null);
        Running.Tap(At(Car.Position + (-1.5f, 0.8f)));
        PlayUntil(() => MathF.Abs(Car.AngularVelocity) > 20, seconds: 0.3f);

        for (var tap = 0; tap < 5; tap++)
        {
            var start = Car.Position.X;
            Running.Tap(new Place(RaceHint.Place));
            Running.Play(11);
            Assert.True(Car.Position.X > start + 20, $"From {start} to {Car.Position.X}");
        }
    }

    [Fact]
    public void Beside_a_finger_that_moves_nothing_the_hand_lifts_and_presses_anew()
    {
        Open(_race);
        var hint = Scenes.Find<RaceHint>()!;
        PlayUntil(() => Scenes.Find("Go") != null);
        Running.Press((Screen.Width / 2, 360));
        for (var press = 0; press < 2; press++)
        {
            PlayUntil(() => hint._press.Active);
            PlayUntil(() => !hint._press.Active);
            Assert.Equal(1, hint._hand.Alpha);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void To_whoever_keeps_pressing_the_car_or_left_of_it_at_the_start_the_hand_comes_and_stays(bool isOnCar)
    {
        Open(_race);
        Running.Play(5);
        for (var press = 0; press < 8; press++)
        {
            Running.Press(isOnCar ? At(Car.Position) : (90, 330));
            Running.Play(4);
            Running.Release();
            Running.Play(1);
            Assert.True(press < 3 || Scenes.Find<HintHand>() is { IsGesturing: true });
        }
    }

    [Fact]
    public void Whoever_has_driven_and_lifts_the_car_for_fun_needs_no_hand()
    {
        Open(_race);
        Running.Play(5);
        Running.Press((1800, 400));
        Running.Play(8);
        Running.Release();
        Running.Play(3);
        for (var lift = 0; lift < 8; lift++)
        {
            Running.Carry(At(Car.Position), (480, 900));
            Watch(0.4f, AssertIsAlone);
            Running.Release();
            Watch(1.2f, AssertIsAlone);
        }

        static void AssertIsAlone() => Assert.Equal(0, Scenes.Find<HintHand>()!.Alpha);
    }

    [Fact]
    public void Whoever_drives_back_needs_no_hand()
    {
        Open(_race);
        Running.Play(5);
        Running.Press((1900, 200));
        PlayUntil(() => Car.Position.X > 500, seconds: 40);
        Running.Release();
        PlayUntil(() => Car.Velocity.X < 3, seconds: 30);
        Running.Press((100, 200));
        PlayUntil(() => Car.Velocity.X < -5);
        Watch(12, () => Assert.Equal(0, Scenes.Find<HintHand>()!.Alpha));
        Assert.True(Car.Velocity.X < -5);
    }

    [Theory]
    [InlineData("Taxi", 1900, 1)]
    [InlineData("Taxi", 10, -1)]
    [InlineData("FireEngine", 10, -1)]
    public void A_car_that_is_carried_to_a_side_goes_on_that_way_and_needs_no_hand(string car, float side, float way)
    {
        Open(GlobalSceneManager.Menu);
        DefaultCar.Choose(car);
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(_race);
        PlayUntil(() => TracksGenerator.instance is { IsReady: true });
        Running.Play(5);
        PutCar(400);
        Running.Play(1);
        Running.Carry(At(Car.Position), (side, 450));
        Running.Play(2);
        var start = Car.Position.X;
        Watch(12, () => Assert.Equal(0, Scenes.Find<HintHand>()!.Alpha));
        Assert.True((Car.Position.X - start) * way > 30, $"From {start} to {Car.Position.X}");
    }

    [Fact]
    public void The_hand_that_comes_back_on_the_way_brings_its_button_along_and_stays_until_the_car_gets_on()
    {
        Open(_race);
        Running.Play(5);
        Running.Press(new Place(RaceHint.Place));
        PlayUntil(() => Scenes.Find("Go") == null);
        Running.Release();

        PlayUntil(() => Scenes.Find<HintHand>() is { Alpha: 1 });
        Running.Play(0.1f);
        Assert.NotNull(Scenes.Find("Go"));
        var start = Car.Position.X;
        Running.Press(new Place(RaceHint.Place));
        PlayUntil(() => Scenes.Find("Go") == null);
        Assert.True(Car.Position.X > start + 20);
    }

    [Fact]
    public void At_the_finish_car_and_photo_answer_a_finger()
    {
        Open(_race);
        BeAtFinish(3);
        Running.Tap(At(Car.Position));
        Assert.InRange(Car.AngularVelocity, 10, 90);

        PlayUntil(() => ShownPhoto != null);
        Running.Play(1.5f);
        Running.Tap((960, 540));
        Assert.True(Scenes.Find("Trip photo")!.Get<TouchReaction>()!.Voice.IsPlaying);
    }

    [Fact]
    public void Back_at_any_moment_of_the_finish_leads_to_the_garage_and_leaves_nothing() =>
        AssertLeavesNothing(_race, [.. ((float[])[0, 2.5f, 5, 7, 9, 11]).Select(moment => (Action)(() => BeAtFinish(moment)))]);

    [Theory]
    [InlineData(0.1f)]
    [InlineData(7)]
    public void After_a_race_that_was_left_the_car_rests_with_its_driver_and_no_late_timer_leads_away(float moment)
    {
        Open(_race);
        BeAtFinish(moment);

        Running.Tap(Director.Corner.Button);

        PlayUntil(() => Running.IsIn(_garage));
        Running.Play(14);
        Assert.True(Running.IsIn(_garage));
        Assert.DoesNotContain(CarWheel.instance!.wheels, wheel => wheel.UsesMotor);
        Assert.Same(Car.SceneObject, HeroAnimation.instance!.SceneObject.Parent!.Parent!.Parent);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("Nowhere")]
    [InlineData("Broken")]
    public void A_finish_that_can_not_be_made_leads_back_to_the_map(string finish)
    {
        Open(_race);
        var broken = new Template("Broken", () => throw new InvalidOperationException("It has no line"));
        UserPreferences.Instance.currentGameLocation = finish == "Nowhere" ? null : broken;
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(_race);

        PlayUntil(() => Running.IsIn(_map) && !Running.IsCovered);

        Assert.Contains(Running.Host.Errors, error => error.Contains("back to the map"));
    }

    /// <summary>Over any hill that may lie there.</summary>
    private void PutCar(float x)
    {
        // Twice, as the first time it may be set back, where there is no road yet.
        for (var i = 0; i < 2; i++)
        {
            Car.SceneObject.Transform.Position = (x, 12);
            Running.Frame();
        }
    }

    private void BeAtFinish(float seconds)
    {
        PlayUntil(() => TracksGenerator.instance is { IsReady: true });
        PutCar(8 * RoadPiece.Length - 20);
        Running.Play(0.1f);
        Car.SceneObject.Transform.Position = (8 * RoadPiece.Length + 20, 4);
        Car.Velocity = (30, 0);
        PlayUntil(() => EndOfRace.instance is { isFinished: true });
        Running.Play(seconds);
    }

    private static void AssertIsInPhoto(Bounds thing)
    {
        var camera = Camera.Main!;
        // The photo is narrower than the screen.
        var margin = (1 - 4 / 3f / (16 / 9f)) / 2;
        foreach (var corner in (Vector3[])[thing.Min, thing.Max])
        {
            var at = camera.ToViewport(corner);
            Assert.InRange(at.X, margin, 1 - margin);
            Assert.InRange(at.Y, 0, 1);
        }
    }
}

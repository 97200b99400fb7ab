using Playhouse.Games.Cars;
using Playhouse.Games.Garage;

namespace Playhouse.Tests.Games.Cars;

/// <summary>Whom and what the car meets along the road.</summary>
public sealed class RoadPropTests : IDisposable
{
    private const float Place = 140;
    private const float FullSpeed = 42;

    private static readonly Dictionary<string, Func<SceneObject>> _toys = new()
    {
        ["balloons"] = BalloonRow.Make,
        ["bridge"] = () => BridgeScenery.Make(RoadStyle.Day),
        ["cake"] = CreamCake.Make,
        ["carousel"] = Carousel.Make,
        ["dandelions"] = DandelionPatch.Make,
        ["egg"] = HatchingEgg.Make,
        ["flags"] = FlagRow.Make,
        ["gifts"] = GiftHeap.Make,
        ["ghosts"] = LanternLine.MakeGhosts,
        ["house"] = ToyHouse.Make,
        ["lanterns"] = LanternLine.MakePaper,
        ["maple"] = MapleTree.Make,
        ["mole"] = MoleHill.Make,
        ["pigeons"] = PigeonFlock.Make,
        ["pumpkins"] = LaughingPumpkins.Make,
        ["shooting stars"] = ShootingStars.Make,
        ["sign"] = WobblySign.Make,
        ["stars"] = StarArc.Make,
        ["stones"] = SingingStones.Make,
        ["surprise"] = SurpriseBox.Make,
    };

    private static readonly string[] _folders =
        ["cars/road", "cars/toys", "cars/exhaust", "cars_night/road", "shared/particles", "shared/balloon"];

    private readonly RoadRig _rig = new(hasDriver: true);
    private readonly SoundSource _sounds;

    public RoadPropTests() => _sounds = Scenes.Active.Root.Add("Sounds", new SoundsPlayer()).Get<SoundSource>()!;

    public static TheoryData<string> Toys => [.. _toys.Keys];

    public void Dispose() => _rig.Dispose();

    [Theory]
    [MemberData(nameof(Toys))]
    public void Each_is_heard_before_a_car_at_full_speed_has_passed_it(string name)
    {
        var voices = Add(name).GetAllBelow<SoundSource>(Search.All).Append(_sounds).ToArray();
        _rig.PutCar(Place - 60);
        var isHeard = false;

        DriveTo(Place, () => isHeard |= Array.Exists(voices, static voice => voice is { IsPlaying: true, Volume: > 0 }));

        Assert.True(isHeard);
    }

    [Theory]
    [InlineData("pigeons")]
    [InlineData("pumpkins")]
    public void What_rests_until_the_car_comes_answers_a_finger_aloud(string name)
    {
        var toy = Add(name);
        _rig.PutCar(Place - 45);
        var one = toy.GetBelow<PlayAnimation>()!.SceneObject;

        _rig.Press(Camera.Main!.ToScreen(one.GetBelow<Figure>()!.Get<Collider>()!.WorldBounds.Center));
        _rig.Frame();

        Assert.Equal((true, true), (one.Get<Animator>()!.Enabled, toy.Get<SoundSource>()!.IsPlaying));
    }

    [Fact]
    public void Lanterns_stay_on_their_strings_however_often_their_road_comes()
    {
        var line = Add("lanterns");
        var lanterns = line.GetAllBelow<AnimationChinaLightern>();
        for (var visit = 0; visit < 3; visit++)
        {
            _rig.Play(3);
            Assert.All(lanterns, static lantern => Assert.InRange(lantern.Transform.LocalPosition.Y, -1.2f, 1.2f));
            line.Active = false;
            _rig.Play(2);
            line.Active = true;
        }
    }

    [Fact]
    public void None_makes_garbage_while_it_moves()
    {
        foreach (var name in _toys.Keys)
            Add(name);
        _rig.PutCar(Place - 12);
        // Until the car has stopped rocking.
        _rig.Play(1);

        Assert.Equal(0, Garbage.Of(() => _rig.Play(0.1f)));
    }

    [Fact]
    public void The_driver_gets_his_share_of_a_cake_and_there_is_another_one_later()
    {
        var top = Add("cake").Find("tier-3")!.Transform;
        var stood = top.Position;
        _rig.PutCar(Place - 30);

        DriveTo(Place + 5);
        Assert.True(HeroAnimation.instance!.heroAnimator.IsIn("Cake"));
        Assert.True(top.Position.X > stood.X + 5);

        _rig.Play(6);
        Assert.InRange((top.Position - stood).Length, 0, 0.01f);
        Assert.Equal(1, top.Scale.X, 0.01f);
    }

    [Theory]
    [InlineData(0, 10, 0.5f)]
    [InlineData(20, 10, 1)]
    [InlineData(-20, -10, 0)]
    public void A_sign_and_flags_lean_by_the_cars_way_and_stand_up_again(float speed, float angle, float wind)
    {
        var (sign, flags) = (Add("sign").Transform, Add("flags").Get<Animator>()!);
        _rig.Body.Velocity = (speed, 0);
        StandBeside(0.31f);
        Assert.Equal(wind, flags.GetFloat("value"), 0.05f);
        StandBeside(0.7f);
        Assert.Equal(angle, (sign.Angle + 180) % 360 - 180, 1.5f);

        _rig.PutCar(Place - 60);
        _rig.Play(2);
        Assert.Equal((0, 0.5f), (sign.Angle, flags.GetFloat("value")));

        void StandBeside(float seconds) => _rig.Watch(seconds, () => _rig.Body.Position = (Place - 15, 3));
    }

    [Fact]
    public void A_dandelion_loses_its_seeds_once_and_grows_new_ones()
    {
        var fluff = Add("dandelions").Find("fluff")!;
        var seeds = fluff.GetAbove<Dandelion>()!.dandelionParticle;
        for (var round = 0; round < 2; round++)
        {
            _rig.PutCar(Place - 15);
            Assert.Equal((false, 12), (fluff.Active, seeds.Count));
            _rig.Play(3);
            _rig.PutCar(Place - 60);
            _rig.PutCar(Place - 15);
            Assert.Equal((false, 0), (fluff.Active, seeds.Count));
            _rig.PutCar(Place - 60);
            _rig.Play(6);
            Assert.True(fluff.Active);
        }
    }

    [Fact]
    public void All_toys_of_a_house_come_out_for_a_quick_car_and_go_in_again()
    {
        var toys = Add("house").Get<Animator>()!.Layers.Skip(1);
        _rig.PutCar(Place - 60);
        DriveTo(Place - 10);
        _rig.PutCar(Place - 10);
        Assert.All(toys, toy => Assert.Equal(1, toy.Weight));

        DriveTo(Place + 40);
        _rig.Play(0.8f);
        Assert.All(toys, toy => Assert.Equal(0, toy.Weight));
    }

    [Fact]
    public void A_bridge_creaks_as_long_as_the_car_is_on_it()
    {
        var creaking = Add("bridge").GetBelow<BridgeParticlesController>()!;
        var sound = creaking.Get<SoundSource>()!;
        _rig.PutCar(Place + 30);
        _rig.Play(1);
        Assert.InRange(sound.Volume, 0.4f, 0.43f);
        Assert.All(creaking._particles, dust => Assert.True(dust.Count > 0));

        _rig.PutCar(Place - 60);
        _rig.Play(2);
        Assert.Equal((0, false), (sound.Volume, sound.IsPlaying));
        Assert.All(creaking._particles, dust => Assert.Equal(0, dust.Count));
    }

    [Theory]
    [InlineData(-10, 1)]
    [InlineData(10, -1)]
    public void A_shooting_star_falls_on_ahead_of_the_car(float from, int way)
    {
        var star = Add("shooting stars").GetBelow<FallingStar>()!;
        star.Get<BoxCollider>()!.Size = (40, 60);
        _rig.Car.Transform.Position = (Place + from, 3);
        _rig.Play(1.3f);

        Assert.Equal(way * star._xEndPosition, star.Transform.LocalPosition.X, 0.1f);
    }

    [Fact]
    public void A_shooting_star_falls_also_while_the_camera_climbs()
    {
        var star = Add("shooting stars").GetBelow<FallingStar>()!;
        _rig.Car.Transform.Position = (Place - 10, 4);
        _rig.PlayUntil(() => !star.Get<Collider>()!.Enabled);
        var camera = Camera.Main!.Transform;
        var (eye, height) = (camera.Position.Y, star.Transform.Position.Y);
        for (var i = 0; i < 10; i++)
        {
            _rig.Body.Velocity = (0, 40);
            _rig.Play(0.05f);
            Assert.InRange(star.Transform.Position.Y, height - 1, height - 0.1f);
            height = star.Transform.Position.Y;
        }
        Assert.True(camera.Position.Y > eye + 10);
    }

    [Fact]
    public void A_star_is_caught_once_and_others_go_on_swinging_when_their_road_comes_again()
    {
        var arc = Add("stars");
        var (caught, left) = (arc.Child(0), arc.Child(4));
        _rig.PutCar(Place - 12);
        Assert.False(caught.Get<StarOnRoad>()!.star.Active);

        _rig.PutCar(Place - 60);
        (arc.Active, arc.Active) = (false, true);
        var swings = left.Get<StarOnRoad>()!.star.Transform;
        var angle = swings.Angle;
        _rig.Play(0.3f);
        Assert.NotEqual(angle, swings.Angle);
        Assert.False(caught.Get<StarOnRoad>()!.star.Active);

        _rig.Play(3);
        Assert.Equal(4, arc.Transform.Children.Count);
    }

    private SceneObject Add(string name)
    {
        _rig.LoadArt(_folders);
        return Scenes.Active.Root.Add(_toys[name](), at: (Place, 0));
    }

    private void DriveTo(float x, Action? step = null) => _rig.Watch((x - _rig.Body.Position.X) / FullSpeed, () =>
    {
        _rig.Body.Velocity = (FullSpeed, 0);
        step?.Invoke();
    });
}

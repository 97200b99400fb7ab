using Playhouse.Gameplay;
using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

/// <summary>What lives along the road, and answers to the car.</summary>
public sealed class RoadsideTests : IDisposable
{
    private const float Place = 100;

    private static readonly Curve _level = new((0, 0));

    private readonly RoadRig _rig = new();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void A_hill_is_open_while_any_part_of_the_car_is_in_it()
    {
        var front = Add(CaveScenery.Make).Child("Front")!.Get<SpriteRenderer>()!;

        AssertAlpha(1, at: Place - 20);
        AssertAlpha(0, at: Place - 3);
        AssertAlpha(0, at: Place + CaveScenery.Length + 3);
        AssertAlpha(0, at: Place + 1);
        AssertAlpha(1, at: Place - 20);
        AssertAlpha(0, at: Place + 20);
        AssertAlpha(1, at: Place + CaveScenery.Length + 10);

        void AssertAlpha(float alpha, float at)
        {
            _rig.PutCar(at);
            Assert.Equal(alpha, front.Color.A, 0.01f);
        }
    }

    [Fact]
    public void A_bee_follows_the_car_for_a_while_and_waits_at_home_when_its_road_comes_again()
    {
        var piece = Add(CuriousBee.Make);
        var bee = piece.Child("Bee")!;
        var home = bee.Transform.Position;

        for (var race = 0; race < 2; race++)
        {
            _rig.PutCar(Place + 12);
            Assert.Same(_rig.Car.SceneObject, bee.Parent);
            _rig.Play(4);
            Assert.Same(piece, bee.Parent);

            _rig.PutCar(Place - 40);
            piece.Active = false;
            piece.Active = true;
            Assert.Equal(home, bee.Transform.Position);
        }
    }

    [Fact]
    public void A_zone_switched_off_around_the_car_notices_it_again()
    {
        var (entered, left) = (0, 0);
        var area = Add(() => CarTriggerZone.Make(0, 5, () => entered++));
        area.Get<CarTriggerZone>()!._left.Add(() => left++);

        for (var race = 1; race <= 2; race++)
        {
            _rig.PutCar(Place + 2);
            Assert.Equal(race, entered);
            area.Active = false;
            _rig.PutCar(Place - 30);
            area.Active = true;
            _rig.Play(0.2f);
        }

        _rig.PutCar(Place + 2);
        _rig.PutCar(Place - 30);
        Assert.Equal((3, 1), (entered, left));
    }

    [Theory]
    [InlineData(900, true)]
    [InlineData(150, false)]            // behind the corner's button
    public void An_airship_answers_a_finger_and_leaves_the_corner_to_its_button(float x, bool answers)
    {
        var ship = Add(Airship.Make);
        var pixel = new Vector2(x, Screen.Height - 150);
        ship.Transform.Position = Camera.Main!.ToWorld(pixel);

        _rig.Press(pixel);

        Assert.Equal(answers, ship.GetBelow<TouchReaction>()!.Voice.IsPlaying);
    }

    [Theory]
    [InlineData("Owl's valley", 1)]
    [InlineData("Watchers' wood", 1)]
    [InlineData("Pond", 0)]
    [InlineData("Cave", 1)]
    [InlineData("Bridge", 1)]
    [InlineData("Hills", 0)]
    [InlineData("Airship's plain", 2, 0)]
    public void What_lives_along_the_road_answers_a_finger_which_drives_on(string piece, int toy, float carPastIt = 14)
    {
        var known = RoadPieces.All.Single(known => known.Name == piece).Toys[0][toy];
        var creature = Add(() => known.Make(RoadStyle.Day, _level)).GetAllBelow<TouchReaction>()[0];
        _rig.PutCar(Place + carPastIt);
        _rig.Play(1);

        _rig.Press(Camera.Main!.ToScreen(creature.Get<Collider>()!.WorldBounds.Center));

        Assert.True(creature.Voice.IsPlaying);
        _rig.Play(0.2f);
        Assert.True(_rig.Car.isPressedInCamera);
        Assert.False(_rig.Car.isDragging);
    }

    [Theory]
    [InlineData("penguin", 0.5f, 0.8f)]
    [InlineData("egg", 0.5f, 0.7f)]
    [InlineData("piglet", 0.5f, 0.8f)]
    public void A_figure_answers_wherever_it_is_seen(string name, float x, float y)
    {
        _rig.LoadArt("cars/toys", "cars_winter/figures", "cars_winter/props", "cars/any-road");
        var thing = Add(name switch
        {
            "penguin" => PenguinOnLane.Make,
            "egg" => HatchingEgg.Make,
            _ => () => MudPool.Make(RoadStyle.Day),
        });
        var figure = thing.GetBelow<TouchReaction>()!;
        _rig.PutCar(Place - 20);
        var seen = figure.SceneObject.PictureBounds();

        _rig.Press(Camera.Main!.ToScreen(seen.Min + Vector3.Scale(seen.Size, (x, y, 0))));

        Assert.True(figure.Voice.IsPlaying);
    }

    [Theory]
    [InlineData(-55, "0")]
    [InlineData(20, "0")]
    [InlineData(48, "1")]
    [InlineData(145, "1")]
    [InlineData(155, "")]
    public void A_finger_beside_small_things_touches_the_nearest(float pixels, string touched)
    {
        Scenes.Active.Root.Add(new NearTouches());
        _rig.PutCar(Place - 20);
        _rig.Play(2);
        var told = "";
        var unit = Camera.Main!.ToScreen((Place + 1, 8)).X - Camera.Main.ToScreen((Place, 8)).X;
        foreach (var i in (int[])[0, 1])
        {
            var reaction = new TouchReaction { _reaction = () => told += i };
            Scenes.Active.Root.Add($"{i}", at: (Place + i * 90 / unit, 8), new BoxCollider { Size = Vector2.One * (30 / unit) }, reaction);
        }

        _rig.Press(Camera.Main.ToScreen((Place, 8)) + (pixels, 0));

        Assert.Equal(touched, told);
    }

    [Fact]
    public void A_school_rings_once_for_a_car_with_all_its_wheels()
    {
        var bell = Add(() => RoadVoices.Of("house-school")!).Get<SoundSource>()!;
        _rig.PutCar(Place - 25);
        _rig.Body.Velocity = (15, 0);
        var heard = 0.0;
        _rig.Watch(1.5f, () =>
        {
            Assert.True(!bell.IsPlaying || bell.Position >= heard);
            heard = Math.Max(heard, bell.Position);
        });
        Assert.True(heard > 0);
    }

    [Fact]
    public void What_lives_along_the_road_makes_no_garbage()
    {
        foreach (var make in (Func<SceneObject>[])
            [
                CaveScenery.Make, () => BridgeScenery.Make(RoadStyle.Day), OwlTree.Make, EyesBush.Make, Airship.Make, Windmill.Make,
                Cones.Make, CuriousBee.Make,
            ])
            Add(make);
        _rig.PutCar(Place + 14);

        Assert.Equal(0, Garbage.Of(() => _rig.Play(0.5f)));
    }

    private SceneObject Add(Func<SceneObject> make)
    {
        _rig.LoadArt("cars/road", "shared/particles");
        var thing = Scenes.Active.Root.Add(make());
        thing.Transform.Position = (Place, 0);
        return thing;
    }
}

using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

public sealed class RaceCameraTests : IDisposable
{
    private readonly RoadRig _rig = new();

    private static SceneObject Root => Scenes.Active.Root;

    private static Camera Main => Camera.Main!;

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void The_car_stays_in_the_left_quarter_with_forty_units_of_road_ahead()
    {
        _rig.HoldRight();
        _rig.Play(6);
        for (var i = 0; i < 60; i++)
        {
            _rig.Frame();
            Assert.InRange(Main.ToViewport(_rig.Body.Position).X, 0.2f, 0.32f);
            Assert.True(Main.ToWorld((Screen.Width, 0)).X - _rig.Body.Position.X > 40);
        }
    }

    [Fact]
    public void It_steps_back_with_the_speed_and_holds_still_for_a_carried_car()
    {
        var near = Main.Transform.Position.Z;
        _rig.HoldRight();
        _rig.Play(8);
        Assert.InRange(Main.Transform.Position.Z - near, -3, -1);
        _rig.Release();
        _rig.HoldLeft();
        _rig.Play(6);
        _rig.Release();

        _rig.Press(_rig.OnCar);
        _rig.Play(2);
        var before = (Vector2)Main.Transform.Position;
        _rig.Move(_rig.OnCar + (150, 250), seconds: 0.5f);
        _rig.Play(1);
        Assert.Equal(0, Vector2.Distance(before, Main.Transform.Position), 0.5f);
    }

    [Fact]
    public void A_car_that_is_held_high_can_be_put_down_again()
    {
        var road = _rig.Body.Position.Y;
        _rig.Press(_rig.OnCar);
        _rig.Move((700, 1000), seconds: 1);
        _rig.Play(6);
        Assert.InRange(_rig.Body.Position.Y - road, 8, 20);
        Assert.InRange(Main.ToViewport((_rig.Body.Position.X, 0)).Y, 0.1f, 0.4f);

        _rig.Move((700, 200), seconds: 1);
        _rig.Play(1);
        Assert.Equal(road, _rig.Body.Position.Y, 1f);
    }

    [Theory]
    [InlineData(-30, 0)]
    [InlineData(25, 25)]
    [InlineData(90, 40)]
    public void What_follows_the_car_keeps_to_its_limits(float car, float follower)
    {
        var sun = Root.Add("Way", at: (-10, 0)).Add("Sun", at: (0, 7), new FollowSceneObject { leftHLimit = 10, rightHLimit = 50 });
        _rig.Car.Transform.Position = (car, 30);
        _rig.Frame();
        Assert.Equal(follower, sun.Transform.Position.X, 0.2f);
        Assert.Equal(7, sun.Transform.Position.Y);
    }

    [Fact]
    public void What_starts_gently_has_the_cars_place_between_its_limits_and_no_jerk_at_them()
    {
        var follower = new FollowSceneObject { rightHLimit = 60 };
        var kite = new SceneObject("Kite", new GentleStart { _follower = follower, range = 10 });
        Root.Add("Way", at: (100, 0)).Add("Follower", follower, kite);
        var places = new List<float>();
        for (var x = 80; x <= 180; x++)
        {
            _rig.Car.Transform.Position = (x, 30);
            _rig.Frame();
            places.Add(kite.Transform.Position.X);
        }
        Assert.Equal((100, 160), (places[0], places[^1]));
        Assert.Equal(130, places[50], 0.2f);
        var ways = places.Zip(places.Skip(1), static (from, to) => to - from).ToArray();
        Assert.InRange(ways.Zip(ways.Skip(1), static (last, way) => MathF.Abs(way - last)).Max(), 0, 0.2f);
    }

    [Fact]
    public void A_point_rides_along_beside_the_car_and_stays_a_part_of_its_scene()
    {
        var point = Root.Add("Point", at: _rig.Car.Transform.Position + new Vector3(-5, 2), new FollowPoint());
        _rig.Frame();
        _rig.Car.Transform.Position = (100, 30);
        _rig.Frame();
        Assert.Equal(95, point.Transform.Position.X, 0.2f);
        Assert.Equal(Root, point.Parent);
    }

    [Fact]
    public void The_wide_view_takes_the_sky_along_and_leads_back()
    {
        var sky = Root.Add("Sky");
        var scale = Root.Add(new CameraScale
        {
            virtualCamera = Main,
            _skyTransform = sky.Transform,
            _fieldOfView = 90,
            _skyWidth = 30,
            _skyHeight = 20,
        });
        _rig.Frame();
        var usual = Main.FieldOfView;
        scale.ZoomIn();
        _rig.Play(1);
        scale.ZoomIn();
        _rig.Play(2.1f);
        Assert.Equal((90, new Vector3(30, 20, 1)), (Main.FieldOfView, sky.Transform.Scale));
        scale.ZoomOut();
        _rig.Play(2.1f);
        Assert.Equal((usual, Vector3.One), (Main.FieldOfView, sky.Transform.Scale));
    }

    [Fact]
    public void A_camera_slides_along_a_picture_and_tells_shaders_where_that_is_seen()
    {
        var camera = Root.Add("Window", at: (0, 0, -10), new Camera { Depth = -1 }).Get<Camera>()!;
        var picture = Root.Add("Picture", at: (20, 0), new SpriteRenderer { Sprite = new Sprite(new Texture(4000, 100)) });
        var slide = picture.Add(new SetCameraViewPortVertices { _camera = camera });
        _rig.Car.Transform.Position = (90, 30);
        slide.GetTransform();
        _rig.Frame();
        Assert.Equal(40, camera.Transform.Position.X);
        Assert.Equal(0.5f, Shaders.Global.GetVector("_UP").Z, 0.01f);
        slide.SetOff();
        _rig.Car.Transform.Position = (20, 30);
        _rig.Frame();
        Assert.Equal(40, camera.Transform.Position.X);
    }
}

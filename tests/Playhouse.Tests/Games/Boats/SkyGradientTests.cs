using System.Globalization;
using Playhouse.Games.Boats;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The parts of the sky, each alone.</summary>
public sealed class SkyGradientTests : IDisposable
{
    private static readonly SkyColorGradientPalete _red = Plain("#ff0000");
    private static readonly SkyColorGradientPalete _green = Plain("#00ff00");

    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_new_fade_begins_with_the_colors_that_are_seen_and_a_zone_leads_back_to_those_of_the_day()
    {
        var air = new PolygonRenderer { Material = new Material(Shaders.Sky) };
        var sky = new SkyFade { _skySprite = air };
        sky.Show(Plain("#000000"));
        _host.Root.Add("Sky", air, sky);
        _host.Frame();

        sky.Change(2, _red, asDefault: true);
        _host.Play(1);
        sky.Change(2, _green, asDefault: false);
        _host.Play(1);
        AssertIs(0.25f, 0.5f);
        _host.Play(1.1f);
        AssertIs(0, 1);

        sky.Change(2);
        _host.Play(2.1f);
        AssertIs(1, 0);

        void AssertIs(float red, float green)
        {
            foreach (var band in (string[])["_ColorTop", "_ColorMidTop", "_ColorMidBot", "_ColorBot"])
            {
                var color = air.OwnMaterial.GetColor(band);
                Assert.Equal(red, color.R, 0.03f);
                Assert.Equal(green, color.G, 0.03f);
            }
        }
    }

    [Theory]
    [InlineData("20", "-20 0 20")]         // exactly as far as from one to the next: not yet
    [InlineData("20.5", "0 20 40")]
    [InlineData("20.5 41.5", "20 40 60")]
    [InlineData("20.5 -0.5", "-20 0 20")]
    [InlineData("-20.5", "-40 -20 0")]
    public void A_row_of_scenery_goes_on_before_a_camera_that_moves_either_way(string ways, string pieces)
    {
        var camera = AddViewer();
        var row = _host.Root.Add("Row", new PoolingSew { _templates = [new("Kite", () => new SceneObject("Kite"))], interval = 20 });
        _host.Frame();
        foreach (var x in Numbers(ways))
        {
            camera.Position = (x, 0, 0);
            _host.Frame();
        }
        Assert.Equal(Numbers(pieces), row.Transform.Children.Select(piece => piece.Position.X).Order());
    }

    [Fact]
    public void Clouds_that_were_left_behind_come_again_ahead_and_the_night_takes_them_until_the_day()
    {
        var camera = AddViewer();
        var pool = new PoolingClouds
        {
            _cloudTemplate = new Template("Cloud", () => new SceneObject("Cloud", new SpriteRenderer(), new ObjectView { width = -10 })),
            count = 6,
            intervalMinMax = (3, 5),
        };
        _host.Root.Add("Clouds", pool);
        for (var x = 0; x < 100; x++)
        {
            camera.Position = (x, 0, 0);
            _host.Play(0.1f);
        }
        Assert.InRange(Seen().Count(cloud => MathF.Abs(cloud.Position.X - 99) < 16), 3, 6);

        pool.Active(value: false, isFading: true);
        _host.Play(2.1f);
        Assert.Empty(Seen());
        camera.Position = (120, 0, 0);
        _host.Play(0.2f);
        Assert.Empty(Seen());

        pool.Active(value: true, isFading: true);
        Assert.All(Seen(), cloud => Assert.Equal(0, cloud.Get<SpriteRenderer>()!.Color.A));
        _host.Play(2.1f);
        Assert.InRange(Seen().Count(cloud => cloud.Get<SpriteRenderer>()!.Color.A > 0.8f), 3, 6);

        IEnumerable<Transform> Seen() => pool.Transform.Children.Where(cloud => cloud.SceneObject.Active);
    }

    [Fact]
    public void Weather_comes_to_about_half_of_the_trips_to_its_ports_and_to_no_other()
    {
        var port = new Template(ConstantsBoat.portNorway, () => new SceneObject("Port"));
        var sea = _host.Root.Add("Sea", new BoatsManager { _portDatas = [new(port, default)] }).Get<BoatsManager>()!;
        sea.CreateStart(0);
        var (snow, rain) = (Weather("Snow", ConstantsBoat.portNorway), Weather("Rain", ConstantsBoat.portPirate));
        var generator = _host.Root.Add("Weather", new WeatherGenerator
        {
            _weatherObjects = [.. Enumerable.Repeat(snow, 200), .. Enumerable.Repeat(rain, 5)],
        });
        _host.Frame();
        Playhouse.Shell.SceneTransition.OnSceneLoadEnd(BoatScenes.Sea);
        _host.Frame();

        var made = generator.Transform.Children;
        Assert.InRange(made.Count, 70, 130);
        Assert.All(made, weather => Assert.True(weather is { SceneObject.Name: "Snow(copy)", Position: { X: >= 50 and <= 90, Y: 3 } }));

        static WeatherGenerator.WeatherObject Weather(string name, string port) => new()
        {
            weatherTemplate = new Template(name, () =>
            {
                var weather = new SceneObject(name);
                weather.Transform.LocalPosition = (0, 3);
                return weather;
            }),
            minMaxPositionX = (50, 90),
            _canGenerateOnPort = [new(port, true)],
        };
    }

    [Fact]
    public void A_wave_wanders_rests_and_begins_anew()
    {
        var water = new WaterSurface { Size = (40, 5), Swell = 0 };
        _host.Root.Add("Water", water);
        var wave = _host.Root.Add("Wave", at: (5, 0), new WaterWave { water = water, duration = 1, interval = 1, velocity = 0.3f });
        _host.Play(0.6f);
        Assert.Equal(-1, wave.Transform.Position.X, 1f);
        Assert.NotEqual(water.Line, water.HeightAt(0)!.Value, 0.01f);

        _host.Play(1);
        var rests = wave.Transform.Position.X;
        _host.Play(0.3f);
        Assert.Equal(rests, wave.Transform.Position.X);
        _host.Play(0.6f);
        Assert.InRange(wave.Transform.Position.X, -5, 4.9f);
    }

    private static float[] Numbers(string text) => [.. text.Split(' ').Select(number => float.Parse(number, CultureInfo.InvariantCulture))];

    private static SkyColorGradientPalete Plain(string color) => new()
    {
        toColorTop = Color.Parse(color),
        toColorMidTop = Color.Parse(color),
        toColorMidBot = Color.Parse(color),
        tocolorBot = Color.Parse(color),
    };

    private Transform AddViewer()
    {
        _host.Root.Add("Sea", new BoatsManager());
        var camera = _host.Root.Add("Camera", new Camera()).Transform;
        _host.Frame();
        return camera;
    }
}

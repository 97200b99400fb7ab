/*
 * Tells the generator which weather may appear on the way to which ports, and within which
 * stretches of x. Ports with snow get snow clouds, the others rain clouds, and rainbows go to
 * both. A cloud is a FlyingThing with an emitter of drops, inside a place that has a wide trigger:
 * a boat that enters it turns the drops on, and one that leaves turns them off.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>The weather on the way to each port: a cloud that rains or snows when a boat comes by, and rainbows.</summary>
internal static class SeaWeather
{
    private const float CloudHeight = 2.6f;

    /// <summary>How far drops fall from the cloud to the water.</summary>
    private const float Fall = CloudHeight - DropsBelowCloud - SeaScene.WaterLine;
    private const float DropsBelowCloud = 0.5f;

    /// <summary>The width of the area in which a boat starts the rain: it falls before the cloud is seen.</summary>
    private const float AreaWidth = 26;
    private const float CloudWidth = 4;

    private static readonly FlyingThing _cloud = new("rain-giggle")
    {
        Order = SeaSortingOrders.Weather,
        Flight = new Clip("floats", 8,
            Clip.Move(Clip.Whole, (0, -0.2f, 0.1f), (2, 0, 0), (4, 0.2f, 0.1f), (6, 0, 0), (8, -0.2f, 0.1f)),
            Clip.Scale("eyes", (0, 1, 1), (3, 1, 1), (3.1f, 1, 0.1f), (3.25f, 1, 1), (8, 1, 1)),
            Clip.Turn("bobble", Clip.ToAndFro(8, 4, -7, 7)))
        { Loops = true },
        Answer = new Clip("answers", 1.8f,
            Clip.Show("mouth", (0, "open"), (1.2f, "smile")),
            Clip.Stretch(Clip.Middle, (0, 1), (0.12f, 0.82f), (0.35f, 1.1f), (0.6f, 0.94f), (0.9f, 1.03f), (1.3f, 1)),
            Clip.Turn("face", (0, 0), (0.2f, 6), (0.5f, -6), (0.8f, 4), (1.2f, 0))),
    };

    /// <summary>
    /// Shares clips and order with the rain cloud and differs only in sound, so both drawings need
    /// the parts that the clips name: eyes, bobble, mouth and face. It must stay below _cloud,
    /// since static fields are set from top to bottom.
    /// </summary>
    private static readonly FlyingThing _snowCloud = _cloud with { Sound = "snow-jingle" };

    private static Template Rain => new("Rain", MakeRain);

    private static Template Snow => new("Snow", MakeSnow);

    private static Template Bow => new("Rainbow", Rainbow.Make);

    public static void AddTo(SceneObject root)
    {
        var snowy = Ports.All.Where(static port => port.HasSnow);
        var rainy = Ports.All.Where(static port => !port.HasSnow);
        root.Add("Weather", at: (0, 0, SeaSky.Depth), new WeatherGenerator
        {
            _weatherObjects =
            [
                At(rainy, Rain, (70, 200)), At(rainy, Rain, (360, 500)), At(rainy, Rain, (560, 800)),
                At(snowy, Snow, (70, 250)), At(snowy, Snow, (400, 600)), At(snowy, Snow, (690, 900)),
                At(Ports.All, Bow, (90, 260)), At(Ports.All, Bow, (380, 560)),
            ],
        });
    }

    public static Template[] AsTemplates() => [Rain, Snow, Bow];

    /// <summary>
    /// Lists only the ports given, each with its state set to true; a port that is left out gets no
    /// entry at all. The places are the least and greatest x.
    /// </summary>
    private static WeatherGenerator.WeatherObject At(IEnumerable<Port> ports, Template weather, Vector2 places) => new()
    {
        weatherTemplate = weather,
        minMaxPositionX = places,
        _canGenerateOnPort = [.. ports.Select(static port => new WeatherGenerator.GeneratePortBool(port.Name, state: true))],
    };

    /// <summary>
    /// Life is way divided by speed, so a drop is gone just as it reaches the water. The way is 2.6
    /// - 0.5 less the water line. Snow falls at 1.3 instead of 6.5 and so lives five times as long;
    /// change speed and life together.
    /// </summary>
    private static SceneObject MakeRain() => MakeCloud(_cloud, "rain-cloud", new ParticleEmitter
    {
        Sprites = [Content.Art("rain-drop")],
        Rate = 40,
        Life = Fall / 6.5f,
        Size = (0.6f, 1),
        Velocity = (0, -6.5f),
    });

    private static SceneObject MakeSnow() => MakeCloud(_snowCloud, "snow-cloud", new ParticleEmitter
    {
        Sprites = [Content.Art("snow-flake")],
        Rate = 9,
        Life = Fall / 1.3f,
        Size = (0.45f, 1),
        Turn = (0, 360),
        Spin = (-60, 60),
        Velocity = ((-0.35f, 0.35f), -1.3f),
    });

    /// <summary>
    /// Sets what rain and snow have in common on the emitter it is given, so each call needs a new
    /// one.
    /// </summary>
    private static SceneObject MakeCloud(FlyingThing kind, string drawing, ParticleEmitter drops)
    {
        drops.Shape = new BoxShape { Size = (CloudWidth, 0.2f) };
        drops.Order = SeaSortingOrders.Water + 1;
        drops.ColorOverLife = new Gradient { Alphas = [(0, 0), (0.15f, 0.9f), (0.9f, 0.9f), (1, 0)] };
        var weather = new SwitchWeatherMode();
        var boat = new OnBoatDetected();
        boat._onBoatEnter.Add(() => weather.SetActiveParticle(true));
        boat._onBoatExit.Add(() => weather.SetActiveParticle(false));
        var cloud = kind.Make(Content.Figure(drawing, 0.85f));
        // The drops hang beside the picture, not in it, so the clips that sway and squash the
        // picture leave them alone.
        cloud.Add("Drops", at: (0, -DropsBelowCloud), drops, weather);
        // The trigger is on the outer place rather than on the cloud. It reaches 13 to either
        // side, while drops fall only across the middle 4.
        var place = new SceneObject(drawing, new BoxCollider { Size = (AreaWidth, 2 * SeaScene.Ceiling), IsTrigger = true }, boat);
        place.Add(cloud, at: (0, CloudHeight));
        return place;
    }
}

using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>Brings the weather that a port may have to some of the trips there.</summary>
[HookOrder(1)] // The port has its name by then.
public sealed class WeatherGenerator : Component
{
    internal WeatherObject[] _weatherObjects = [];

    protected override void OnEnable() => ListenUntilDisabled(SceneTransition.OnBoatsLoaded, Generate);

    private void Generate()
    {
        SceneTransition.OnBoatsLoaded.Remove(Generate);
        foreach (var weather in _weatherObjects)
            if (weather.MayBeAt(BoatsManager.instance?.PortName) && Chance.Half())
                Place(weather);
    }

    private void Place(WeatherObject weather)
    {
        var made = weather.weatherTemplate.Make(SceneObject);
        var x = Chance.Range(weather.minMaxPositionX.X, weather.minMaxPositionX.Y);
        made.Transform.SetPositionXY(x, made.Transform.Position.Y);
    }

    /// <summary>Some weather, and where it may be.</summary>
    internal sealed class WeatherObject
    {
        public required Template weatherTemplate { get; init; }

        public required Vector2 minMaxPositionX { get; init; }

        public required GeneratePortBool[] _canGenerateOnPort { get; init; }

        public bool MayBeAt(string? port) => Array.Exists(_canGenerateOnPort, allowed => allowed.state && allowed.portName == port);
    }

    internal readonly record struct GeneratePortBool(string portName, bool state);
}

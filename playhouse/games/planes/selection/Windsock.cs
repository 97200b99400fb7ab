using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>A windsock that flutters, and fills as the row rushes by or a finger touches it.</summary>
internal sealed class Windsock : Component
{
    /// <summary>From the pole to the tip.</summary>
    private static readonly string[] _rings = ["sock-a", "sock-b", "sock-c"];

    private const float Size = 0.8f;

    // In degrees.
    private const float Droop = -26;
    private const float Flutter = 3;
    private const float GustFlutter = 9;

    /// <summary>Radians a second, and from ring to ring.</summary>
    private const float Speed = 3.2f;
    private const float GustSpeed = 15;
    private const float RingDelay = 1.1f;

    /// <summary>The share of a gust that is left after a second.</summary>
    private const float Calming = 0.25f;

    /// <summary>The strength of a gust as the whole row passes.</summary>
    private const float GustOfRow = 9;

    private Transform[] _socks = [];
    private float _gust;
    private float _phase;

    public static SceneObject Make()
    {
        var figure = Content.Figure("windsock", Size);
        var sock = new Windsock { _socks = [.. _rings.Select(ring => figure.Get<Figure>()!.Part(ring).Transform)] };
        figure.Add(sock);
        figure.Add(new TouchReaction { _reaction = () => sock.Blow(1), _sound = Content.Sound("windsock") });
        return figure;
    }

    protected override void OnWake() => _phase = Chance.Range(0, MathF.Tau);

    protected override void OnFrame()
    {
        _gust *= MathF.Pow(Calming, Clock.FrameTime);
        _phase += Calc.Lerp(Speed, GustSpeed, _gust) * Clock.FrameTime;
        var flutter = Calc.Lerp(Flutter, GustFlutter, _gust);
        for (var i = 0; i < _socks.Length; i++)
            _socks[i].Angle = Droop * (1 - _gust) / _socks.Length + flutter * MathF.Sin(_phase - i * RingDelay);
    }

    /// <param name="share">Of the row, that has passed.</param>
    public void FeelRow(float share) => Blow(MathF.Abs(share) * GustOfRow);

    private void Blow(float strength) => _gust = MathF.Min(1, _gust + strength);
}

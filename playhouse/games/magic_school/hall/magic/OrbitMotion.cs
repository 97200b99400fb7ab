namespace Playhouse.Games.MagicSchool;

/// <summary>Goes round the middle of its parent, at its own height: before what stands there, and behind it.</summary>
internal sealed class OrbitMotion : Component
{
    /// <summary>The circle is seen from a little above: so much of its depth shows.</summary>
    private const float Flatness = 0.22f;

    internal float _radius;

    /// <summary>Seconds of one round.</summary>
    internal float _seconds;

    /// <summary>The share of the round at which it begins.</summary>
    internal float _turn;

    private Renderer _picture = null!;
    private float _height;

    protected override void OnWake()
    {
        _picture = Get<Renderer>()!;
        _height = Transform.LocalPosition.Y;
    }

    protected override void OnFrame()
    {
        _turn = (_turn + Clock.FrameTime / _seconds) % 1;
        var (sin, cos) = MathF.SinCos(_turn * MathF.Tau);
        Transform.LocalPosition = (sin * _radius, _height - cos * _radius * Flatness);
        _picture.Order = cos > 0 ? 1 : -1;
    }
}

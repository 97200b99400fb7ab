namespace Playhouse.Games.Boats;

/// <summary>Lets the sun sink into the sea in the evening, the redder the lower it is.</summary>
internal sealed class Sunset : Component
{
    /// <summary>Holds the sun and its glow.</summary>
    internal required Transform _disc;
    internal required SceneObject _sun;
    internal required SpriteRenderer _glow;

    private const float GlowsMostAt = 0.45f;

    /// <summary>How deep. It meets the horizon when the evening is half over.</summary>
    private static readonly Curve _way = Curve.Through((0, 0), (0.25f, 1.7f), (0.5f, 4.6f), (0.7f, 7.5f), (1, 15));

    private static readonly Gradient _colors = new((0, Color.White), (0.3f, Color.Parse("#ffe0b8")), (0.55f, Color.Parse("#ffa98a")));

    private (SpriteRenderer Picture, Color ByDay)[] _pictures = [];

    protected override void OnStart() =>
        _pictures = [.. _sun.GetAllBelow<SpriteRenderer>(Search.All).Select(static picture => (picture, picture.Color))];

    /// <param name="evening">0 by day, 1 at night.</param>
    public void Show(float evening)
    {
        // Nobody is to touch a sun that is not seen.
        _sun.Active = evening < 1;
        _disc.LocalPosition = (0, -_way.At(evening));
        foreach (var (picture, byDay) in _pictures)
            picture.Color = byDay * _colors.At(evening);
        _glow.Color = Color.White.WithAlpha(MathF.Min(evening / GlowsMostAt, (1 - evening) / (1 - GlowsMostAt)));
    }
}

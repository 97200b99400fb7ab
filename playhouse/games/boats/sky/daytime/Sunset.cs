namespace Playhouse.Games.Boats;

/// <summary>Lets the sun climb from the morning to the day, and sink into the sea at night, the redder the lower it is.</summary>
internal sealed class Sunset : DayNightVisual
{
    /// <summary>Holds the sun and its glow.</summary>
    internal required Transform _disc;
    internal required SceneObject _sun;
    internal required SpriteRenderer _glow;

    // How far it is below its place by day.
    private const float InMorning = 0.3f;
    private const float AtNight = 8;

    /// <summary>The sun's colors, from its place by day at 0 to the sea at 1.</summary>
    private static readonly Gradient _colors = new((0, Color.White), (0.25f, Color.Parse("#ffe6bf")), (0.6f, Color.Parse("#ffa98a")));

    private static readonly Curve _glows = Curve.Through((0, 0), (0.2f, 0.55f), (0.5f, 1), (1, 0));

    private (SpriteRenderer Picture, Color ByDay)[] _pictures = [];

    protected override void OnStart()
    {
        _pictures = [.. _sun.GetAllBelow<SpriteRenderer>(Search.All).Select(static picture => (picture, picture.Color))];
        base.OnStart();
    }

    private protected override void Show(DayNightBlend blend)
    {
        // Nobody is to touch a sun that is not seen.
        _sun.Active = blend.Night < 1;
        var depth = blend.Of(InMorning, 0, AtNight);
        _disc.LocalPosition = (0, -depth);
        foreach (var (picture, byDay) in _pictures)
            picture.Color = byDay * _colors.At(depth / AtNight);
        _glow.Color = Color.White.WithAlpha(_glows.At(depth / AtNight));
    }
}

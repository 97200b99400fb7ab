using Playhouse.Games.ColoringByTask;

namespace Packer;

/// <summary>Finds in each zone of a picture the ellipse, of one given shape, in which its value stands best.</summary>
internal sealed class ValuePlaces
{
    /// <summary>Height of a digit in pixels. A child can hardly read lower ones.</summary>
    public const float GoodDigits = 44;

    /// <summary>How much of the clear ellipse a value takes, so that none of its digits touches a line.</summary>
    private const float UsedShare = 0.95f;

    /// <summary>How much of the most room in a zone there must be where its value stands, however far from the middle that is.</summary>
    private const float SmallestShare = 0.9f;

    /// <summary>How much radius a value gives up to come one pixel nearer to the middle of its zone.</summary>
    private const float PullToMiddle = 0.3f;

    private readonly float _shape;
    private readonly int _width;
    private readonly int _height;
    private readonly float[] _radii;
    private readonly ILookup<int, int> _places;

    /// <summary>On a map that is squeezed sideways, lying ellipses are circles.</summary>
    private ValuePlaces(int width, int[] clear, float shape)
    {
        _shape = shape;
        _width = (int)MathF.Round(width / shape);
        _height = clear.Length / width;
        var map = new int[_width * _height];
        for (var i = 0; i < map.Length; i++)
            map[i] = clear[i / _width * width + (int)((i % _width + 0.5f) * shape)];
        _radii = WidestCircles.FindAll(_width, _height, place => map[place] < 0);
        _places = Enumerable.Range(0, map.Length).ToLookup(place => map[place]);
    }

    /// <param name="clear">For each pixel the number of its zone, or a negative one where no value may stand.</param>
    /// <param name="colors">Those of the zones, in their order.</param>
    /// <param name="shape">How many times as wide as high the ellipses are.</param>
    public static IEnumerable<PictureZone> Find(int width, int[] clear, IEnumerable<string> colors, float shape)
    {
        var places = new ValuePlaces(width, clear, shape);
        return colors.Select((color, zone) => places.FindBest(zone) with { Color = color });
    }

    private PictureZone FindBest(int zone)
    {
        var places = _places[zone];
        if (!places.Any())
            return default;
        var widest = places.MaxBy(place => _radii[place]);
        var smallest = _radii[widest] * Math.Clamp(GoodDigits / EllipseAround(widest).DigitHeight, SmallestShare, 1);
        var (x, y) = (places.Average(place => place % _width), places.Average(place => place / _width));
        return EllipseAround(places
            .Where(place => _radii[place] >= smallest)
            .MaxBy(place => _radii[place] - PullToMiddle * ToMiddle(place)));

        double ToMiddle(int place) => double.Hypot((place % _width - x) * _shape, place / _width - y);
    }

    private PictureZone EllipseAround(int place)
    {
        var (y, x) = Math.DivRem(place, _width);
        var height = _radii[place] * 2 * UsedShare;
        return new PictureZone("", (x + 0.5f - _width / 2f) * _shape, _height / 2f - y - 0.5f, height * _shape, height);
    }
}

/*
 * Dresses one ship's figure from a fixed table: waking puts on the first row, and each call of
 * Next moves one row on and repaints.
 */
namespace Playhouse.Games.Boats;

/// <summary>The paint and the flag by which one ship is told from the next.</summary>
public sealed class ShipLivery : Component
{
    internal Figure _picture = null!;

    private static readonly (string Hull, string Flag, string Emblem)[] _liveries =
    [
        ("#6fd3b5", "#ff9d4d", "emblem.star"),
        ("#ffd34e", "#5aa9e0", "emblem.ring"),
        ("#b69af0", "#f27fa5", "emblem.heart"),
        ("#ff9fc0", "#55bf9c", "emblem.star"),
    ];

    private int _worn;

    protected override void OnWake() => Wear();

    /// <summary>Another ship comes.</summary>
    public void Next()
    {
        // Wraps round after the last row: with four liveries, 3 becomes 4 % 4 = 0.
        _worn = (_worn + 1) % _liveries.Length;
        Wear();
    }

    private void Wear()
    {
        var (hull, flag, emblem) = _liveries[_worn];
        Tint("paint", hull);
        Tint("cloth", flag);
        _picture.Show(emblem);
    }

    /// <summary>
    /// The part needs a SpriteRenderer: the "!" checks nothing, so without one this throws.
    /// </summary>
    private void Tint(string part, string color) => _picture.Part(part).Get<SpriteRenderer>()!.Color = Color.Parse(color);
}

namespace Bookmaker;

/// <summary>A point of the page, <c>(-6, 1.4f)</c>, or the point that a thing stands on: <c>snail</c>, <c>snail["shell"]</c>.</summary>
public readonly struct Spot
{
    private readonly Vector2 _point;
    private readonly Thing? _thing;

    private Spot(Vector2 point, Thing? thing) => (_point, _thing) = (point, thing);

    public static implicit operator Spot((float X, float Y) point) => new(point, null);
    public static implicit operator Spot(Thing thing) => new(default, thing);

    /// <summary>A point beside this one.</summary>
    public Spot Beside(float x, float y) => new(_point + (x, y), _thing);

    /// <summary>On the page, as everything stands when it opens.</summary>
    internal Vector2 OnPage => _thing is null ? _point : _thing.PlaceOnPage + _point;

    /// <summary>From the thing that something stands in; a plain point counts from there already.</summary>
    internal Vector2 In(Thing? parent) => _thing is null || parent is null ? OnPage : parent.FromPage(OnPage);
}

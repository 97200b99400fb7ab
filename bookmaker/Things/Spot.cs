namespace Bookmaker;

/// <summary>A point of the page, <c>(-6, 1.4f)</c>, or the point that a thing stands on: <c>snail</c>, <c>snail["shell"]</c>.</summary>
public readonly struct Spot
{
    private readonly Vector3 _point;
    private readonly Thing? _thing;
    private readonly bool _isInSpace;

    private Spot(Vector3 point, Thing? thing, bool isInSpace = false) => (_point, _thing, _isInSpace) = (point, thing, isInSpace);

    public static implicit operator Spot((float X, float Y) point) => new(point, null);
    public static implicit operator Spot(Thing thing) => new(default, thing);

    /// <summary>A point of a stand-up page.</summary>
    internal static Spot InSpace(Vector3 point, bool isOnPaper = false) => new(point, null, isInSpace: true) { IsOnPaper = isOnPaper };

    /// <summary>What is put there stands on the paper with all of its foot.</summary>
    internal bool IsOnPaper { get; private init; }

    /// <summary>Tells nothing of how far away it is.</summary>
    internal bool IsPlain => _thing is null && !_isInSpace;

    internal bool IsThing => _thing != null;

    /// <summary>A point beside this one.</summary>
    public Spot Beside(float x, float y) => new(_point + (x, y), _thing, _isInSpace);

    /// <summary>The point on the page, as everything stands when that opens.</summary>
    internal Vector3 OnPage => _thing is null ? _point : (Vector3)_thing.PlaceOnPage + (0, 0, _thing.DepthOnPage) + _point;

    /// <summary>The middle of the thing on the page, whose own point may be its foot; for a plain point, the point.</summary>
    internal Vector3 Middle => _thing?.CornersOnPage.ToArray() is [var corner, _, var opposite, _]
        ? ((Vector3)((corner + opposite) / 2)).WithZ(_thing.DepthOnPage) + _point
        : OnPage;

    /// <summary>From the thing that something stands in; a plain point counts from there already.</summary>
    internal Vector3 In(Thing? parent) =>
        _thing is null || parent is null ? OnPage : ((Vector3)parent.FromPage(OnPage)).WithZ(OnPage.Z - parent.DepthOnPage);
}

namespace Playhouse.Games.ColoringBook;

/// <summary>Small fingers often tap twice. Such a tap goes to the item that the first one hit, as the strip has moved since then.</summary>
internal sealed class DoubleTap
{
    private const float LongestPause = 0.6f;

    private PaletteItem? _item;
    private Vector2 _place;
    private float _time;

    /// <param name="item">The item under the finger.</param>
    /// <param name="place">Place of the press, in pixels of the picture.</param>
    public PaletteItem Resolve(PaletteItem item, Vector2 place)
    {
        if (_item == null || Clock.Time - _time > LongestPause || Vector2.Distance(place, _place) > Pointers.TapSlip)
            (_item, _place) = (item, place);
        _time = Clock.Time;
        return _item;
    }
}

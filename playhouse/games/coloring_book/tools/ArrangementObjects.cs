namespace Playhouse.Games.ColoringBook;

/// <summary>Places the items of a strip one below the other, or above, with a given one in the seventh place.</summary>
internal sealed class ArrangementObjects : Component
{
    internal Direction direction = Direction.Down;

    /// <summary>The anchored y of the first place.</summary>
    internal float startPoint;
    internal float spacing;
    internal int startItem;

    /// <summary>The items, in an order that stays when they go round.</summary>
    internal LayoutRect[] childs = [];

    private const int StartPlace = 6;

    public enum Direction { Up, Down }

    protected override void OnWake() => OnArrangement();

    public void OnArrangement()
    {
        var n = childs.Length;
        if (n < 1)
            return;
        var first = startItem + n * (StartPlace / n) + n - StartPlace;
        var step = direction == Direction.Down ? -spacing : spacing;
        for (var place = 0; place < n; place++)
        {
            var item = childs[(first + place) % n];
            item.AnchoredPosition = item.AnchoredPosition with { Y = startPoint + step * place };
        }
    }
}

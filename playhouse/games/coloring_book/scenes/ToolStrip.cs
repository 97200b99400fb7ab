namespace Playhouse.Games.ColoringBook;

/// <summary>Builds the strips of what tools paint with.</summary>
internal static class ToolStrip
{
    public const float Width = 135;

    /// <summary>Pixels from one item to the next. Nine are seen, so even the twelve patterns are long enough to go round.</summary>
    private const float Spacing = 120;

    // The backdrop begins a little inside of the strip.
    private const float ItemX = 10;

    private static readonly Vector2 _glowSize = (134, 134);
    private static readonly Vector2 _lookSize = (108, 108);

    /// <param name="start">
    /// The index of the item that is chosen first, in the middle. Not 7: items 0 and 1, which tell how far apart items are, would be at
    /// the two ends.
    /// </param>
    /// <param name="items">The items, each with its visible element.</param>
    public static SceneObject Make<T>(
        PaintsTool<T> list, Snaping.ObjectType type, LineConfig line, int start, IEnumerable<(T Item, UiElement Look)> items)
        where T : PaletteItem
    {
        var arrangement = new ArrangementObjects { startPoint = 6 * Spacing, spacing = Spacing, startItem = start };
        var content = new SceneObject("Items", LayoutRect.At(Alignment.Center, size: (Width, Spacing)), arrangement);
        var snaping = new Snaping { isSelected = true, objectType = type };
        var tap = Content.Sound("pop-small");
        foreach (var (item, look) in items)
        {
            look.TakesPointers = false;
            item.selected = new SceneObject("Glow", LayoutRect.At(Alignment.Center, size: _glowSize), Glow()) { Active = false };
            item.parentForSelect = snaping;
            item.LineConfig = line;
            item.tapSound = tap;
            content.Add("Item", LayoutRect.At(Alignment.Center, (ItemX, 0), (Width, Spacing)), item, item.selected,
                new SceneObject("face", LayoutRect.At(Alignment.Center, size: _lookSize), look));
        }
        arrangement.childs = [.. content.Transform.Children.Cast<LayoutRect>()];
        list.paintingObjectsContainer = arrangement;
        list.lineConfig = line;
        return new SceneObject("Strip", LayoutRect.Fill(),
            new ScrollView { Horizontal = false }, snaping, new SnapInfiniteScroll { isPaintingMode = true }, list, content);
    }

    /// <summary>Makes the glow that lies behind the chosen thing.</summary>
    public static Image Glow() => new() { Sprite = Content.Art("item-glow"), TakesPointers = false };
}

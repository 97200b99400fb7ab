/*
 * Reads and sets the size of a rectangle and puts one of its corners at a given place. The four
 * corner methods share PlaceCorner, which works out where the pivot has to go from the present
 * pivot and size. Set those two first, therefore: a later change of either moves the corner away
 * again.
 */
namespace Playhouse.Core;

/// <summary>Sizes and places of rectangles, counted like their local position: from the pivot of what they lie on.</summary>
public static class UiRectExtensions
{
    public static float GetWidth(this LayoutRect rect) => rect.Size.X;
    public static float GetHeight(this LayoutRect rect) => rect.Size.Y;
    public static Vector2 GetSize(this LayoutRect rect) => rect.Size;

    /// <summary>Grows or shrinks it around its pivot.</summary>
    public static void SetSize(this LayoutRect rect, Vector2 size) => rect.Size = size;
    public static void SetWidth(this LayoutRect rect, float width) => rect.Size = rect.Size.WithX(width);
    public static void SetHeight(this LayoutRect rect, float height) => rect.Size = rect.Size.WithY(height);

    public static void SetPivotAndAnchors(this LayoutRect rect, Vector2 v) => rect.Pivot = rect.LowerAnchor = rect.UpperAnchor = v;

    public static void SetDefaultScale(this LayoutRect rect) => rect.Scale = Vector3.One;

    public static void SetPositionOfPivot(this LayoutRect rect, Vector2 position) => rect.SetLocalPositionXY(position);

    public static void SetLeftBottomPosition(this LayoutRect rect, Vector2 position) => rect.PlaceCorner((0, 0), position);
    public static void SetLeftTopPosition(this LayoutRect rect, Vector2 position) => rect.PlaceCorner((0, 1), position);
    public static void SetRightBottomPosition(this LayoutRect rect, Vector2 position) => rect.PlaceCorner((1, 0), position);
    public static void SetRightTopPosition(this LayoutRect rect, Vector2 position) => rect.PlaceCorner((1, 1), position);

    /// <summary>
    /// Corners count from (0, 0) at the left bottom to (1, 1) at the right top. With the pivot at
    /// (0.5, 0.5) and a size of (200, 100), a left bottom corner wanted at (10, 20) puts the pivot
    /// at (110, 70).
    /// </summary>
    private static void PlaceCorner(this LayoutRect rect, Vector2 corner, Vector2 position) =>
        rect.SetPositionOfPivot(position + Vector2.Scale(rect.Pivot - corner, rect.Size));
}

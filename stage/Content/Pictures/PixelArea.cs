namespace Stage;

/// <summary>Whole pixels of a picture, counted from its lower left; right and top lie just outside.</summary>
public readonly record struct PixelArea(int Left, int Bottom, int Right, int Top)
{
    public int Width => Right - Left;
    public int Height => Top - Bottom;
    public bool IsEmpty => Width <= 0 || Height <= 0;

    /// <summary>The nearest whole pixels. Rectangles of one size give areas of one size, wherever they lie.</summary>
    public static PixelArea Of(Rect rect)
    {
        var (left, bottom) = ((int)MathF.Round(rect.X), (int)MathF.Round(rect.Y));
        return new PixelArea(left, bottom, left + (int)MathF.Round(rect.Width), bottom + (int)MathF.Round(rect.Height));
    }

    public bool Contains(in PixelArea other) =>
        other.Left >= Left && other.Right <= Right && other.Bottom >= Bottom && other.Top <= Top;

    /// <summary>The smallest area around both.</summary>
    public PixelArea With(in PixelArea other) => IsEmpty ? other : other.IsEmpty ? this : new PixelArea(
        Math.Min(Left, other.Left), Math.Min(Bottom, other.Bottom), Math.Max(Right, other.Right), Math.Max(Top, other.Top));

    public PixelArea Intersect(in PixelArea other) => new(
        Math.Max(Left, other.Left), Math.Max(Bottom, other.Bottom), Math.Min(Right, other.Right), Math.Min(Top, other.Top));
}

namespace Bookmaker;

/// <summary>What the parts of a thing take over from the whole.</summary>
internal readonly record struct Style(int Layer, float Opacity, Color Tint, bool IsClipped, float Scale)
{
    public static Style OfPage { get; } = new(Layer: 0, Opacity: 1, Tint: Color.White, IsClipped: false, Scale: 1);

    public Style With(Thing thing) => new(
        Layer + thing.Layer, Opacity * thing.Opacity, Tint * thing.Tint, IsClipped || thing.IsClipped, Scale * thing.Scale);
}

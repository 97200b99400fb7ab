using Playhouse.Games.ColoringBook;

namespace Playhouse.Tests.Games.ColoringBook;

internal static class Tools
{
    /// <summary>By name, so that tables of cases stay readable.</summary>
    public static CanvasBrush Named(string tool) => tool switch
    {
        nameof(PaintBrush) => new PaintBrush(),
        nameof(Crayon) => new Crayon(),
        nameof(Pencil) => new Pencil(),
        nameof(SprayCan) => new SprayCan(),
        nameof(PatternRoller) => new PatternRoller(),
        nameof(StickerStamp) => new StickerStamp(),
        nameof(MagicStick) => new MagicStick(),
        _ => throw new ArgumentException($"There is no tool \"{tool}\""),
    };
}

namespace Bookmaker;

/// <summary>One of several pictures.</summary>
/// <param name="First">The one that shows at first, counted from 1.</param>
internal sealed record FramesLook(IReadOnlyList<Shape> Frames, int First) : Look;

namespace Playhouse.Games.ColoringByTask;

/// <summary>How a picture and its paints are placed on screens of one shape.</summary>
/// <param name="WidthPaintButton">Kept free at both ends of the row of paints, in pixels.</param>
/// <param name="FrameSize">The scale of the picture's frame.</param>
internal sealed record UIObjectPositionData(RatioType RatioType, float WidthPaintButton, Vector3 FrameSize);

namespace Playhouse.Games.ColoringByTask;

/// <summary>Colors whose red, green and blue each lie between two limits.</summary>
internal sealed record ColorRange(Color MinColor, Color MaxColor);

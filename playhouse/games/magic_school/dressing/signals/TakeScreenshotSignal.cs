namespace Playhouse.Games.Dressing;

/// <summary>The child wants a photo.</summary>
public sealed class TakeScreenshotSignal : ASignal;

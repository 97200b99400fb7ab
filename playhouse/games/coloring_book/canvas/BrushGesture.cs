namespace Playhouse.Games.ColoringBook;

/// <summary>How a tool is used.</summary>
internal enum BrushGesture
{
    /// <summary>The finger draws with it wherever it goes.</summary>
    Draw,

    /// <summary>Everything happens at the press.</summary>
    Tap,

    /// <summary>The finger brings something, and leaves it where it lifts.</summary>
    Carry,
}

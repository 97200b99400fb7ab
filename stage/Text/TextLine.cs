namespace Stage;

/// <summary>One line of a text, in pixels.</summary>
/// <param name="First">Index of its first letter.</param>
/// <param name="End">Behind its last visible letter.</param>
/// <param name="Baseline">From the top of the whole text down to the line on which its letters stand.</param>
/// <param name="Descent">From there down to its lower side.</param>
public readonly record struct TextLine(int First, int End, float Width, float Baseline, float Descent);

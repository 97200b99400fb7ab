namespace Stage;

/// <summary>A stretch of text that looks the same.</summary>
/// <param name="Color">Null for the label's own.</param>
/// <param name="Size">In pixels; 0 for the label's own.</param>
internal readonly record struct TextSpan(int Start, int End, Color? Color, float Size);

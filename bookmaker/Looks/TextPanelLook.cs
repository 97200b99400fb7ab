namespace Bookmaker;

/// <summary>A text in a box.</summary>
/// <param name="Texts">As they are written, by language.</param>
/// <param name="Size">Of the box, in units of 100 pixels.</param>
/// <param name="Expanded">Its middle, from that of the box, and its size; null for a box that stays as it is.</param>
/// <param name="LetterSize">Of the expanded box, in pixels.</param>
internal sealed record TextPanelLook(
    IReadOnlyList<(string Language, string Text)> Texts, Vector2 Size, (Vector2 At, Vector2 Size)? Expanded, float LetterSize,
    Color32 Paper)
    : Look;

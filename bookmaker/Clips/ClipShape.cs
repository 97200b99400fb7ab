namespace Bookmaker;

/// <summary>A part of a drawing as one picture, which a clip moves.</summary>
/// <param name="Part">Its name, as key poses call it.</param>
/// <param name="At">Where it stands at rest, in units of 100 pixels from the drawing's own point.</param>
/// <param name="Steps">The key poses from which on it shows; others may show another variant of the part.</param>
internal sealed record ClipShape(Shape Picture, string Part, Vector2 At, HashSet<int> Steps);

namespace Playhouse.Games.MagicSchool;

/// <summary>The colors of a shape: of the line that the child draws, and of the dots that it follows.</summary>
public sealed record ColorSet(Color LineColor, Color DotsColor);

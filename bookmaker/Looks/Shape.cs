using Packer;

namespace Bookmaker;

/// <summary>A picture and the point that it stands on, in its drawing's coordinates.</summary>
/// <param name="Texture">The name of a texture that it has for itself; the others of a page share one.</param>
internal sealed record Shape(Picture Picture, (float X, float Y) Pivot, string? Texture = null);

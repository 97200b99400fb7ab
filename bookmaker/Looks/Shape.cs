using Packer;

namespace Bookmaker;

/// <summary>A picture and the point that it stands on, in its drawing's coordinates.</summary>
internal sealed record Shape(Picture Picture, (float X, float Y) Pivot);

namespace Stage;

/// <summary>A part of a picture through which nothing shows, in its pixels from its lower left corner.</summary>
internal readonly record struct SolidArea(ushort X, ushort Y, ushort Width, ushort Height);

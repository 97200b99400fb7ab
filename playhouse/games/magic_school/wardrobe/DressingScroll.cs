namespace Playhouse.Games.MagicSchool;

/// <summary>The wardrobe's ring of clothes of one kind.</summary>
public sealed class DressingScroll : ClothRing<DressingEvents>;

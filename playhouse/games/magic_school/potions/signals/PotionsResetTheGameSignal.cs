namespace Playhouse.Games.MagicSchool;

/// <summary>Book, cauldron and fruits are made ready for the next potion.</summary>
public sealed class PotionsResetTheGameSignal : ASignal;

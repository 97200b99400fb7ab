namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon holds this wand, and no other.</summary>
public sealed class EnableWandSignal : ASignal<MagicWandType>;

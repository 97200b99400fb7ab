namespace Playhouse.Games.MagicSchool;

/// <summary>Whether the plate holds exactly what a term asks for. Terms are counted from 1.</summary>
public sealed class SetCheckMarkSignal : ASignal<int, bool>;

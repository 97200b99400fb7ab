namespace Playhouse.Games.MagicSchool;

/// <summary>Whether the cupboard answers touches.</summary>
public sealed class ToggleCupboardSignal : ASignal<bool>;

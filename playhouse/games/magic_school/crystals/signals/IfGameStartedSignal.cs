namespace Playhouse.Games.MagicSchool;

/// <summary>Whether a formula is under way, so that no other can be picked.</summary>
public sealed class IfGameStartedSignal : ASignal<bool>;

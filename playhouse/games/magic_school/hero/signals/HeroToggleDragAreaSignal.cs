namespace Playhouse.Games.MagicSchool;

/// <summary>Whether the raccoon feels fingers at all.</summary>
public sealed class HeroToggleDragAreaSignal : ASignal<bool>;

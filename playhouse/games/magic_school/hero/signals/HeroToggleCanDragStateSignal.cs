namespace Playhouse.Games.MagicSchool;

/// <summary>Whether the raccoon can be picked up.</summary>
public sealed class HeroToggleCanDragStateSignal : ASignal<bool>;

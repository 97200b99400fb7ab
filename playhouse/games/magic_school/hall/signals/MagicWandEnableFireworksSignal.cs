namespace Playhouse.Games.MagicSchool;

/// <summary>A wand fills the hall with fireworks.</summary>
public sealed class MagicWandEnableFireworksSignal : ASignal;

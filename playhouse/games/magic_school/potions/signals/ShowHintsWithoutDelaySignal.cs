namespace Playhouse.Games.MagicSchool;

/// <summary>The child asks what to do: the hand shows it with this fruit.</summary>
public sealed class ShowHintsWithoutDelaySignal : ASignal<Transform>;

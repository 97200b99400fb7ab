namespace Playhouse.Games.MagicSchool;

/// <summary>The hint takes an element out of the panel.</summary>
public sealed class SelectElementForTutorialSignal : ASignal<BaseElement>;

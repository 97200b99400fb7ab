namespace Playhouse.Games.MagicSchool;

/// <summary>Brings the element with this unique name to the middle of the panel.</summary>
public sealed class ElementToCenterSignal : ASignal<string>;

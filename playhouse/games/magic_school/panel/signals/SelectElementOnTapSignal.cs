namespace Playhouse.Games.MagicSchool;

/// <summary>A tap takes an element out of the panel.</summary>
public sealed class SelectElementOnTapSignal : ASignal<BaseElement>;

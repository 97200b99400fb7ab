namespace Playhouse.Games.MagicSchool;

/// <summary>As <see cref="FormulaStateSignal"/>, for a child who asks for the hint.</summary>
public sealed class ShowHintWithoutDelaySignal : ASignal<int, DragObject?>;

namespace Playhouse.Games.MagicSchool;

/// <summary>True while the panel is dragged: then the hall stands still.</summary>
public sealed class EnableScrollMenuDragSignal : ASignal<bool>;

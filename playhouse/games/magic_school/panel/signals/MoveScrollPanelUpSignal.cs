namespace Playhouse.Games.MagicSchool;

/// <summary>Opens the panel, or closes it if it is open.</summary>
public sealed class MoveScrollPanelUpSignal : ASignal;

namespace Playhouse.Games.MagicSchool;

/// <summary>Whether the hall's arrow buttons answer touches.</summary>
public sealed class ToggleMenuPannedScrollButtons : ASignal<bool>;

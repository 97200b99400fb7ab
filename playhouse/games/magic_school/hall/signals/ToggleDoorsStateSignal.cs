namespace Playhouse.Games.MagicSchool;

/// <summary>Whether the doors answer touches.</summary>
public sealed class ToggleDoorsStateSignal : ASignal<bool>;

namespace Playhouse.Games.MagicSchool;

/// <summary>The panel finds its place for the room that has just come.</summary>
public sealed class SetupScrollMenuSignal : ASignal;

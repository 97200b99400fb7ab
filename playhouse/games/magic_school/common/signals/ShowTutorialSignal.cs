namespace Playhouse.Games.MagicSchool;

/// <summary>The child asks for a hint.</summary>
public sealed class ShowTutorialSignal : ASignal;

namespace Playhouse.Games.MagicSchool;

/// <summary>The button that asks for a hint comes in.</summary>
public sealed class ShowTutorialButtonSignal : ASignal;

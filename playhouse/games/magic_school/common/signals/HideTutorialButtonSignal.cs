namespace Playhouse.Games.MagicSchool;

/// <summary>The button that asks for a hint goes out.</summary>
public sealed class HideTutorialButtonSignal : ASignal;

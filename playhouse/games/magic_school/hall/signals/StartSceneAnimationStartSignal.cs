namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon's arrival on the first visit begins.</summary>
public sealed class StartSceneAnimationStartSignal : ASignal;

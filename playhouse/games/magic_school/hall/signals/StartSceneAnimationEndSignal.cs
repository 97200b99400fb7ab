namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon has arrived.</summary>
public sealed class StartSceneAnimationEndSignal : ASignal;

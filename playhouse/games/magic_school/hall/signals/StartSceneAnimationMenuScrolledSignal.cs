namespace Playhouse.Games.MagicSchool;

/// <summary>The hall has been panned to where the raccoon will arrive.</summary>
public sealed class StartSceneAnimationMenuScrolledSignal : ASignal;

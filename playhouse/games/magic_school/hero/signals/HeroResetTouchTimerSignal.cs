namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon counts anew how long nobody has touched the screen.</summary>
public sealed class HeroResetTouchTimerSignal : ASignal;

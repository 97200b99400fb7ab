namespace Playhouse.Games.MagicSchool;

/// <summary>Ends the final animation, for the scene's button.</summary>
public sealed class MagicWandStopFinalAnimationIDispatcher : Component
{
    public void Dispatch() => Signals.Get<StopMagicWandFinalAnimationSignal>().Dispatch();
}

namespace Playhouse.Games.MagicSchool;

/// <summary>For clips and other scene events that lead the raccoon's arrival.</summary>
public sealed class StartSceneSignalsDispatcher : Component
{
    public void OnStartSceneAnimationStart() => Signals.Get<StartSceneAnimationStartSignal>().Dispatch();

    public void OnStartSceneAnimationMenuScrolled() => Signals.Get<StartSceneAnimationMenuScrolledSignal>().Dispatch();

    public void OnStartSceneAnimationEnd() => Signals.Get<StartSceneAnimationEndSignal>().Dispatch();
}

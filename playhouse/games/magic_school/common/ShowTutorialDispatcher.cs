namespace Playhouse.Games.MagicSchool;

/// <summary>Lets a button ask for a hint.</summary>
public sealed class ShowTutorialDispatcher : Component
{
    public void ShowTutorial() => Signals.Get<ShowTutorialSignal>().Dispatch();
}

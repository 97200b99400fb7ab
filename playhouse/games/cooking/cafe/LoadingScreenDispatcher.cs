using Playhouse.Shell;

namespace Playhouse.Games.Cooking;

/// <summary>Lets a scene show and hide the app's loading screen.</summary>
public sealed class LoadingScreenDispatcher : Component
{
    public void Dispatch(bool state) => Signals.Get<ToggleLoadingScreenSignal>().Dispatch(state);
}

using Playhouse.Shell;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Leads to the game's first screen, behind the loading screen.</summary>
internal sealed class FirstScreen : Component
{
    internal ScreenTransition _transition = null!;

    /// <summary>Key of the screen's template.</summary>
    internal string _key = "";

    protected override void OnWake() => GlobalSceneManager.Instance.SelfInitializeScreen = true;

    protected override void OnStart() => _transition.LeadTo(_key);
}

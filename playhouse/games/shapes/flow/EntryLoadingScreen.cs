using Playhouse.Shell;

namespace Playhouse.Games.Shapes;

/// <summary>Leaves the loading screen up until the menu comes. If that takes long, a picture of the game takes its place.</summary>
internal sealed class EntryLoadingScreen : Component
{
    internal Template _picture = null!;

    /// <summary>Seconds until the picture comes.</summary>
    internal float _timeout = 1;

    protected override void OnWake()
    {
        GlobalSceneManager.Instance.SelfInitializeScreen = true;
        StartCoroutine(ShowPicture());
    }

    private IEnumerator<Wait> ShowPicture()
    {
        yield return Wait.Seconds(_timeout);
        yield return Templates.Request(_picture);
        Signals.Get<ToggleLoadingScreenSignal>().Dispatch(false);
    }
}

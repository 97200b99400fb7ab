using Playhouse.Shell;

namespace Playhouse.Games.Shapes;

/// <summary>Leaves the loading screen up for the menu that follows. Where that takes long, it shows a picture of the game instead.</summary>
internal sealed class EntryCurtain : Component
{
    internal Template _picture = null!;
    internal float _patience = 1;

    protected override void OnWake()
    {
        GlobalSceneManager.Instance.SelfInitializeScreen = true;
        StartRoutine(ShowPicture());
    }

    private IEnumerator<Wait> ShowPicture()
    {
        yield return Wait.Seconds(_patience);
        yield return Templates.Request(_picture);
        if (!GlobalSceneManager.Instance.IsLoading)
            Signals.Get<ToggleLoadingScreenSignal>().Dispatch(false);
    }
}

using Playhouse.Games.MagicSchool;
using Playhouse.Shell;

namespace Playhouse.Games.Dressing;

/// <summary>Changes the game's two rooms behind the app's loading screen.</summary>
public sealed class ScenesManagerDressing : RoomsManager<ScenesManagerDressing, SceneName>
{
    /// <summary>Seconds for which the loading screen stays over a new room.</summary>
    internal const float Hold = 0.25f;

    internal SceneReference[] sceneReferences = [];

    /// <summary>The old room is about to go, and <see cref="RoomsManager{TManager, TRoom}.CurrentSceneName"/> still names it.</summary>
    public SceneEvent LoadSceneStart { get; } = new();

    /// <summary>The new room stands, and all of its objects have started.</summary>
    public SceneEvent LoadSceneComplete { get; } = new();

    /// <summary>Something has been put on: there is something to photograph.</summary>
    public bool CanShowButtons { get; private set; }

    /// <summary>The buttons for photos have been seen in this visit.</summary>
    public bool NotFirstShowButtons { get; private set; }

    protected override SceneName MainRoom => SceneName.Menu;

    public SceneReference? GetSceneReference(SceneName sceneName) => Array.Find(sceneReferences, reference => reference.name == sceneName);

    public void SetCanShowButton(bool state) => CanShowButtons = state;

    public void SetNotFirstShowButtons(bool state) => NotFirstShowButtons = state;

    protected override Template? FindTemplate(SceneName room) => GetSceneReference(room)?.asset;

    protected override Wait? Cover(SceneName next)
    {
        Signals.Get<ToggleLoadingScreenSignal>().Dispatch(true);
        return null;
    }

    protected override void OnLeave() => LoadSceneStart.Raise();

    protected override void OnEnter()
    {
        LoadSceneComplete.Raise();
        Tweens.Call(Hold, static () => Signals.Get<ToggleLoadingScreenSignal>().Dispatch(false)).InRealTime();
    }
}

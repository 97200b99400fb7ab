namespace Playhouse.Shell;

/// <summary>Speaks only to a child who comes from the menu.</summary>
public sealed class GameTypeSpeech : PlaySpeechProxy
{
    /// <summary>Instead of the speech, when the child comes from elsewhere.</summary>
    internal SceneEvent OnLoadFromGame = new();

    private bool _isPreviousSceneMenu;

    // Read before anything starts: this scene may note then that it is no menu.
    protected override void OnWake() => _isPreviousSceneMenu = UserPreferences.Instance.IsPreviousSceneMenu;

    protected override void OnStart()
    {
        if (_isPreviousSceneMenu)
            base.OnStart();
        else
            OnLoadFromGame.Raise();
    }
}

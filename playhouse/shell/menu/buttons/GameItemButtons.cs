namespace Playhouse.Shell;

/// <summary>What a game's island or card shows of its pack: a button that fetches it, the progress, or nothing.</summary>
public class GameItemButtons : Component
{
    internal ProgressVisualizer? progressVisualizer;
    internal SceneObject? downloadButton;

    // From the moment at which the pack is asked for.
    internal SceneObject[] _objectsToEnableOnDownload = [];
    internal SceneObject[] _objectsToDisableOnDownload = [];

    public bool IsDownloaded { get; set; }

    public void SetDownloadObject(SceneObject? button) => downloadButton = button;

    /// <param name="percent">0 to 1.</param>
    public void UpdateProgressVisualizer(float percent) => progressVisualizer?.Show(percent);

    public virtual void VisualizeGameState(GameState state)
    {
        var isMissing = state is GameState.CanDownload or GameState.Error;
        foreach (var thing in _objectsToEnableOnDownload)
            thing.Active = !isMissing;
        foreach (var thing in _objectsToDisableOnDownload)
            thing.Active = isMissing;

        if (isMissing)
            SetDownloadButtonState(true);
        else if (state == GameState.Complete)
            ResetAllStates();
        else
            SetProgressVisualizerState(true);
    }

    public virtual void ResetAllStates()
    {
        ToggleDownloadButtonState(false);
        ToggleDownloadedButtonState(false);
        ToggleProgressVisualizerState(false);
    }

    /// <summary>Switched on, it is the only one that shows; so are the other two.</summary>
    public virtual void SetDownloadButtonState(bool state) => ShowAlone(ToggleDownloadButtonState, state);

    public virtual void SetDownloadedButtonState(bool state) => ShowAlone(ToggleDownloadedButtonState, state);

    public virtual void SetProgressVisualizerState(bool state) => ShowAlone(ToggleProgressVisualizerState, state);

    public virtual void FadeDownloadAdditive(float alpha, float duration) { }

    public virtual void FadeAllAdditives(float alpha, float duration) => FadeDownloadAdditive(alpha, duration);

    protected virtual void ToggleDownloadButtonState(bool state) => downloadButton?.Active = state;

    protected virtual void ToggleProgressVisualizerState(bool state) => progressVisualizer?.SceneObject.Active = state;

    protected virtual void ToggleDownloadedButtonState(bool state) { }

    private void ShowAlone(Action<bool> toggle, bool state)
    {
        if (state)
            ResetAllStates();
        toggle(state);
    }
}

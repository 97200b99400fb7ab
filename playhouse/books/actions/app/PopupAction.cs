namespace Playhouse.Books;

/// <summary>Opens a scene over the page. It completes when the game there is won, and its exit "Close" follows in any case.</summary>
public sealed class PopupAction : BaseAction
{
    internal int sceneId = -1;

    /// <summary>It has opened its scene, which hasn't closed yet.</summary>
    internal bool isActive;

    /// <summary>The game hasn't been won yet. Whoever opens it again by its button and wins still completes the action.</summary>
    internal bool isOwed;

    private bool IsOpen => project.currentPopupAction == this && player.GetCurrentPopup()?.id == sceneId;

    protected override void ReadSettings(Table data)
    {
        sceneId = data.Get("scene", -1);
    }

    public override void Start()
    {
        isActive = isOwed = true;
        if (sceneId >= 0)
            player.StartCoroutine(Open());
        base.Start();
    }

    public override void Complete()
    {
        isActive = isOwed = false;
        base.Complete();
    }

    /// <summary>An open scene is closed first, which stops the action again once it is done.</summary>
    public override void Stop()
    {
        if (IsOpen)
        {
            StopPlaying();
            return;
        }
        isActive = false;
        base.Stop();
    }

    public override void StopPlaying()
    {
        if (IsOpen)
            player.HidePopup(null, complete: false);
        if (project.currentPopupAction == this)
            project.currentPopupAction = null;
        base.StopPlaying();
    }

    public override void ResetAction()
    {
        base.ResetAction();
        isActive = isOwed = false;
    }

    /// <summary>Waits for a change that is on its way. When that one leaves the page or covers it, nothing opens.</summary>
    private IEnumerator<Wait> Open()
    {
        while (player.IsChanging)
            yield return Wait.NextFrame;
        // Two chains may start it while it opens.
        if (!isActive || IsOpen || player.project != project)
            yield break;
        if (scene.IsPaused)
        {
            Stop();
            yield break;
        }
        project.currentPopupAction = this;
        player.ShowPopup(project.Find<Scene>(sceneId));
    }
}

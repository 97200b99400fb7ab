namespace Playhouse.Books;

/// <summary>Opens a scene over the page. It completes when the game there is won, and its exit "Close" follows in any case.</summary>
public sealed class PopupAction : BaseAction
{
    internal int sceneId = -1;

    /// <summary>It has opened its scene, which hasn't closed yet.</summary>
    internal bool isActive;

    protected override void ReadSettings(Table data)
    {
        sceneId = data.Get("scene", -1);
    }

    public override void Start()
    {
        isActive = true;
        if (sceneId >= 0)
            player.StartRoutine(Open());
        base.Start();
    }

    public override void Complete()
    {
        isActive = false;
        base.Complete();
    }

    public override void Stop()
    {
        isActive = false;
        base.Stop();
    }

    public override void StopPlaying()
    {
        if (project.currentPopupAction == this)
        {
            project.currentPopupAction = null;
            if (player.GetCurrentPopup()?.id == sceneId)
                player.HidePopup();
        }
        base.StopPlaying();
    }

    public override void ResetAction()
    {
        base.ResetAction();
        isActive = false;
    }

    /// <summary>Waits for a change that is on its way. When that one leaves the page, nothing opens.</summary>
    private IEnumerator<Wait> Open()
    {
        while (player.loading || player.busy)
            yield return Wait.NextFrame;
        if (!isActive || player.project != project)
            yield break;
        project.currentPopupAction = this;
        player.ShowPopup(project.Find<Scene>(sceneId));
    }
}

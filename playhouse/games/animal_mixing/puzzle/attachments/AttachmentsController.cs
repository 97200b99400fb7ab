namespace Playhouse.Games.AnimalMixing;

/// <summary>The attachments of one figure. Their slots wait below it until the figure is whole.</summary>
internal sealed class AttachmentsController : Component
{
    /// <summary>The content of the menu; by itself that of the <see cref="ShowScene"/>.</summary>
    internal Transform? viewport;

    /// <summary>Whether a <see cref="ShowDefaultItems"/> stands beside it.</summary>
    internal bool isShowDefaultObjects;

    private List<DragAttachments> _attachments = [];

    protected override void OnWake()
    {
        _attachments = SceneObject.GetAllBelow<DragAttachments>(Search.All);
        foreach (var attachment in _attachments)
            attachment.TakeProperties();
    }

    protected override void OnPause(bool paused)
    {
        if (!paused)
            RecallStrays(isReturnTween: true);
    }

    public void ActivateObjectToViewport()
    {
        viewport ??= ShowScene.instance!.viewport;
        foreach (var attachment in _attachments)
        {
            attachment.Slot.SetParent(viewport, Keep.Local);
            attachment.ActivateObject();
        }
    }

    public void PlayAnimations()
    {
        // One finger may have pressed apply while another holds an attachment.
        RecallStrays(isReturnTween: false);
        foreach (var attachment in _attachments)
            attachment.PlayAnimation(true);
    }

    public void ResetAttachments()
    {
        foreach (var attachment in _attachments)
        {
            attachment.ResetAttachment();
            attachment.Slot.SetParent(Transform, Keep.Local);
        }
        if (isShowDefaultObjects)
            Get<ShowDefaultItems>()!.ResetObjects();
    }

    private void RecallStrays(bool isReturnTween)
    {
        foreach (var attachment in _attachments)
            if (attachment is { IsPasted: false, IsReturned: false })
                attachment.ReturnToSelecter(isReturnTween);
    }
}

namespace Playhouse.Games.AnimalMixing;

/// <summary>A place on the figure that holds one attachment: a new one sends the former back to the menu.</summary>
internal sealed class ContainerAttachments : Component
{
    private readonly Queue<DragAttachments> _queueAttachments = [];

    public void SetObject(DragAttachments attachment)
    {
        ReturnAttachment();
        _queueAttachments.Enqueue(attachment);
    }

    public void ReturnAttachment()
    {
        if (_queueAttachments.TryDequeue(out var worn))
            worn.ReturnToSelecter(isReturnTween: false);
    }

    public void ClearQueue() => _queueAttachments.Clear();
}

namespace Playhouse.Services;

/// <summary>How much of a key's last document can be shown.</summary>
internal sealed class AdKeyProgress
{
    /// <summary>Views may hold this list: it is refilled, never replaced.</summary>
    public List<AdContainer> Finished { get; } = [];

    public int TargetCount { get; set; }

    /// <summary>The document that is being prepared. What is still on its way for an earlier one is ignored.</summary>
    public AdvertisingProperty? Document { get; private set; }

    public bool IsComplete => TargetCount > 0 && Finished.Count >= TargetCount;

    public void Begin(AdvertisingProperty document)
    {
        Document = document;
        Finished.Clear();
    }

    /// <summary>In the document's order, whichever pictures came first.</summary>
    public void Finish(AdContainer container)
    {
        Finished.Add(container);
        Finished.Sort((a, b) => Array.IndexOf(Document!.AdContainers!, a) - Array.IndexOf(Document.AdContainers!, b));
    }
}

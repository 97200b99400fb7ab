namespace Stage;

/// <summary>Brings the pages of the folders that someone holds to the graphics card, and takes all others off it.</summary>
internal sealed class PageStreamer(Graphics graphics) : IDisposable
{
    /// <summary>
    /// Bytes of pages that are unpacked ahead of their upload. The old scene's textures are still there at that time, so more would only
    /// raise the peak of memory.
    /// </summary>
    private const int MaxAhead = 64 << 20;

    /// <summary>
    /// Bytes of these pages and of all textures that are on the card. Only the largest scenes come near it, with their last pages: there
    /// the process is at its peak.
    /// </summary>
    private const int MaxTogether = 176 << 20;

    private readonly List<PageUpload> _coming = [];
    private readonly List<ArtFolder> _released = [];

    public bool HasReleased => _released.Count > 0;

    public void Hold(ArtFolder folder)
    {
        folder.ReferenceCount++;
        foreach (var page in folder.Pages)
            if (!page.IsThere && IndexOf(page) < 0)
                _coming.Add(new PageUpload(page, graphics));
    }

    public void Release(ArtFolder folder)
    {
        if (--folder.ReferenceCount == 0)
            _released.Add(folder);
    }

    /// <summary>Between two frames: what is destroyed along with its folder is still drawn once.</summary>
    public void DropReleased()
    {
        foreach (var folder in _released)
            if (folder.ReferenceCount == 0)
                folder.Pages.ForEach(Drop);
        _released.Clear();
    }

    /// <summary>Sends what the workers have unpacked.</summary>
    /// <param name="budget">In bytes.</param>
    public void Advance(long budget)
    {
        BeginUnpacking();
        while (budget > 0 && BringUnpackedForward())
            SendFirst(ref budget);
    }

    /// <summary>Waits until all pages are there.</summary>
    public void Finish() => Finish(_coming.Count);

    /// <summary>Waits until the pages of a folder that is held are there.</summary>
    public void Finish(ArtFolder folder)
    {
        var count = 0;
        foreach (var page in folder.Pages)
        {
            if (IndexOf(page) is not (>= 0 and var at))
                continue;
            var upload = _coming[at];
            _coming.RemoveAt(at);
            _coming.Insert(count++, upload);
        }
        Finish(count);
    }

    public void Dispose()
    {
        foreach (var upload in _coming)
            upload.Dispose();
        _coming.Clear();
    }

    private void Drop(TexturePage page)
    {
        if (IndexOf(page) is >= 0 and var at)
            End(at);
        graphics.Remove(page);
        page.IsThere = false;
    }

    private void Finish(int count)
    {
        BeginUnpacking();
        for (var budget = long.MaxValue; count > 0; count--)
            SendFirst(ref budget);
    }

    /// <summary>A large page doesn't hold up those behind it. One that was sent in part stays the first.</summary>
    private bool BringUnpackedForward()
    {
        var at = _coming.FindIndex(static upload => upload.IsUnpacked);
        if (at > 0)
            (_coming[0], _coming[at]) = (_coming[at], _coming[0]);
        return at >= 0;
    }

    private void BeginUnpacking()
    {
        var ahead = 0L;
        foreach (var upload in _coming)
        {
            ahead += upload.Page.ByteCount;
            if (ahead > Math.Min(MaxAhead, MaxTogether - graphics.TextureBytes) && upload != _coming[0])
                break;
            upload.BeginUnpacking();
        }
    }

    private void SendFirst(ref long budget)
    {
        _coming[0].Send(ref budget);
        if (!_coming[0].Page.IsThere)
            return;
        End(0);
        BeginUnpacking();
    }

    private void End(int at)
    {
        _coming[at].Dispose();
        _coming.RemoveAt(at);
    }

    private int IndexOf(TexturePage page) => _coming.FindIndex(upload => upload.Page == page);
}

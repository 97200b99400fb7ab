namespace Stage;

/// <summary>One page on its way to the graphics card: a worker unpacks it, then frames send it in strips.</summary>
internal sealed class PageUpload(TexturePage page, Graphics graphics) : IDisposable
{
    private Task<NativeBytes>? _unpacking;

    // Where the next strip begins.
    private int _level;
    private int _row;
    private int _offset;

    public TexturePage Page => page;

    /// <summary>Sending would not have to wait for the worker.</summary>
    public bool IsUnpacked => !graphics.TakesPixels || _unpacking is { IsCompleted: true };

    public void BeginUnpacking()
    {
        if (graphics.TakesPixels)
            _unpacking ??= Task.Run(Unpack);
    }

    /// <summary>Sends rows until the page is there or the budget is spent; waits for the worker if it must.</summary>
    /// <param name="budget">In bytes.</param>
    public void Send(ref long budget)
    {
        if (page.IsGone || !graphics.MakeRoom(page) || !graphics.TakesPixels || Unpacked() is not { } pixels)
        {
            page.IsThere = true;
            return;
        }
        while (budget > 0 && _level < page.Levels)
            budget -= SendStrip(pixels.Span, budget);
        page.IsThere = _level == page.Levels;
    }

    /// <summary>A worker may still be writing the pixels, so they are freed when it has ended.</summary>
    public void Dispose() => _unpacking?.ContinueWith(static done => done.Result.Dispose(), CancellationToken.None,
        TaskContinuationOptions.OnlyOnRanToCompletion, TaskScheduler.Default);

    private NativeBytes Unpack()
    {
        var pixels = new NativeBytes(page.ByteCount);
        try
        {
            page.Unpack(pixels.Span);
            return pixels;
        }
        catch
        {
            pixels.Dispose();
            throw;
        }
    }

    /// <summary>Null when the page is damaged.</summary>
    private NativeBytes? Unpacked()
    {
        BeginUnpacking();
        try
        {
            return _unpacking!.GetAwaiter().GetResult();
        }
        catch (Exception error)
        {
            Log.Error($"Drawings of \"{page.Folder.Name}\" can't be unpacked, and grey stands in for them: {error.Message}");
            page.Release();
            return null;
        }
    }

    private int SendStrip(ReadOnlySpan<byte> pixels, long budget)
    {
        var (width, height) = page.SizeOf(_level);
        var rows = (int)Math.Clamp(budget / (width * 4), 1, height - _row);
        var strip = pixels.Slice(_offset, rows * width * 4);
        graphics.SendRows(page, _level, _row, strip);
        _offset += strip.Length;
        _row += rows;
        if (_row == height)
        {
            _level++;
            _row = 0;
        }
        return strip.Length;
    }
}

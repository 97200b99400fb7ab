namespace Stage;

/// <summary>
/// The textures that cameras draw into instead of the screen. Each is drawn only once somebody looks at it, so that runs without a window
/// draw only what is asked for.
/// </summary>
internal sealed class RenderTargets(Graphics graphics)
{
    private readonly List<(Texture Target, DrawList List, int Frame)> _waiting = [];
    private readonly Stack<DrawList> _spare = [];

    /// <summary>Where to draw for this picture. All cameras of one frame draw over each other, each frame begins anew.</summary>
    public DrawList ListFor(Texture target, int frame)
    {
        var at = IndexOf(target);
        var list = at >= 0 ? _waiting[at].List : _spare.TryPop(out var spare) ? spare : new DrawList();
        if (at < 0)
            _waiting.Add((target, list, frame));
        else if (_waiting[at].Frame != frame)
        {
            list.Clear();
            _waiting[at] = (target, list, frame);
        }
        return list;
    }

    /// <summary>Has the drawings fetched that they show, in the frame that shows them.</summary>
    public void Prepare(StallDetector stalls)
    {
        for (var i = _waiting.Count - 1; i >= 0; i--)
        {
            var list = _waiting[i].List;
            if (stalls.PrepareOffscreen(list))
                continue;
            _waiting.RemoveAt(i);
            Spare(list);
        }
    }

    /// <summary>Brings all of them up to date.</summary>
    public void Finish()
    {
        while (_waiting.Count > 0)
            Finish(0);
    }

    private void Finish(int at)
    {
        var (target, list, _) = _waiting[at];
        // Before what it shows, since that may be itself.
        _waiting.RemoveAt(at);
        foreach (ref readonly var call in list.Calls)
            if (IndexOf(call.Texture) is >= 0 and var shown)
                Finish(shown);
        graphics.Draw(list, target);
        Spare(list);
    }

    private void Spare(DrawList list)
    {
        list.Clear();
        _spare.Push(list);
    }

    private int IndexOf(Texture? target)
    {
        for (var i = 0; i < _waiting.Count; i++)
            if (_waiting[i].Target == target)
                return i;
        return -1;
    }
}

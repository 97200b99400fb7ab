namespace Stage;

/// <summary>
/// Sees to it that every drawing in use is on the graphics card, also one whose folder nobody has named. While a scene opens or is
/// hidden that is in order. Later it is a stall: the frame waits for the folder, and the log gets an error.
/// </summary>
internal sealed class StallDetector(Host host)
{
    /// <summary>No load waits for them, and they must be there before the scene is next seen.</summary>
    private readonly List<ArtFolder> _due = [];
    private readonly HashSet<string> _told = [];

    private PageStreamer Pages => host.Content.Pages;

    /// <summary>To be told of each drawing that is asked for by its name.</summary>
    public void ReportUse(ArtFolder? folder, string drawing)
    {
        if (folder != null && !host.Scenes.HaveMadeRoom)
            Need(folder, drawing);
    }

    /// <summary>Fetches what the screen's next picture lacks; while scenes are hidden, it is left out instead.</summary>
    public void Prepare(DrawList picture)
    {
        if (host.Scenes.AreHidden)
        {
            for (var i = 0; i < picture.Calls.Length; i++)
                if (Missing(picture.Calls[i]) != null)
                    picture.Skip(i);
            return;
        }
        FinishDue();
        foreach (ref readonly var call in picture.Calls)
        {
            if (Missing(call) is not { } folder)
                continue;
            TakeLate(folder, drawing: null);
            FinishDue();
        }
    }

    /// <summary>
    /// Fetches what a camera's picture for a texture lacks. False when the texture should keep what it shows, as its scene is leaving.
    /// </summary>
    public bool PrepareOffscreen(DrawList picture)
    {
        foreach (ref readonly var call in picture.Calls)
        {
            if (Missing(call) is not { } folder)
                continue;
            if (host.Scenes.HaveMadeRoom)
                return false;
            Fetch(folder);
        }
        return true;
    }

    /// <summary>Waits for a folder, for what can't come in a later frame: pixels that are read, and pictures for textures.</summary>
    public void Fetch(ArtFolder folder)
    {
        Need(folder, drawing: null);
        Pages.Finish(folder);
    }

    private void Need(ArtFolder folder, string? drawing)
    {
        // Whoever else holds it now, such as the scene before, may go before this scene does.
        if (host.Scenes.IsOpening)
            Take(folder);
        else if (folder.ReferenceCount == 0 || !(folder.IsThere || _due.Contains(folder)))
            TakeLate(folder, drawing);
    }

    private void Take(ArtFolder folder)
    {
        host.Scenes.Active.Folders.Add(folder);
        MarkDue(folder);
    }

    private void MarkDue(ArtFolder folder)
    {
        if (!_due.Contains(folder))
            _due.Add(folder);
    }

    private void TakeLate(ArtFolder folder, string? drawing)
    {
        if (!host.Scenes.AreHidden && _told.Add($"{host.Scenes.Active} {folder.Name}"))
            Report(folder, drawing);
        if (folder.ReferenceCount == 0)
            Take(folder);
        else
            MarkDue(folder);
    }

    private void Report(ArtFolder folder, string? drawing)
    {
        var what = drawing == null ? "a drawing that is shown or read" : $"\"{drawing}\"";
        var wayOut = folder.ReferenceCount > 0
            ? "wait for the load that brings it"
            : "name it in the ArtFolders of the scene or template, or keep a Content.Load of it";
        Log.Error($"Stall in \"{host.Scenes.Active}\": the folder \"{folder.Name}\" is unpacked in mid-play for {what}; {wayOut}");
    }

    private void FinishDue()
    {
        foreach (var folder in _due)
            Pages.Finish(folder);
        _due.Clear();
    }

    private static ArtFolder? Missing(in DrawCall call)
    {
        if (call.Texture is TexturePage { IsThere: false } page)
            return page.Folder;
        foreach (ref readonly var value in call.Material.Values)
            if (value.Texture is TexturePage { IsThere: false } property)
                return property.Folder;
        return null;
    }
}

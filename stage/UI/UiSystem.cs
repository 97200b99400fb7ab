namespace Stage;

/// <summary>Arranges layouts and canvases once a frame, and lists the parts of the interface that are switched on.</summary>
internal sealed class UiSystem(Host host)
{
    public LayoutRunner Layouts { get; } = new(host.Log);

    public List<Canvas> Canvases { get; } = [];

    public List<ScrollView> ScrollViews { get; } = [];

    /// <summary>Until there is a first one, nobody looks for <see cref="UiGroup"/>s.</summary>
    public bool HasGroups { get; set; }

    /// <summary>All elements that are switched on, in no order.</summary>
    public List<UiElement> Elements { get; } = [];

    /// <summary>What is drawn for an image without a picture.</summary>
    public Texture Plain { get; } = new(1, 1, [255, 255, 255, 255]);

    public void Add(UiElement element)
    {
        element.ListPlace = Elements.Count;
        Elements.Add(element);
    }

    public void Remove(UiElement element)
    {
        var last = Elements[^1];
        Elements[last.ListPlace = element.ListPlace] = last;
        Elements.RemoveAt(Elements.Count - 1);
    }

    /// <summary>After all movements of the frame, before its picture.</summary>
    public void Arrange()
    {
        FitCanvases();
        // A listener may switch a view off.
        for (var i = 0; i < ScrollViews.Count; i++)
            ScrollViews[i].Advance(host.Clock.UnscaledFrameTime);
        Layouts.Rebuild();
    }

    /// <summary>Canvases follow their cameras, and what lies on them follows.</summary>
    public void FitCanvases()
    {
        for (var i = 0; i < Canvases.Count; i++)
            Canvases[i].Fit();
        Layouts.Rebuild();
    }
}

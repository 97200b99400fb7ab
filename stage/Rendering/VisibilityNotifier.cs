namespace Stage;

/// <summary>Raises the events of renderers that come into view or leave it.</summary>
internal sealed class VisibilityNotifier
{
    private readonly List<Renderer> _renderers = [];

    public void Add(Renderer renderer)
    {
        renderer.IsWatched = true;
        renderer.WasVisible = renderer.IsVisible;
        _renderers.Add(renderer);
    }

    /// <summary>After each picture. What is off is told of once more; coming on, it is added anew.</summary>
    public void Tell()
    {
        for (var i = _renderers.Count - 1; i >= 0; i--)
        {
            var renderer = _renderers[i];
            if (!renderer.IsRunning)
            {
                renderer.IsWatched = false;
                _renderers.RemoveAt(i);
            }
            if (renderer.IsGone || renderer.IsVisible == renderer.WasVisible)
                continue;
            renderer.WasVisible = renderer.IsVisible;
            (renderer.WasVisible ? renderer.Appeared : renderer.Disappeared)?.Raise();
        }
    }
}

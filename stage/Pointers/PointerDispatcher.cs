namespace Stage;

/// <summary>Finds the topmost thing under each pointer and tells its handlers.</summary>
internal sealed class PointerDispatcher(Host host)
{
    private readonly Queue<PointerInput> _inputs = new();

    public Host Host => host;

    /// <summary>Asked in turn for what lies under a pointer.</summary>
    public List<IPicker> Pickers { get; } = [];

    /// <summary>From the window or a script; answered in the next frame's pointer phase.</summary>
    public void Enqueue(PointerInput input) => _inputs.Enqueue(input);

    public void Dispatch() => _inputs.Clear();

    /// <summary>Ends all held touches: focus is lost or the window minimised.</summary>
    public void CancelAll() { }
}

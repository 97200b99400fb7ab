namespace Stage;

/// <summary>
/// A property of a figure that clips switch rather than blend, such as a variant or a picture. It is put back when no clip sets it any
/// more.
/// </summary>
internal abstract class DiscreteProperty
{
    private object? _shown;

    /// <summary>What the clips of this frame ask for; null for what it shows by itself.</summary>
    public object? Wanted { get; set; }

    public void Apply()
    {
        if (!Equals(_shown, Wanted))
        {
            if (_shown == null)
                Remember();
            _shown = Wanted;
            if (_shown == null)
                Restore();
            else
                Set(_shown);
        }
        Wanted = null;
    }

    protected abstract void Remember();
    protected abstract void Set(object value);
    protected abstract void Restore();
}

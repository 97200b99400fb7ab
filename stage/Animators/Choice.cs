namespace Stage;

/// <summary>Something that a figure shows, changed by clips and put back when none of them asks for it any more.</summary>
internal abstract class Choice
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

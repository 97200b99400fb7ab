namespace Stage;

/// <summary>Packs on their way, then in use until they are released.</summary>
public sealed class ContentLoad : Loading<ContentLoad>
{
    private readonly ContentLoader _loader;
    private readonly string[] _things;
    private PackSlot[] _packs;

    /// <param name="things">The single things that were asked for, as in "meadow/cloud".</param>
    internal ContentLoad(ContentLoader loader, PackSlot[] packs, string[] things)
    {
        _loader = loader;
        _packs = packs;
        _things = things;
        foreach (var pack in packs)
            pack.Users++;
    }

    /// <summary>The share of its packs that are there, 0 to 1.</summary>
    public float Progress => Done || _packs.Length == 0 ? 1 : (float)_packs.Count(p => p.IsDone) / _packs.Length;

    /// <summary>Some pack could not be loaded, or lacks what was asked for; the log tells why, and the next request tries again.</summary>
    public bool Failed { get; private set; }

    /// <summary>False once it was released.</summary>
    public bool Valid { get; private set; } = true;

    internal override bool CanEndAtOnce => true;

    internal bool IsReady => Array.TrueForAll(_packs, static p => p.IsDone);

    /// <summary>Once it is ready.</summary>
    internal bool LacksPack => Array.Exists(_packs, static p => p.Pack == null);

    /// <summary>Lets go of the packs. What of them is still shown or kept by someone stays alive for him.</summary>
    public void Release()
    {
        if (!Valid)
            return;
        Valid = false;
        foreach (var pack in _packs)
            pack.Users--;
        _packs = [];
        _loader.HasUnused = true;
    }

    internal override bool IsOver(HostClock clock, double due) => Done || !Valid;

    internal override void Complete()
    {
        Failed = LacksPack || !_loader.Names.HaveAll(_things);
        base.Complete();
    }
}

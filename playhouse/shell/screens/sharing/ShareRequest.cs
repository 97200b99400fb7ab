namespace Playhouse.Shell;

/// <summary>A picture that a grown-up may share. The scene's <see cref="ShareScreen"/> shows it, and answers once.</summary>
public sealed class ShareRequest
{
    /// <summary>Path of a PNG file, which must stay there until the answer.</summary>
    public required string Picture { get; init; }

    public string Text { get; init; } = "";

    /// <summary>Empty for none.</summary>
    public string Link { get; init; } = "";

    /// <summary>Hears the result, and the name of the place that was chosen.</summary>
    public Action<ShareResult, string>? Answered { get; init; }

    /// <summary>Whoever calls it has asked the parental gate before.</summary>
    public void Share() => Signals.Get<ShareSignal>().Dispatch(this);
}

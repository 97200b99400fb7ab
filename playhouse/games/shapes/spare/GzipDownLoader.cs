namespace Playhouse.Games.Shapes;

/// <summary>Takes files packed by gzip too. Without a request it counts as done.</summary>
public sealed class GzipDownLoader : DownLoader
{
    public override bool IsDone => Sent is null or { Done: true };

    public override bool IsComplete => Sent is { Done: true } && !IsFail;

    protected override string Encodings => "gzip, deflate";
}

namespace Playhouse.Core;

/// <summary>A service's own words for why it gives no result.</summary>
public sealed class ErrorData
{
    public int Code { get; set; }
    public string? Message { get; set; }
    public string? Data { get; set; }
}

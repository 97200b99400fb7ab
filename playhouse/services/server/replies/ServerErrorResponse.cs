namespace Playhouse.Services;

/// <summary>Why the server did not do what it was asked, or could not be asked.</summary>
public sealed class ServerErrorResponse
{
    /// <summary>A status of HTTP, or a <see cref="CustomHttpStatusCode"/>.</summary>
    public int Code { get; set; }
    public string? Description { get; set; }

    /// <summary>The name of the status, such as "Service Unavailable".</summary>
    public string? StatusCode { get; set; }

    public string FullErrorText => $"Description: {Description} Code: {Code} StatusCode: {StatusCode}";
}

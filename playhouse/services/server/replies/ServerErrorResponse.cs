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

    /// <summary>For all that keeps the server from giving an answer which can be used.</summary>
    internal static ServerErrorResponse Unavailable(string? why) =>
        new() { Code = 503, Description = why, StatusCode = "Service Unavailable" };
}

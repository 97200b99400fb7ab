namespace StandIn;

/// <summary>A request as it came.</summary>
/// <param name="Path">Such as "store/state": without the interface's version.</param>
public sealed record AskedRequest(string Method, string Path, string Body, string Cookie, bool HasCertificate);

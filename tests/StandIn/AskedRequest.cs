namespace StandIn;

/// <summary>A request as it came.</summary>
/// <param name="Path">Such as "store/state": without the interface's version.</param>
/// <param name="Query">Such as "?index=1048576".</param>
/// <param name="Range">Such as "bytes=0-2048".</param>
public sealed record AskedRequest(
    string Method, string Path, string Body, string Cookie, bool HasCertificate, string Query = "", string Range = "");

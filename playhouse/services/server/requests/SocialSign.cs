namespace Playhouse.Services;

/// <summary>Signs in with what another provider tells about its user.</summary>
/// <param name="raw">Such as a <see cref="GoogleUserData"/>.</param>
public sealed class SocialSign(string provider, object? raw) : BaseUserRequest
{
    public string Provider => provider;
    public object? Raw => raw;
}

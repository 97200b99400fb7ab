namespace Playhouse.Services;

/// <summary>The server no longer serves this version of the app.</summary>
public sealed class RequireUpdateSignal : ASignal;

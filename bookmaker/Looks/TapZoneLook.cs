namespace Bookmaker;

/// <summary>Nothing, but it can be touched.</summary>
internal sealed record TapZoneLook : Look;

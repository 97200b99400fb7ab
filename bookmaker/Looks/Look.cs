namespace Bookmaker;

/// <summary>What a thing shows, or where it can be touched.</summary>
internal abstract record Look;

namespace Stage;

/// <summary>Why the program can't start from its files.</summary>
/// <param name="IsInUse">They are there, but another program lets nobody read one of them.</param>
internal sealed record CopyFault(string Reason, bool IsInUse = false);

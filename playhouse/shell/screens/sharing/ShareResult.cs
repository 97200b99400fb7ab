namespace Playhouse.Shell;

/// <summary>How a <see cref="ShareRequest"/> ended.</summary>
public enum ShareResult
{
    Unknown,
    Shared,
    NotShared,
}

namespace Playhouse.Shell;

/// <summary>How a transfer ended.</summary>
internal enum TransferEnd
{
    Complete,
    Failed,
    Canceled,

    /// <summary>This device has no room for it.</summary>
    NoSpace,
}

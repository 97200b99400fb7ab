namespace Stage;

/// <summary>A setting that also holds what belongs to the moment.</summary>
internal interface ICopiedInPart
{
    /// <summary>Called on the copy: drops the rest.</summary>
    void KeepSettings();
}

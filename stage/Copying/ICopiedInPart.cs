namespace Stage;

/// <summary>A setting whose object also holds momentary state, which copies must not take over.</summary>
internal interface ICopiedInPart
{
    /// <summary>Called on the copy: drops the momentary state.</summary>
    void KeepSettings();
}

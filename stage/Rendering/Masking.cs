namespace Stage;

/// <summary>What a renderer has to do with masks.</summary>
public enum Masking
{
    None,

    /// <summary>
    /// Seen only where a mask is. The masks of its own <see cref="SortingGroup"/> count; when there are none, those of the
    /// next group around it, and at last those outside of all groups.
    /// </summary>
    Inside,

    /// <summary>Not seen itself: where it would be, what is masked shows.</summary>
    Mask,
}

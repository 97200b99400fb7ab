namespace Stage;

/// <summary>What a <see cref="ChoiceTrack"/> chooses.</summary>
internal enum ChoiceKind
{
    /// <summary>The variant that a place of the figure shows.</summary>
    Variant,

    /// <summary>Whether a part is active.</summary>
    Active,
}

namespace Stage;

/// <summary>What a <see cref="DiscreteTrack"/> chooses.</summary>
internal enum DiscretePropertyKind
{
    /// <summary>The variant that a place of the figure shows.</summary>
    Variant,

    /// <summary>Whether a part is active.</summary>
    Active,
}

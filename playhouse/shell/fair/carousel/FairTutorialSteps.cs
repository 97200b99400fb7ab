namespace Playhouse.Shell;

/// <summary>What a child finds at the fair, one after the other, for <see cref="UserPreferences.TutorialStepsComplete"/>.</summary>
internal static class FairTutorialSteps
{
    /// <summary>All rides were shown.</summary>
    public const int Presented = 1;

    /// <summary>The penguin's book was opened.</summary>
    public const int Opened = 2;

    /// <summary>The child is back from it.</summary>
    public const int Returned = 3;

    /// <summary>Day has become night, or night day.</summary>
    public const int Switched = 4;
}

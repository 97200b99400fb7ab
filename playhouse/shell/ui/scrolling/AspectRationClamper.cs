namespace Playhouse.Shell;

/// <summary>How far a choice may be scrolled on a screen of one shape.</summary>
/// <param name="clampLeftValue">The greatest anchored x of its content.</param>
/// <param name="clampRightValue">The least.</param>
public sealed record AspectRationClamper(ScreenType screenType, float clampLeftValue, float clampRightValue);

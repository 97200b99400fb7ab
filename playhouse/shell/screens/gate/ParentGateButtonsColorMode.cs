namespace Playhouse.Shell;

/// <summary>How a gate's answers look. Only the random ones don't give the right answer away.</summary>
public enum ParentGateButtonsColorMode
{
    RightAnswerColorTint,
    RightAnswerSpriteChange,
    RandomColorTint,
    RandomSpriteChange,
}

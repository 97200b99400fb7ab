namespace Playhouse.Games.Cooking;

/// <summary>How a condition looks at its parameter.</summary>
public enum AnimatorTransitionConditionType
{
    If,
    IfNot,
    Greater,
    Less,
    Equals,
    NotEqual,
}

namespace Playhouse.Gameplay;

/// <summary>The answers that a task offers, and what it asks for.</summary>
public class ChoiceGameplayData : VisualBaseGameplayData
{
    public ChoiceGameplayData(IdentifiersData right, params IEnumerable<VisualIdentifierData> answers) : base(answers) => Right = right;

    public IdentifiersData Right { get; }
}

namespace Playhouse.Gameplay;

/// <summary>Asks for one of several answers. Its data is a <see cref="ChoiceGameplayData"/>.</summary>
public class ChoiceTask : BaseTaskData
{
    public ChoiceTask(IdentifiersData right, params IEnumerable<VisualIdentifierData> answers)
        : base(new ChoiceGameplayData(right, answers), new MatchByIdentifiers(right)) { }
}

namespace Playhouse.Gameplay;

/// <summary>Asks for an answer to be brought to where it belongs: to a thing that shares a number with it.</summary>
public class ContactTask : BaseTaskData
{
    public ContactTask(params IEnumerable<VisualIdentifierData> answers)
        : base(new VisualBaseGameplayData(answers), new MatchByCollidedIdentifiers()) { }
}

/*
 * Answers with a preset flag, which permits unless set otherwise.
 */
namespace Playhouse.Gameplay;

public class DefaultTaskObtainCondition : TaskObtainCondition
{
    internal bool _isPermitted = true;

    public override bool IsPermitted() => _isPermitted;
}

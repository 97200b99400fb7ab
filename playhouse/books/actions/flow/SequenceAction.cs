namespace Playhouse.Books;

/// <summary>Each start takes the next of its relations, whatever exit that names.</summary>
public sealed class SequenceAction : BaseAction
{
    internal bool loop;
    internal int index;

    protected override void ReadSettings(Table data)
    {
        loop = data.Get("loop", false);
    }

    public override void Start()
    {
        var step = index < relations.Length ? relations[index] : null;
        if (step != null)
            index++;
        if (loop && index == relations.Length)
            index = 0;
        base.Start();
        if (step?.TargetIn(project) is { } target)
            Deliver(step.inPoint, target);
    }

    public override void ResetAction()
    {
        base.ResetAction();
        index = 0;
    }
}

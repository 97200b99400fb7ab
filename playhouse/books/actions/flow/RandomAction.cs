namespace Playhouse.Books;

/// <summary>Each start takes one of the relations from its exit "Random".</summary>
public sealed class RandomAction : BaseAction
{
    /// <summary>Every relation is taken once before any comes again.</summary>
    internal bool unique;

    internal int uniqueIndex;
    internal Relation[]? randomRelations;

    protected override void ReadSettings(Table data)
    {
        unique = data.Get("unique", false);
        randomRelations = null;
    }

    public override void Start()
    {
        var choices = randomRelations ??= FindChoices();
        base.Start();
        if (choices.Length == 0)
            return;
        var choice = choices[unique ? NextUnique(choices) : Chance.Range(0, choices.Length)];
        if (choice.TargetIn(project) is { } target)
            Deliver(choice.inPoint, target);
    }

    private Relation[] FindChoices()
    {
        var choices = Array.FindAll(relations, static relation => relation.exitPoint == "Random");
        if (unique)
            Shuffle(choices, keptIndex: -1);
        return choices;
    }

    /// <summary>The last of each round keeps its place, so that none comes twice in a row.</summary>
    private int NextUnique(Relation[] choices)
    {
        var next = uniqueIndex;
        uniqueIndex = (next + 1) % choices.Length;
        if (uniqueIndex == 0)
            Shuffle(choices, keptIndex: next);
        return next;
    }

    private static void Shuffle(Relation[] choices, int keptIndex)
    {
        for (var last = choices.Length - 1; last > 0; last--)
        {
            var other = Chance.Range(0, last + 1);
            if (last != keptIndex && other != keptIndex)
                (choices[last], choices[other]) = (choices[other], choices[last]);
        }
    }
}

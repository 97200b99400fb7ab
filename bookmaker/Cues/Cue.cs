namespace Bookmaker;

/// <summary>
/// Something that happens on a page. One that no other cue starts begins with the page; every other waits for its turn. The methods of
/// <see cref="Following"/> tell what follows it.
/// </summary>
public abstract class Cue
{
    private readonly string _kind;
    private readonly List<Relation> _relations = [];

    private protected Cue(Page page, string kind)
    {
        Page = page;
        _kind = kind;
        page.Cues.Add(this);
    }

    /// <summary>Stops it where it is.</summary>
    public Order Off => Entry("Stop");

    internal Page Page { get; }
    internal string Kind => _kind;

    /// <summary>Its keys in the finished book. What is known only when every node has its number is a <see cref="Reference"/>.</summary>
    internal Table Settings { get; } = new();

    internal IReadOnlyList<Relation> Relations => _relations;

    /// <summary>Cues that live within it.</summary>
    internal List<Cue> Inner { get; } = [];

    /// <summary>Another cue starts it, so it does not begin by itself.</summary>
    internal bool IsCalled { get; set; }

    /// <summary>Begins with the page, whoever else starts it.</summary>
    internal bool BeginsAnyway { get; set; }

    internal bool Begins => BeginsAnyway || (!IsCalled && BeginsByItself);

    internal int Id { get; set; }

    /// <summary>The exits that it really reaches, set up as it is.</summary>
    internal virtual IEnumerable<string> Exits => ["Start", "Complete", "Stop"];

    internal virtual IEnumerable<string> Entries => ["Start", "Stop"];

    /// <summary>The exit that it reaches when a finger takes hold of something; null for what feels no fingers.</summary>
    internal virtual string? ExitOfTouch => null;

    /// <summary>Gives an order when a finger has done what there is to do: a tap, or all of a drag.</summary>
    internal virtual void WhenDone(Order order) => Connect(ExitOfTouch!, [order]);

    /// <summary>False for what would make no sense unasked, like counting.</summary>
    internal virtual bool BeginsByItself => true;

    internal Order Entry(string name) => new(this, name);

    internal void Connect(string exit, ReadOnlySpan<Order> orders)
    {
        foreach (var order in orders)
        {
            if (order.Cue.Page != Page)
                throw Page.Fault($"\"{Kind}\" gives an order to \"{order.Cue.Kind}\" of the page \"{order.Cue.Page.Name}\": " +
                    "cues reach only those of their own page");
            order.Cue.IsCalled |= order.Entry is not ("Stop" or "Pause" or "Resume");
            _relations.Add(new Relation(exit, order));
        }
    }

    /// <summary>What follows an exit follows one of another cue from now on.</summary>
    private protected void HandOver(string exit, Cue other, string otherExit)
    {
        var handed = _relations.FindAll(relation => relation.Exit == exit);
        _relations.RemoveAll(relation => relation.Exit == exit);
        other._relations.AddRange(handed.Select(relation => relation with { Exit = otherExit }));
    }

    /// <summary>Called when the whole page is directed, before anything is checked.</summary>
    internal virtual void Settle()
    {
    }

    /// <summary>Called when the whole page is directed.</summary>
    internal virtual void Check()
    {
        if (!Begins && !IsCalled)
            throw Page.Fault($"nobody ever starts this \"{Kind}\": put it into the orders of a cue");
        foreach (var (exit, order) in _relations)
        {
            if (!Exits.Contains(exit))
                throw Page.Fault(
                    $"\"{Kind}\" never reaches \"{exit}\", so \"{order.Cue.Kind}\" would wait for ever: it has {Listed(Exits)}");
            if (!order.Cue.Entries.Contains(order.Entry))
                throw Page.Fault($"\"{order.Cue.Kind}\" can't be told \"{order.Entry}\": it knows {Listed(order.Cue.Entries)}");
        }
    }

    private static string Listed(IEnumerable<string> names) =>
        names.Any() ? string.Join(", ", names.Select(name => $"\"{name}\"")) : "nothing of the kind";
}

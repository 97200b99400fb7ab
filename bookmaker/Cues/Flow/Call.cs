/*
 * Starts its listeners by reference: a lone one is set under "dispatcher", any other number as a
 * list under "dispatchers".
 */
namespace Bookmaker;

/// <summary>Reaches all of its listeners.</summary>
public sealed class Call : Cue
{
    internal Call(Page page, Listener[] listeners) : base(page, "Sender") =>
        _ = listeners is [var one]
            ? this.Set("dispatcher", Reference.To(one))
            : this.Set("dispatchers", Reference.ToAll(listeners));

    internal override IEnumerable<string> Exits => ["Start"];
    internal override bool BeginsByItself => false;
}

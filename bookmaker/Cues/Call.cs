/*
 * Sends to one listener by a single id and otherwise to a list, with ids looked up later; it needs
 * another cue to start it.
 */
namespace Bookmaker;

/// <summary>Reaches all of its listeners.</summary>
public sealed class Call : Cue
{
    internal Call(Page page, Listener[] listeners) : base(page, "Sender") =>
        _ = listeners is [var one]
            ? this.Set("dispatcher", Later.Id(one))
            : this.Set("dispatchers", new Later(() => listeners.Select(listener => listener.Id).ToArray()));

    internal override IEnumerable<string> Exits => ["Start"];
    internal override bool BeginsByItself => false;
}

/*
 * Checks that MessageReceivers.Send passes a text to the receivers registered under a name for the
 * component types an object holds. Unknown names and failing receivers end up in the host's log
 * instead of throwing.
 */
namespace Stage.Tests;

public sealed class ReceiverTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("Open", "book", "shelf opens book, door opens book", "")]
    [InlineData("Close", "now", "door closes now", "")]
    [InlineData("Break", "x", "", "\"hall\" has nobody who answers to \"Break\"")]
    [InlineData("open", "x", "", "\"hall\" has nobody who answers to \"open\"")]
    [InlineData("Destroy", "x", "", "\"hall\" has nobody who answers to \"Destroy\"")]
    [InlineData("Fail", "x", "", "hall:Shelf failed in receiving \"Fail\"")]
    public void A_text_reaches_all_who_are_registered_for_its_name(string name, string text, string heard, string logged)
    {
        var calls = new List<string>();
        // Shelf is registered first and answers first, although Door stands first on the hall.
        MessageReceivers.Register<Shelf>("Open", (_, t) => calls.Add($"shelf opens {t}"));
        MessageReceivers.Register<Door>("Open", (_, t) => calls.Add($"door opens {t}"));
        MessageReceivers.Register<Door>("Close", (_, t) => calls.Add($"door closes {t}"));
        MessageReceivers.Register<Shelf>("Fail", (_, _) => throw new InvalidOperationException());
        var hall = _host.Root.Add("hall", new Door(), new Shelf());

        MessageReceivers.Send(hall, name, text);
        Assert.Equal(heard, string.Join(", ", calls));
        // Only the part before the first ": " is compared, which leaves out the details of the
        // error. "hall:Shelf" survives, having no space after its colon.
        Assert.Equal(logged, string.Join(", ", _host.Entries.Select(e => e.Text.Split(": ")[0])));
    }

    private sealed class Shelf : Component;

    private sealed class Door : Component;
}

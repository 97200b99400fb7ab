/*
 * Checks how a node that hosts an object from a template passes messages between the book and the
 * app, and that it cleans up after itself. WithHost makes a page with the host as node 5, action 1
 * that sends it a message, and action 2 that waits for the answer. The first test opens this with
 * a template, the second without.
 */
using Playhouse.Books;
using Playhouse.Core;
using Playhouse.Shell;
using static Playhouse.Tests.Books.TinyBook;

namespace Playhouse.Tests.Books;

public sealed class TemplateObjectTests
{
    [Fact]
    public void A_message_to_a_host_reaches_the_app_which_takes_a_sticker_back()
    {
        using var book = new OpenBook();
        var messages = new BookMessages();
        BookEditorAPIHandler.Register();
        book.Open(WithHost());
        book.Turn(0);
        // Gives the template time to arrive, since a message to an empty host goes nowhere.
        book.Host.Play(0.1f);
        book.Player.project.Find<BaseAction>(1)!.Start();

        // No frame lies between sending and this line, so the app's answer has come back within
        // the call.
        Assert.Equal("counted", book.Heard);
        Assert.Equal(["method=rewardWithNewStickers"], messages.All);

        var node = book.Player.project.Find<Node>(5)!;
        node.SceneObject.Active = false;
        book.Host.Frame();
        // The node has been switched off, and one frame later both the reference and the child
        // object are gone.
        Assert.Null(((TemplateObjectComponent)node.meshComponent!).Instance);
        Assert.Empty(node.Transform.Children);
    }

    [Fact]
    public void Without_a_template_or_before_it_is_there_nobody_hears_and_nothing_is_left()
    {
        using var book = new TinyBook(WithHost());
        book.Host.Frame();
        book.Call("1.Start");
        Assert.Empty(book.Host.Errors);

        var messages = new BookMessages();
        BookEditorAPIHandler.Register();
        // On and off again within one frame, so the host is off before the object can be there.
        // Nothing that comes later may stay under the node.
        foreach (var isActive in (bool[])[false, true, false])
            book.Get<Node>(5).SceneObject.Active = isActive;
        book.Host.Play(0.1f);
        Assert.Empty(book.Get<Node>(5).Transform.Children);
        Assert.Empty(messages.All);
    }

    private static Table WithHost() => Page(
        [Node(5, ("components", new Table { ["object_host"] = new Table { ["path"] = "any" } }))],
        Action(1, "SendMessage", "", ("object", 5), ("method", "RecieveMessage"), ("argument", "method=rewardWithNewStickers")),
        Action(2, "ReceiverMessage", "Complete>99.counted", ("method", "DecrementSticker"), ("autostart", true)));
}

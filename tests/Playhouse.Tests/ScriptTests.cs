/*
 * Plays single steps of a Script on a running Show, to check that a bad step fails with a message
 * that quotes it, and that page numbers count from the first page after the title.
 */
using Director;
using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests;

// Only one window at a time.
[Collection(nameof(MeadowTests))]
public sealed class ScriptTests
{
    private static readonly (string Step, string Told)[] _mistakes =
    [
        ("jump Bear", "there is no step \"jump\""),
        ("wait", "something is missing at its end"),
        ("drag 300 200 400", "something is missing at its end"),
        ("wait 0 seconds", "\"seconds\" is left over"),
        ("release finger 2 now", "\"now\" is left over"),
        ("turn Garden", "there is no island \"Garden\""),
    ];

    [Fact]
    public void A_mistake_in_a_step_is_told_with_the_step()
    {
        using var show = new Show(ConstantScenes.TransitionScene);
        var script = new Script(show);

        // One script plays them all, so a refused step must not spoil the next. Just the start of
        // the message is compared; it may go on after that.
        Assert.All(_mistakes, mistake => Assert.StartsWith(
            $"\"{mistake.Step}\": {mistake.Told}", Assert.Throws<ArgumentException>(() => script.Play(mistake.Step)).Message));
    }

    [Theory]
    [InlineData("post-for-mole", "spring")]
    [InlineData("pip-fetches-the-colors", "Start Scene")]
    public void Page_0_is_the_first_after_the_title(string book, string first)
    {
        using var show = new Show(book);
        // The player must have loaded the book and come to rest before a step can turn its pages.
        show.PlayUntil(static () => Player.instance is { Loaded: true, loading: false, busy: false });

        new Script(show).Play("page 0");

        Assert.Equal(first, Player.instance!.CurrentScene!.data.Get("name", ""));
    }
}

/*
 * Runs the app against a local publisher's server and uses the account page as a parent would. The
 * constructor waits for a user number before it opens the page. The tests then tap and type, wait
 * with AssertAnswered until the buttons work again, and compare the term of the message. The list
 * of requests that the server saw shows whether something was asked at all, or asked twice.
 */
using Director;
using Playhouse.Services;
using Playhouse.Shell;
using StandIn;

namespace Playhouse.Tests.Shell;

/// <summary>The account page by pointer and keys, with a server that answers.</summary>
public sealed class AccountScreenTests : IDisposable
{
    private const string Known = $"{PublisherServer.KnownEmail}{{Tab}}{PublisherServer.KnownPassword}{{Enter}}";

    private readonly PublisherSetup _publisher = new();
    private readonly RunningApp _app;

    public AccountScreenTests()
    {
        _app = new RunningApp { Publisher = _publisher };
        _app.Start();
        _app.PlayUntil(() => KelvoServerPrefs.GetUserId() != "");
        ScreenIds.Account.Show();
        _app.Play(1);
    }

    private static AccountScreen Page => Scenes.Find<AccountScreen>()!;

    /// <summary>
    /// A hidden message counts as an empty text, whatever term it last had.
    /// </summary>
    private string Message => Page._message.SceneObject.Active ? Page._message.Term : "";

    public void Dispose()
    {
        // The app goes first, so that it doesn't ask a server that is already gone.
        _app.Dispose();
        _publisher.Dispose();
    }

    [Theory]
    [InlineData("{Enter}", "account-no-email")]
    [InlineData("parent{Tab}sunflower{Enter}", "account-no-email")]
    [InlineData("parent@example.org{Enter}", "account-no-password")]
    public void What_is_plainly_wrong_is_told_before_the_server_is_asked(string typed, string message)
    {
        Type(typed);
        Assert.Equal((message, false), (Message, Asked("account")));
    }

    [Theory]
    [InlineData("SignIn", "nobody@example.org{Tab}secret", "account-unknown")]
    [InlineData("SignIn", "parent@example.org{Tab}secret", "account-wrong-password")]
    [InlineData("SignUp", "parent@example.org{Tab}secret", "account-taken")]
    [InlineData("Forgot", "nobody@example.org", "account-unknown")]
    public void What_the_server_refuses_has_a_sentence_of_its_own(string button, string typed, string message)
    {
        // Signing up needs the form for a new account first; the other buttons are used as the
        // page opens.
        if (button == "SignUp")
            _app.Tap("account-new");
        Type(typed);
        _app.Tap(button);
        AssertAnswered(message);
        Assert.False(KelvoServerPrefs.IsSignedIn);
    }

    [Fact]
    public void A_server_out_of_order_and_one_out_of_reach_are_told_apart()
    {
        _publisher.Server.On("account/login").AnswersAsHotel();
        Type(Known);
        AssertAnswered("account-failed");

        // The address is changed while the page stays open, so the login typed above is sent again
        // by the button alone.
        KelvoServerPrefs.Configuration._urlServer = "https://127.0.0.1:1/";
        _app.Tap("SignIn");
        AssertAnswered("account-offline");
    }

    [Fact]
    public void A_parent_signs_in_changes_the_address_and_signs_out()
    {
        Type(Known);
        AssertAnswered("account-signed-in");
        Assert.Equal((true, PublisherServer.KnownEmail, ""), (KelvoServerPrefs.IsSignedIn, Page._ownerEmail.Text, Page._password.Text));

        _app.Tap("NewEmail");
        _app.Type("{Enter}");
        Assert.Equal("account-no-email", Message);
        // Typing on takes the message away, and the spaces before and after the address don't make
        // it invalid.
        _app.Type(" ");
        Assert.Equal("", Message);
        _app.Type("anna@example.org {Enter}");
        AssertAnswered("account-letter");
        Assert.Contains("anna@example.org", Page._message.Get<Label>()!.Text);
        // The old address stays until the new one is confirmed, which Confirm does below on the
        // server's side.
        Assert.Equal(PublisherServer.KnownEmail, Page._ownerEmail.Text);

        _app.Tap("SignOut");
        AssertAnswered("account-signed-out");
        Assert.False(KelvoServerPrefs.IsSignedIn);

        _publisher.Server.Confirm("anna@example.org");
        Type("{SelectAll}anna@example.org");
        _app.Tap("Forgot");
        CloseLetter();
    }

    [Fact]
    public void While_the_server_thinks_nothing_else_is_asked_and_the_page_may_close()
    {
        var release = new TaskCompletionSource();
        _publisher.Server.On("account/signup").WaitsFor(release.Task);
        _app.Tap("account-new");
        // Two Enters and the tap below make three attempts, of which a single request may reach
        // the server while the first is unanswered.
        Type("anna@example.org{Tab}secret{Enter}{Enter}");
        _app.Tap("SignUp");
        // Kept in a variable because Page searches the scenes anew, and the page is closed before
        // its password is checked.
        var page = Page;
        var text = page._buttons.Single(button => button._action == AccountActionType.SignUp)._text;
        Assert.Equal("account-wait", text.Term);

        _app.Back();
        release.SetResult();
        _app.PlayUntil(() => KelvoServerPrefs.IsSignedIn);
        Assert.Single(_publisher.Server.Asked, request => request.Path == "account/signup");
        Assert.Equal("", page._password.Text);

        ScreenIds.Account.Show();
        _app.Play(1);
        Assert.Equal(("anna@example.org", "account-create", ""), (Page._ownerEmail.Text, text.Term, Message));
    }

    private void Type(string keys)
    {
        _app.Tap("Email");
        _app.Type(keys);
    }

    private bool Asked(string path) => _publisher.Server.Asked.Any(request => request.Path.StartsWith(path, StringComparison.Ordinal));

    private void AssertAnswered(string message)
    {
        // Buttons that can be used again are the sign that the answer has come; the message is
        // read after that, or it could be the one from before.
        _app.PlayUntil(() => Page._buttons.All(button => button._button.Interactable), seconds: 60);
        Assert.Equal(message, Message);
    }

    private void CloseLetter()
    {
        _app.PlayUntil(() => Scenes.Find("Okay") is { ActiveInTree: true }, seconds: 60);
        _app.Play(1);
        _app.Tap("Okay");
        _app.Play(1);
    }
}

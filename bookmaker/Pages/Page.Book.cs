namespace Bookmaker;

// What reaches beyond the page.
public abstract partial class Page
{
    private const string Popup = "Popup";

    protected internal Plain TurnPage() => new(this, "ChangeScene");

    protected internal Plain TurnBack() => CallApp("PreviousPage");

    protected internal Plain GoTo<T>() where T : Page => new Plain(this, "ChangeScene").Set("scene", Reference.To(typeof(T)));

    /// <summary>Opens a scene over this page: <c>Then</c> follows when it was won, <c>IfStopped</c> when it was given up.</summary>
    protected internal Plain Open<T>() where T : PopupPage =>
        new Plain(this, Popup, "Start", "Complete", "Stop", "Close").Set("scene", Reference.To(typeof(T)));

    /// <summary>Plays this page again from its beginning.</summary>
    protected internal Plain StartOver() => new(this, "ResetScene");

    /// <summary>The story goes on without that page; every other one is there again.</summary>
    protected internal Plain LeaveOut<T>() where T : Page =>
        new Plain(this, "Scenario", "Start").Set("objects", new Reference(from => from.Book.IdsWithout(from, typeof(T))));

    /// <summary>Takes effect when the next page opens.</summary>
    /// <param name="language">As in "de".</param>
    protected internal Plain Speak(string language) =>
        new Plain(this, "ChangeLanguage", "Start", "Complete").Set("locale", Book.Language(this, language));

    /// <summary>When any page comes into view; for the HUD, which is always there.</summary>
    protected internal Plain WhenAnyOpened(params ReadOnlySpan<Order> orders) => new Plain(this, "SceneAction", "Start").With(orders);

    /// <summary>A line of the story, in a panel that slides in above everything.</summary>
    /// <param name="width">In percent of half the screen; by itself all that is free between the buttons in its corners.</param>
    protected internal Plain Hint(
        string text, float seconds, float width = 34, float size = 26, bool atTop = true, string color = "#5b4048")
    {
        var hint = new Plain(this, "ToolTip", "Start", "Complete", "Stop").Set("time", seconds).Set("position", atTop ? "top" : "bottom")
            .Set("color", (Color32)Color.Parse(color)).Set("font", BookFont.Name).Set("has_border", true)
            .Set("width", width).Set("height", 8f).Set("size", size);
        Book.Words(hint, text);
        return hint;
    }

    /// <summary>When the app calls the book by this name.</summary>
    protected internal Plain WhenAppCalls(string name, params ReadOnlySpan<Order> orders) =>
        new Plain(this, "ReceiverMessage", "Start", "Complete", "Stop").Set("method", name).Then(orders);

    /// <summary>Calls the app or its player of books by this name, or a thing that the app has put into the page.</summary>
    protected internal Plain CallApp(string name, string argument = "", Thing? thing = null) =>
        new Plain(this, "SendMessage", "Start", "Complete").Set("method", name).Set("argument", argument)
            .Set("object", thing is null ? null : Reference.ToShown(thing));
}

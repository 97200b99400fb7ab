using Playhouse.Books;

namespace Playhouse.Shell;

/// <summary>Hears what books tell the app: whom the child has helped there, and that a reward is due.</summary>
public sealed class BookEditorAPIHandler : TemplateObject
{
    /// <summary>Books find it from now on.</summary>
    public static void Register()
    {
        Templates.Register(TemplateObjectComponent.TemplateKey, static () => new SceneObject("Messages", new BookEditorAPIHandler()));
        MessageReceivers.Register<BookEditorAPIHandler>(nameof(RecieveMessage),
            static (handler, message) => handler.RecieveMessage(message));
    }

    /// <param name="message">Pairs such as "method=Ovi", with blanks between them.</param>
    public void RecieveMessage(string message)
    {
        Log.Info($"The book says \"{message}\"");
        ParseMessage(message, out var method, out _);
        var remembered = UserPreferences.Instance;
        switch (method)
        {
            case "Ovi":
                remembered.IsOviraptor = true;
                break;
            case "Plezio":
                remembered.IsPleziozavr = true;
                break;
            case "Comp":
                remembered.IsCompsognat = true;
                break;
            case "Brahio":
                remembered.IsBrahiozavr = true;
                break;
            case "Velo":
                remembered.IsVelociraptor = true;
                break;
            case "Igua":
                remembered.IsIguanodon = true;
                break;
            case "Stego":
                remembered.IsStegozavr = true;
                break;
            case "Pahi":
                remembered.IsPahicifalozavr = true;
                break;
            case "rewardWithNewStickers":
                OnRewardWithNewStickers();
                break;
            default:
                Log.Warn($"Action with this method name '{method}' is not defined");
                break;
        }
        // There may be a quarter of an hour until the child leaves the book.
        remembered.Save();
    }

    /// <param name="method">Empty when the message names none. The last one counts.</param>
    /// <param name="args">All other pairs. The first of a name counts.</param>
    public static void ParseMessage(string message, out string method, out Dictionary<string, string> args)
    {
        (method, args) = ("", []);
        foreach (var token in message.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = token.Split('=');
            var value = parts.Length > 1 ? parts[1] : "";
            if (parts[0] == "method")
                method = value;
            else
                args.TryAdd(parts[0], value);
        }
    }

    /// <summary>Where there is no board for them, they are used up.</summary>
    public void OnRewardWithNewStickers()
    {
        if (StickersController.Instance is { } controller)
            controller.RewardWithNewStickers();
        else
            StickersController.CountReward();
    }
}

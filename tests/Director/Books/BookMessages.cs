using Playhouse.Books;
using Stage;

namespace Director.Books;

/// <summary>
/// Stands in for the app's part to which books send their messages. It keeps them, and takes back the counter of a book that asks for
/// stickers, as if they had been handed out.
/// </summary>
internal sealed class BookMessages : TemplateObject
{
    private const string Reward = "rewardWithNewStickers";

    private static readonly PerRun<List<string>> _all = new(static () => []);

    /// <summary>All of this run, as they came.</summary>
    public static IReadOnlyList<string> All => _all.Value;

    public static void Register()
    {
        Templates.Register(TemplateObjectComponent.TemplateKey, static () => new SceneObject("Messages", new BookMessages()));
        Receivers.Register<BookMessages>("RecieveMessage", static (_, message) => Receive(message));
    }

    private static void Receive(string message)
    {
        _all.Value.Add(message);
        Log.Info($"The book says \"{message}\"");
        if (message.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Contains($"method={Reward}"))
            Player.instance?.CallMethod("DecrementSticker");
    }
}

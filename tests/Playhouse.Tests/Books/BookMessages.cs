namespace Playhouse.Tests.Books;

/// <summary>Listens to what the book of this run tells the app.</summary>
internal sealed class BookMessages
{
    private readonly List<string> _all = [];

    public BookMessages() => Host.Current.Log.Written += entry =>
    {
        if (entry.Text.Split('"') is ["The book says ", var message, _])
            _all.Add(message);
    };

    /// <summary>All messages, in the order in which they came.</summary>
    public IReadOnlyList<string> All => _all;
}

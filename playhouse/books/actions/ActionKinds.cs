namespace Playhouse.Books;

/// <summary>The actions that books know, by the names in their records.</summary>
internal static class ActionKinds
{
    private static readonly Dictionary<string, Func<BaseAction>> _all = new()
    {
        ["ChangeLanguage"] = () => new ChangeLocaleAction(),
        ["ReceiverMessage"] = () => new MessageReceiverAction(),
    };

    /// <summary>Null for a name that there isn't.</summary>
    public static BaseAction? Make(string type) => _all.GetValueOrDefault(type)?.Invoke();
}
